import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform } from 'react-native';

import { clockTime, maskedNumber } from './codeEntry';
import { CodeField } from './CodeField';

const Form = () => {
  const [code, setCode] = useState('');
  return <CodeField code={code} hasError={false} onChange={setCode} />;
};

const field = () => screen.getByLabelText('Enter your OTP');
const code = () => field().props.accessibilityValue.text;

let now = 0;
beforeEach(() => {
  now = 1_000_000;
  jest.spyOn(performance, 'now').mockImplementation(() => now);
  render(<Form />);
});

const enter = (...texts: string[]) =>
  texts.forEach((text) => {
    now += 1000;
    fireEvent.changeText(field(), text);
  });

const pressBackspace = (after: number) => {
  now += after;
  fireEvent(field(), 'keyPress', { nativeEvent: { key: 'Backspace' } });
};

test.each([
  ['typed', ['1', '2', '2', '4', '5'], '12245'],
  ['pasted', ['12345'], '12345'],
  ['pasted over another one', ['1', '2', '67890'], '67890'],
  ['pasted with a blank', ['12345 '], '12345'],
  ['too long', ['1', '123456'], ''],
  ['with letters', ['1', 'a', '2', 'abcde'], '12'],
  ['already full', ['12345', '6'], '12345'],
  ['overflowing', ['1', '2', '3', '4', '56'], '12345'],
])('a code that is %s', (_, texts, expected) => {
  enter(...texts);
  expect(code()).toBe(expected);
});

test("an iPhone's keyboard has the digits of the code, whatever its language", () => {
  expect(field().props.keyboardType).toBe('ascii-capable-number-pad');
});

test('Android offers to paste a code, which it does only where there is a caret', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  screen.rerender(<Form />);
  expect(field().props.caretHidden).toBe(false);
});

test('digits typed before the field was emptied again count once', () => {
  enter('1');
  now += 60;
  fireEvent.changeText(field(), '12');
  now += 60;
  fireEvent.changeText(field(), '123');
  expect(code()).toBe('123');
});

test('keys that a busy phone tells of in one go all count', () => {
  enter('1');
  act(() => {
    enter('2');
    fireEvent.changeText(field(), '23');
    fireEvent.changeText(field(), '234');
  });
  expect(code()).toBe('1234');
  act(() => {
    pressBackspace(1000);
    pressBackspace(150);
  });
  expect(code()).toBe('12');
});

test('a backspace that is reported twice removes one digit', () => {
  enter('1', '2', '3', '4');
  pressBackspace(1000);
  pressBackspace(50);
  expect(code()).toBe('123');
  pressBackspace(150);
  expect(code()).toBe('12');
});

test('numbers are hidden but for their end; time is told as on a clock', () => {
  expect(maskedNumber('+65', '81234567')).toBe('+65 ****** 67');
  expect([120_000, 61_000, 1000].map(clockTime)).toEqual(['2:00', '1:01', '0:01']);
});
