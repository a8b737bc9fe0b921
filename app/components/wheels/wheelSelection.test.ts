import { act, renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { getWheelPickerKey, useStableWheelIndex, useStableWheelSelection } from './wheelSelection';

const list = ['a', 'b', 'c'];
type Shown = { value: string; items?: string[] };

const wheelOn = (os: typeof Platform.OS, value: string) => {
  jest.replaceProperty(Platform, 'OS', os);
  return renderHook(
    ({ value: shown, items = list }: Shown) => useStableWheelSelection(shown, items),
    { initialProps: { value } },
  );
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('on iOS a pick stands for a moment, and then the latest value shows', () => {
  const { result, rerender } = wheelOn('ios', 'a');
  const store = jest.fn();
  act(() => result.current.handleItemSelected(9, store));
  expect(store).toHaveBeenCalledWith(2);

  rerender({ value: 'b' });
  act(() => jest.advanceTimersByTime(200));
  expect(result.current.selectedItem).toBe(2);
  act(() => jest.advanceTimersByTime(250));
  expect(result.current.selectedItem).toBe(1);
});

test('on Android the wheel always follows the value', () => {
  const { result, rerender } = wheelOn('android', 'a');
  act(() => result.current.handleItemSelected(2, jest.fn()));
  expect(result.current.selectedItem).toBe(0);
  rerender({ value: 'b' });
  expect(result.current.selectedItem).toBe(1);
  rerender({ value: 'elsewhere' });
  expect(result.current.selectedItem).toBe(0);

  expect(getWheelPickerKey('Min', list)).toBe('Min-3');
});

test.each([
  [-1, list, 0],
  [7, list, 2],
  [1, undefined, 0],
])('the index %s in %j selects %i', (index, items, expected) => {
  const { result } = renderHook(() => useStableWheelIndex(index, items));
  expect(result.current.selectedItem).toBe(expected);
});
