import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';

import { pressBack } from '@/core/navigation/back';
import { REQUEST_TIME_LIMIT } from '@/platform/device/timeLimit';

import { VideoFullScreen } from './VideoFullScreen';

type Pull = { x: number; y: number; z: number };
let mockTurn: (pull: Pull) => void;

jest.mock('expo-sensors', () => ({
  Accelerometer: {
    setUpdateInterval: jest.fn(),
    addListener: (listener: typeof mockTurn) => {
      mockTurn = listener;
      return { remove: jest.fn() };
    },
  },
}));
jest.mock('expo-screen-orientation', () => ({
  ...jest.requireActual('expo-screen-orientation/build/ScreenOrientation.types'),
  lockAsync: jest.fn(async () => undefined),
}));

const open = () => {
  const navigation = { addListener: () => () => undefined, navigate: jest.fn(), pop: jest.fn() };
  const setVideoProperties = jest.fn();
  const params = { videoUri: 'https://videos.example/a.mp4', currentTime: 5, muted: true };
  render(
    <VideoFullScreen
      navigation={navigation}
      route={{ params: { ...params, setVideoProperties } }}
    />,
  );
  return { navigation, setVideoProperties };
};

test('its own button hands the position back, the phone’s back button does not', () => {
  const first = open();
  fireEvent.press(screen.getByRole('button', { name: 'Leave full screen' }));
  expect(first.setVideoProperties).toHaveBeenCalledWith(5, true, false);
  expect(first.navigation.pop).toHaveBeenCalledTimes(1);

  const second = open();
  pressBack();
  pressBack();
  expect(second.setVideoProperties).not.toHaveBeenCalled();
  expect(second.navigation.pop).toHaveBeenCalledTimes(1);
});

test('a film that never comes can be left by what is in sight', () => {
  jest.useFakeTimers();
  const { navigation } = open();
  act(() => jest.advanceTimersByTime(REQUEST_TIME_LIMIT));
  fireEvent.press(screen.getByTestId('Back Icon'));
  expect(navigation.pop).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('it turns with the phone and leaves the app upright', () => {
  open();
  const lock = jest.mocked(lockAsync);
  lock.mockClear();

  // The test's phone is an iPhone, whose right side points up when the pull is negative.
  act(() => [1, 2].forEach(() => mockTurn({ x: -1, y: 0, z: 0 })));
  expect(lock.mock.calls).toEqual([[OrientationLock.LANDSCAPE_RIGHT]]);
  pressBack();
  expect(lock).toHaveBeenLastCalledWith(OrientationLock.PORTRAIT_UP);
});
