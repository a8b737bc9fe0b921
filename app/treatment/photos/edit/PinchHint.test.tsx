import { act, render, screen } from '@testing-library/react-native';

import { PinchHint } from './PinchHint';

jest.useFakeTimers();

/** Whether the hint shows in a visit that lasts so long. */
const visit = async (milliseconds: number) => {
  render(<PinchHint />);
  await act(() => jest.advanceTimersByTimeAsync(0));
  const isShown = screen.queryByTestId('pinch-guide') !== null;
  await act(() => jest.advanceTimersByTimeAsync(milliseconds));
  screen.unmount();
  return isShown;
};

test('the hint comes back until it has once been seen to its end', async () => {
  expect([await visit(2900), await visit(3000), await visit(0)]).toEqual([true, true, false]);
});
