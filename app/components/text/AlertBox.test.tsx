import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';

import { TextAlert } from '../dialogs/TextAlert';
import { ErrorView } from '../fields/ErrorView';
import { CustomText } from './CustomText';
import { LiveText } from './LiveText';

const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
const said = () => say.mock.calls.splice(0).map(([words]) => words);

test('an error is read out as it appears and as it changes, but not while it counts down', () => {
  const tooMany = (seconds: number) => [
    'Too many tries. ',
    <Text key="wait">Wait {seconds} s.</Text>,
  ];
  render(<ErrorView text={tooMany(59)} />);
  screen.rerender(<ErrorView text={tooMany(58)} />);
  screen.rerender(<ErrorView text="Wrong code" />);
  screen.rerender(<ErrorView text={<CustomText text="Known. <1>Sign in</1>" />} />);
  expect(said()).toEqual(['Too many tries. Wait 59 s.', 'Wrong code', 'Known. Sign in']);
});

test('an alert is read out with its description, and not as it goes', () => {
  render(<TextAlert isVisible title="Leave?" description="Nothing is kept." />);
  screen.rerender(<TextAlert />);
  expect(said()).toEqual(['Leave?\nNothing is kept.']);
});

test('a live text is read out as it changes, numbers too', () => {
  render(<LiveText>{1} / 3</LiveText>);
  screen.rerender(<LiveText>{2} / 3</LiveText>);
  screen.rerender(<LiveText>{2} / 3</LiveText>);
  expect(said()).toEqual(['2 / 3']);
});
