import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { logEvent } from '@/core/analytics/analytics';
import { REQUEST_TIME_LIMIT } from '@/platform/device/timeLimit';
import type { VideoSurfaceProps } from '@/platform/media/VideoSurface';

import { CustomVideoPlayer } from './CustomVideoPlayer';
import { getMinutesFromSeconds } from './timeLabel';

const mockSeek = jest.fn();
let mockSurface: VideoSurfaceProps;

jest.mock('@/core/analytics/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/platform/media/VideoSurface', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    VideoSurface: (props: VideoSurfaceProps) => {
      mockSurface = props;
      useImperativeHandle(props.ref, () => ({ seek: mockSeek }));
      return null;
    },
  };
});

type Props = Parameters<typeof CustomVideoPlayer>[0];

const open = (props: Partial<Props> = {}) => {
  const leave: (() => void)[] = [];
  const navigation = {
    addListener: (_: 'blur', listener: () => void) => {
      leave.push(listener);
      return () => undefined;
    },
    navigate: jest.fn(),
  };
  const player = (more: Partial<Props> = {}) => (
    <CustomVideoPlayer
      videoUri="https://videos.example/a.mp4"
      navigation={navigation}
      comingFrom="MyProgress"
      treatmentType="Main"
      useIOSPlayerControls={false}
      {...props}
      {...more}
    />
  );
  const { rerender, unmount } = render(player());
  act(() => mockSurface.onLoad?.({ width: 640, height: 360, duration: 12 }));
  return {
    navigation,
    unmount,
    update: (more: Partial<Props>) => rerender(player(more)),
    leaveScreen: () => act(() => leave.forEach((listener) => listener())),
  };
};

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const areControlsShown = () =>
  screen.getByTestId('video-controls', { includeHiddenElements: true }).props.pointerEvents !==
  'none';
const slide = (...steps: ('Grant' | 'Release')[]) =>
  steps.forEach((step) =>
    fireEvent(screen.getByRole('adjustable'), `responder${step}`, {
      nativeEvent: { pageX: 0, locationX: 0 },
    }),
  );
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test.each([
  [0, '00:00'],
  [9.2, '00:10'],
  [59.5, '01:00'],
  [61, '01:01'],
  [6000, '100:00'],
])('%d seconds are %s', (seconds, label) => {
  expect(getMinutesFromSeconds(seconds)).toBe(label);
});

test('the controls leave two seconds after the last change while it plays, and stay while it does not', () => {
  open();
  wait(5000);
  expect(areControlsShown()).toBe(true);

  press('Play');
  wait(1500);
  press('Mute');
  wait(1500);
  expect(areControlsShown()).toBe(true);
  wait(500);
  expect(areControlsShown()).toBe(false);
  expect(mockSurface).toMatchObject({ isPaused: false, isMuted: true });
});

test('a screen reader keeps the controls', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValueOnce(true);
  open();
  await act(async () => undefined);
  press('Play');
  wait(5000);
  press('Pause');
  expect(mockSurface.isPaused).toBe(true);
});

test('it stops when its screen is left or another player takes over', () => {
  const setActive = jest.fn();
  const { leaveScreen, update } = open({ id: 2, setActive });

  press('Play');
  expect(setActive).toHaveBeenCalledWith(2);
  leaveScreen();
  expect(mockSurface.isPaused).toBe(true);

  press('Play');
  update({ isActive: false });
  expect(mockSurface.isPaused).toBe(true);
});

test('after a slide it plays as it did before, and each start is counted once', () => {
  open();

  slide('Grant');
  expect(mockSurface.isPaused).toBe(false);
  wait(5000);
  expect(areControlsShown()).toBe(true);
  slide('Release');
  expect(mockSurface.isPaused).toBe(true);
  expect(logEvent).toHaveBeenCalledTimes(1);
  expect(logEvent).toHaveBeenCalledWith('teeth_simulation_played', { treatment_selected: 'Main' });

  press('Play');
  slide('Grant');
  expect(mockSurface.isPaused).toBe(true);
  slide('Release');
  expect(mockSurface.isPaused).toBe(false);

  // The end comes while the finger is still down on a paused video.
  press('Pause');
  slide('Grant');
  act(() => mockSurface.onEnd?.());
  slide('Release');
  expect(mockSurface.isPaused).toBe(true);
});

test('at its end it rewinds and offers to play again', () => {
  const { unmount } = open();
  press('Play');
  act(() => mockSurface.onEnd?.());
  wait(500);
  expect(mockSeek).toHaveBeenLastCalledWith(0);

  press('Play again');
  expect(mockSurface.isPaused).toBe(false);

  act(() => mockSurface.onEnd?.());
  mockSeek.mockClear();
  unmount();
  wait(500);
  expect(mockSeek).not.toHaveBeenCalled();
});

test('full screen opens where the video is, and what it hands back holds', () => {
  const { navigation } = open();
  act(() => mockSurface.onProgress?.(4));
  press('Full screen');

  const [route, params] = navigation.navigate.mock.calls[0];
  expect(route).toBe('VideoFullScreen');
  expect(params).toMatchObject({ currentTime: 4, muted: false, play: false });

  act(() => params.setVideoProperties(7.5, true, true));
  expect(mockSeek).toHaveBeenLastCalledWith(7.5);
  expect(mockSurface).toMatchObject({ isPaused: false, isMuted: true });
  expect(logEvent).not.toHaveBeenCalled();
  wait(2000);
  expect(areControlsShown()).toBe(false);
});

test('with the phone’s controls it loops, and its own button returns when the screen is left', () => {
  const { leaveScreen } = open({ useIOSPlayerControls: true });
  expect(mockSurface).toMatchObject({ isPaused: true, isLooping: true, hasControls: false });

  press('Play');
  expect(mockSurface).toMatchObject({ isPaused: false, hasControls: true });
  expect(screen.queryByRole('button')).toBeNull();
  expect(logEvent).toHaveBeenCalledTimes(1);
  leaveScreen();
  expect(screen.getByRole('button', { name: 'Play' })).toBeTruthy();
});

test('without an address nothing is drawn', () => {
  render(<CustomVideoPlayer videoUri="" />);
  expect(screen.toJSON()).toBeNull();
});

test('a video that never comes is given up, and one that has come is not', () => {
  render(<CustomVideoPlayer videoUri="https://videos.example/a.mp4" />);
  wait(REQUEST_TIME_LIMIT);
  press('Try again');
  act(() => mockSurface.onLoad?.({ width: 640, height: 360, duration: 12 }));
  wait(REQUEST_TIME_LIMIT);
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});
