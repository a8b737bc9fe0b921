import { act, renderHook } from '@testing-library/react-native';

import dayjs from '@/localization/dayjs';
import { onAppStateChange } from '@/platform/device/appState';

import { useNow } from './useNow';

jest.mock('@/platform/device/appState');
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

beforeEach(() => jest.useFakeTimers());

test('each moment is seen to pass, one after the other', () => {
  const moments = [dayjs().add(2, 'hour'), dayjs().add(1, 'hour')];
  const { result } = renderHook(() => useNow(() => moments));

  const passed = [59, 2, 60].map((minutes) => {
    act(() => jest.advanceTimersByTime(minutes * 60_000));
    return moments.filter((moment) => result.current.isAfter(moment)).length;
  });
  expect(passed).toEqual([0, 1, 2]);
});

test('a moment that passed while the phone slept has passed when it wakes', () => {
  const moment = dayjs().add(1, 'hour');
  const { result } = renderHook(() => useNow(() => [moment]));

  jest.setSystemTime(moment.add(1, 'minute').toDate());
  expect(result.current.isAfter(moment)).toBe(false);
  act(() => jest.mocked(onAppStateChange).mock.lastCall?.[0]('active'));
  expect(result.current.isAfter(moment)).toBe(true);
});
