import { act, renderHook } from '@testing-library/react-native';

import { correctPastDay } from '../../timer/timerService';
import { fetchWearTimeSummary, getTreatmentTimeline } from './logRequests';
import type { WearLogRecord } from './logRequests';
import { useWearLog } from './useWearLog';

jest.mock('./logRequests', () => ({
  ...jest.requireActual('./logRequests'),
  fetchWearTimeSummary: jest.fn(),
  getTreatmentTimeline: jest.fn(),
}));
jest.mock('../../timer/timerService');

type Reply = Awaited<ReturnType<typeof fetchWearTimeSummary>>;
let replies: ((reply: Reply) => void)[];
const reply = (turn: number, answer: Reply) => act(async () => replies[turn]?.(answer));
const entry = (day: string, duration = 0): WearLogRecord => ({
  id: day,
  type: 'CUSTOM',
  start: `${day}T12:00`,
  duration,
});

const open = async () => {
  const { result } = renderHook(() => useWearLog('2023-11-01T10:00', undefined));
  await act(async () => {});
  return result;
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-06-14T10:00') });
  replies = [];
  jest.mocked(getTreatmentTimeline).mockResolvedValue({});
  jest.mocked(correctPastDay).mockResolvedValue({});
  jest
    .mocked(fetchWearTimeSummary)
    .mockImplementation(() => new Promise((resolve) => replies.push(resolve)));
});
afterEach(() => jest.useRealTimers());

test('loads that overlap keep each other’s days, in whatever order they end', async () => {
  const log = await open();
  await act(async () => void log.current.loadMonths({ from: '2024-01-01', to: '2024-01-01' }));
  await reply(1, [entry('2024-01-15', 60), entry('2024-06-12', 1)]);
  expect(log.current.isLoading).toBe(true);
  await reply(0, [entry('2024-06-13', 30), entry('2024-06-12', 2)]);

  const { days, isLoading } = log.current;
  expect(isLoading).toBe(false);
  const dates = ['2024-01-15', '2024-02-20', '2024-06-12', '2024-06-13'];
  expect(dates.map((date) => days.day(date).balance?.paused)).toEqual([60, undefined, 2, 30]);
});

test('a corrected day is not known until a reply from after the correction has come', async () => {
  const day = '2024-06-12';
  const log = await open();
  await reply(0, []);
  await act(async () => void log.current.loadMonths({ from: day, to: day }));
  await act(async () => void log.current.correct('main', day, 600));
  await reply(2, { error: true });
  await reply(1, []);
  expect(log.current.days.day(day).isLoaded).toBe(false);

  await act(async () => void log.current.loadWeek(day));
  await reply(3, []);
  expect(log.current.days.day(day).isLoaded).toBe(true);
});

test('midnight does not turn an open page into one that failed; the next load brings the new day', async () => {
  const log = await open();
  await reply(0, []);
  jest.setSystemTime(new Date('2024-06-15T00:05'));
  await act(async () => void log.current.loadWeek('2024-06-13'));
  expect(log.current.days.isPageLoaded('2024-06-13')).toBe(true);
  await reply(1, []);
  expect(log.current.days.day('2024-06-14')).toMatchObject({ isOver: true, isLoaded: true });
});
