import { act, renderHook } from '@testing-library/react-native';

import { isAppInFront, onAppStateChange } from '@/platform/device/appState';

import { useReloadEachTime, useReloadOnReturn } from './useReloadOnReturn';

jest.mock('@/core/logging/Logger');
jest.mock('@/platform/device/appState');
// Each drawing counts as a return to the screen.
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect),
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(onAppStateChange).mockReturnValue(() => {});
});

const MINUTE = 60_000;

test('loads once what shows is some minutes old, by whatever way somebody comes back to it', () => {
  const reload = jest.fn();
  const screen = renderHook(() => useReloadOnReturn(reload));
  const loadsAfter = (minutes: number, comeBack: () => void) => {
    reload.mockClear();
    jest.setSystemTime(Date.now() + minutes * MINUTE);
    act(comeBack);
    return reload.mock.calls.length;
  };
  const toScreen = () => screen.rerender({});
  const toApp = () => jest.mocked(onAppStateChange).mock.lastCall?.[0]('active');
  const stay = () => jest.advanceTimersByTime(60 * MINUTE);

  expect([loadsAfter(1, toScreen), loadsAfter(1, toApp)]).toEqual([0, 0]);
  expect([loadsAfter(1, toApp), loadsAfter(1, toScreen), loadsAfter(9, toScreen)]).toEqual([
    1, 0, 1,
  ]);
  expect(loadsAfter(-60, toScreen)).toBe(1);
  expect(loadsAfter(0, stay)).toBe(0);
  jest.mocked(isAppInFront).mockReturnValue(true);
  expect(loadsAfter(0, stay)).toBe(1);
});

test('what the person changes on other screens is loaded at each return to this one', () => {
  const reload = jest.fn();
  const screen = renderHook(() => useReloadEachTime(reload));
  expect(reload).not.toHaveBeenCalled();
  screen.rerender({});
  expect(reload).toHaveBeenCalledTimes(1);
});
