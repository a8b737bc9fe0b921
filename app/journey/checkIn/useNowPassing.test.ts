import { act, renderHook } from '@testing-library/react-native';

import dayjs from '@/localization/dayjs';
import { onAppStateChange } from '@/platform/device/appState';

import { useNowPassing } from './useNowPassing';

jest.mock('@/platform/device/appState');

test('a moment that passed while the phone slept has passed when it wakes', () => {
  jest.useFakeTimers();
  const moment = dayjs().add(1, 'hour');
  const { result } = renderHook(() => useNowPassing([moment]));

  jest.setSystemTime(moment.add(1, 'minute').toDate());
  expect(result.current.isAfter(moment)).toBe(false);
  act(() => jest.mocked(onAppStateChange).mock.lastCall?.[0]('active'));
  expect(result.current.isAfter(moment)).toBe(true);
});
