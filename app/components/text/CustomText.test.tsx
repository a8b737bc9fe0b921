import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import { CustomText } from './CustomText';

const root = { fontSize: 16 };
const link = { color: 'blue' };
const press = jest.fn();

const draw = (text: string, disabled = false) => (
  <Text>
    <CustomText
      text={text}
      disabled={disabled}
      textStyles={{ root, '1': link, '2': { color: 'red' } }}
      onPressHandlers={{ '1': press }}
    />
  </Text>
);

/** The runs as drawn, each with the colour of its tag. */
const runs = () => {
  const paragraph = screen.toJSON();
  if (!paragraph || Array.isArray(paragraph)) throw new Error('No paragraph');
  return (paragraph.children ?? []).map((run) => {
    if (typeof run === 'string') return run;
    const { color } = StyleSheet.flatten(run.props.style);
    return [...(run.children ?? []), color].filter(Boolean).join(' in ');
  });
};

test.each([
  ['', []],
  ['plain', ['plain']],
  ['a<1>b</1>c', ['a', 'b in blue', 'c']],
  ['<1>b</1>', ['b in blue']],
  ['<1></1>a', ['a']],
  ['<1>b</1><1>c</1>', ['b in blue', 'c in blue']],
  ['a<1>b</2>', ['a', 'b in red']],
  ['a<1>b<2>c</2>d</1>e', ['a', 'b', 'c in red', 'd in blue', 'e']],
  ['1 < 2', ['1 ']],
  ['a</', ['a']],
  ['a<3>b</3>', ['a', 'b']],
])('%j is drawn as %j', (text, expected) => {
  render(draw(text));
  expect(runs()).toEqual(expected);
});

test('a marked run is pressed, the others are not; a new text replaces the old one', () => {
  const { rerender } = render(draw('Have an account? <1>Sign in</1> or <2>call</2>'));
  fireEvent.press(screen.getByText('Have an account? '));
  fireEvent.press(screen.getByText('call'));
  expect(press).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Sign in'));
  expect(press).toHaveBeenCalledTimes(1);

  rerender(draw('<1>Register</1>', true));
  fireEvent.press(screen.getByText('Register'));
  expect(press).toHaveBeenCalledTimes(1);
  expect(runs()).toEqual(['Register in blue']);
});
