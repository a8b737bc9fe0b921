import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';

import { ErrorView } from '../fields/ErrorView';

test('an error is read out as it appears and as it changes, but not while it counts down', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const tooMany = (seconds: number) => [
    'Too many tries. ',
    <Text key="wait">Wait {seconds} s.</Text>,
  ];
  render(<ErrorView text={tooMany(59)} />);
  screen.rerender(<ErrorView text={tooMany(58)} />);
  screen.rerender(<ErrorView text="Wrong code" />);
  expect(say.mock.calls.map(([words]) => words)).toEqual([
    'Too many tries. Wait 59 s.',
    'Wrong code',
  ]);
});
