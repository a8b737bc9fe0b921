import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { LabeledInput } from './LabeledInput';

test('whoever judges a text has its last letter, also where a busy phone tells of both in one go', () => {
  const judged: string[] = [];
  const Form = () => {
    const [text, setText] = useState('hana@example.co');
    const judge = () => judged.push(text);
    return (
      <LabeledInput
        label="Email"
        value={text}
        onChangeValue={(_type, next) => setText(next)}
        onSubmitEditing={judge}
        onBlur={judge}
      />
    );
  };
  render(<Form />);
  const field = screen.getByLabelText('Email');
  act(() => {
    fireEvent.changeText(field, 'hana@example.com');
    fireEvent(field, 'submitEditing');
    fireEvent(field, 'blur');
  });
  expect(judged).toEqual(['hana@example.com', 'hana@example.com']);
});
