import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { TextInput } from './TextInput';

afterEach(() => jest.restoreAllMocks());

test('on Android no label takes the place of what stands in a field', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const field = (value: string) => (
    <TextInput aria-label="Email" placeholder="name@example.com" value={value} />
  );
  render(field(''));
  expect(screen.getByLabelText('Email')).toHaveProp('placeholder', 'name@example.com');
  screen.rerender(field('wira@example.com'));
  expect(screen.queryByLabelText('Email')).toBeNull();
  const named = screen.getByPlaceholderText('Email');
  expect(named).toHaveDisplayValue('wira@example.com');
  expect(named).toHaveProp('placeholderTextColor', 'transparent');
});
