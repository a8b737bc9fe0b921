import { render, screen } from '@testing-library/react-native';

import { LinearProgress } from './LinearProgress';

jest.mock('../layout/motion', () => ({ useReducedMotion: () => true }));

const DAY = 86_400_000;

test.each([
  [32 * DAY, 8 * DAY, 25],
  [99.9, 99.8, 99],
  [100, 140, 100],
  [0, 0, 100],
])('of %d, %d is told to a screen reader as %d percent', (threshold, current, now) => {
  render(<LinearProgress threshold={threshold} current={current} />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ min: 0, max: 100, now });
});
