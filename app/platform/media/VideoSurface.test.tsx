import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { VideoSurface } from './VideoSurface';

const mockPlayer = {
  play: jest.fn(),
  pause: jest.fn(),
  addListener: jest.fn(),
  keepScreenOnWhilePlaying: true,
};
jest.mock('expo-video', () => ({
  VideoView: () => null,
  useVideoPlayer: (_: string, setUp: (player: object) => void) => {
    const [player] = jest.requireActual('react').useState(() => {
      setUp(mockPlayer);
      return mockPlayer;
    });
    return player;
  },
}));

beforeEach(() => jest.clearAllMocks());

const phone = () => {
  const follow = jest.spyOn(AppState, 'addEventListener');
  const listeners = new Map<string, (event: { isPlaying: boolean }) => void>();
  mockPlayer.addListener.mockImplementation((name, listener) => {
    listeners.set(name, listener);
    return { remove: jest.fn() };
  });
  render(
    <VideoSurface uri="https://videos.example/a.mp4" isPaused={false} hasControls fit="cover" />,
  );
  mockPlayer.play.mockClear();
  return {
    tell: (isPlaying: boolean) => listeners.get('playingChange')?.({ isPlaying }),
    turn: (state: 'active' | 'inactive' | 'background') =>
      act(() => follow.mock.calls.forEach(([, listener]) => listener(state))),
  };
};

test('a video that the phone stopped goes on when the app returns', () => {
  const { tell, turn } = phone();
  turn('inactive');
  tell(false);
  turn('background');
  turn('active');
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);
});

test('a video that was paused with the phone’s controls stays paused', () => {
  const { tell, turn } = phone();
  tell(false);
  turn('background');
  turn('active');
  expect(mockPlayer.play).not.toHaveBeenCalled();
});

test('only while a film plays does the screen stay on, and one that is closed is stopped', () => {
  mockPlayer.addListener.mockReturnValue({ remove: jest.fn() });
  const film = (isPaused: boolean) => (
    <VideoSurface uri="https://videos.example/a.mp4" isPaused={isPaused} fit="cover" />
  );
  const { rerender, unmount } = render(film(true));
  expect(mockPlayer.keepScreenOnWhilePlaying).toBe(false);
  rerender(film(false));
  expect(mockPlayer.keepScreenOnWhilePlaying).toBe(true);
  expect(mockPlayer.pause).not.toHaveBeenCalled();
  unmount();
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
  expect(mockPlayer.keepScreenOnWhilePlaying).toBe(false);
});
