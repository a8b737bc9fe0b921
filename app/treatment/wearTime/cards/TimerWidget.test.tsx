import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Logger } from '@/core/logging/Logger';
import { askFailedAgain } from '@/core/requests/failedLoads';
import { fetchTimerLog, updateAlignerProgress } from '@/core/treatment/treatmentRequests';
import { onAppStateChange } from '@/platform/device/appState';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { loadTimerEarly } from '../timer/earlyLoad';
import { useWearTimer } from '../timer/useWearTimer';
import { TimerWidget } from './TimerWidget';

jest.mock('@/core/treatment/treatmentRequests');
jest.mock('@/core/analytics/analytics');
jest.mock('@/platform/device/appState', () => ({ onAppStateChange: jest.fn(() => () => {}) }));
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));

const drawn = jest.fn();
const Host = ({ id }: { id: string }) => {
  drawn();
  return <TimerWidget timer={useWearTimer({ id })} onPressTimerWidget={() => {}} />;
};

const load = jest.mocked(fetchTimerLog);
const post = jest.mocked(updateAlignerProgress);
const nine = new Date('2024-06-05T09:00:00').toISOString();
const failure = { error: true, statusCode: 500 } as const;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const count = () => screen.getByText(/h .*m .*s$/).props.children;
const press = (name: 'Play' | 'Pause') =>
  fireEvent.press(screen.getByLabelText(`Timer Widget ${name} Icon`));
const open = async () => {
  render(<Host id="first" />, { wrapper: NavigationContainer });
  await pass(0);
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-06-05T10:00:00') });
  load.mockReset();
  post.mockReset();
  jest.mocked(showSystemAlert).mockClear();
});
afterEach(() => jest.useRealTimers());

test('it ticks from zero, follows the clock over a sleep, and draws only itself', async () => {
  load.mockResolvedValue({ pause_duration: 36_000 });
  await open();
  expect(count()).toBe('00h 00m 00s');
  await pass(1000);
  expect(count()).toBe('00h 00m 01s');

  drawn.mockClear();
  jest.setSystemTime(new Date('2024-06-06T07:00:00'));
  await pass(1000);
  expect(count()).toBe('07h 00m 01s');
  expect(drawn).not.toHaveBeenCalled();
});

test('a pause is sent once, and the button rests a moment after the reply', async () => {
  load.mockResolvedValue({});
  await open();
  await pass(350);
  post.mockResolvedValue({ is_paused: true, pause_start_time_in_utc: new Date().toISOString() });
  press('Pause');
  press('Pause');
  await pass(299);
  press('Play');
  await pass(5000);
  expect(post.mock.calls.map(([, { type }]) => type)).toEqual(['PAUSE']);
  expect(count()).toBe('10h 00m 00s');
});

test('a timer that could not be loaded offers no play, which would end a pause, but another try', async () => {
  load.mockResolvedValue(failure);
  await open();
  await pass(350);
  expect(count()).toBe('--h --m --s');
  fireEvent.press(screen.getByLabelText('Try again'));
  await pass(350);
  load.mockResolvedValue({ is_paused: true, pause_start_time_in_utc: new Date().toISOString() });
  act(() => askFailedAgain());
  await pass(350);
  expect(count()).toBe('10h 00m 00s');
  post.mockResolvedValue({ is_paused: false });
  press('Play');
  await pass(0);
  expect(post.mock.calls.map(([, { type }]) => type)).toEqual(['PLAY']);
});

test('an answer without a record changes nothing that is known', async () => {
  load.mockResolvedValueOnce({ pause_duration: 1080 }).mockResolvedValue(undefined);
  await open();
  await pass(350);
  act(() => jest.mocked(onAppStateChange).mock.lastCall?.[0]('active'));
  await pass(1000);
  expect(load).toHaveBeenCalledTimes(2);
  expect(count()).toBe('09h 42m 01s');

  // Nor does a pause that was accepted without one: the new state is asked for.
  load.mockResolvedValue({ is_paused: true, pause_duration: 1080, pause_start_time_in_utc: nine });
  post.mockResolvedValue({});
  press('Pause');
  await pass(1000);
  expect(count()).toBe('08h 42m 00s');
});

test.each([
  ['was made', true, 'Play', 0],
  ['was not made', false, 'Pause', 1],
])('a pause whose reply was lost, and that %s', async (_, is_paused, next, alerts) => {
  jest.spyOn(Logger, 'error').mockImplementation();
  load.mockResolvedValueOnce({}).mockResolvedValue({ is_paused, pause_start_time_in_utc: nine });
  post.mockResolvedValue({ error: true });
  await open();
  await pass(350);
  press('Pause');
  await pass(350);
  screen.getByLabelText(`Timer Widget ${next} Icon`);
  expect(showSystemAlert).toHaveBeenCalledTimes(alerts);
});

test('an answer that was asked for before midnight takes nothing off the new day', async () => {
  jest.setSystemTime(new Date('2024-06-05T23:59:50'));
  load.mockReturnValueOnce(new Promise((end) => setTimeout(end, 15_000, { pause_duration: 3600 })));
  await open();
  await pass(20_000);
  expect(count()).toBe('00h 00m 10s');
});

test('the late reply for an earlier treatment is dropped', async () => {
  load
    .mockReturnValueOnce(new Promise((end) => setTimeout(() => end({ is_paused: true }), 500)))
    .mockResolvedValueOnce({ pause_duration: 3600 });
  await open();
  screen.rerender(<Host id="second" />);
  await pass(1000);
  expect(count()).toBe('09h 00m 01s');
});

describe('after a load that was sent before the screen opened', () => {
  beforeEach(() => load.mockResolvedValueOnce({ pause_duration: 3600 }).mockResolvedValue({}));

  test('the first frame has its count, and only the next opening asks again', async () => {
    await loadTimerEarly('first');
    const firstFrames: unknown[] = [];
    const Probe = () => {
      firstFrames.push(useWearTimer({ id: 'first' }).reading?.state);
      return null;
    };
    render(<Probe />, { wrapper: NavigationContainer });
    await pass(0);
    expect(firstFrames[0]).toEqual({ pause_duration: 3600 });
    expect(load).toHaveBeenCalledTimes(1);

    await open();
    expect(count()).toBe('10h 00m 00s');
  });

  test.each([
    ['is of another treatment', 'other', 0, '10h 00m 00s'],
    ['is old', 'first', 6000, '10h 00m 06s'],
  ])('one that %s is not used', async (_, id, age, expected) => {
    await loadTimerEarly(id);
    await jest.advanceTimersByTimeAsync(age);
    await open();
    expect(count()).toBe(expected);
  });
});
