import { act, renderHook } from '@testing-library/react-native';

import { correctPastDay } from '../../timer/timerService';
import { fetchWearTimeSummary, getTreatmentTimeline } from './logRequests';
import type { WearLogRecord } from './logRequests';
import { useWearLog } from './useWearLog';

jest.mock('./logRequests');
jest.mock('../../timer/timerService');

type Reply = Awaited<ReturnType<typeof fetchWearTimeSummary>>;
let replies: ((reply: Reply) => void)[];
const reply = (turn: number, answer: Reply) => act(async () => replies[turn]?.(answer));
const entry = (id: string, duration = 0): WearLogRecord => ({
  id,
  type: 'CUSTOM',
  start: '',
  duration,
});

const open = async () => {
  const { result } = renderHook(useWearLog);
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
  await reply(1, [entry('january'), entry('both', 1)]);
  expect(log.current.isLoading).toBe(true);
  await reply(0, [entry('june'), entry('both', 2)]);

  const { held, isLoading } = log.current;
  expect(isLoading).toBe(false);
  expect(held.treatmentWeartime).toEqual([entry('june'), entry('both', 2), entry('january')]);
  const days = ['2024-01-15', '2024-02-20', '2024-06-13'];
  expect(days.map((day) => held.loggedDays.has(day))).toEqual([true, false, true]);
});

test('a corrected day is not known until a reply from after the correction has come', async () => {
  const day = '2024-06-12';
  const log = await open();
  await reply(0, []);
  await act(async () => void log.current.loadMonths({ from: day, to: day }));
  await act(async () => void log.current.correct('main', day, 600));
  await reply(2, { error: true });
  await reply(1, []);
  expect(log.current.held.loggedDays.has(day)).toBe(false);

  await act(async () => void log.current.loadWeek(day));
  await reply(3, []);
  expect(log.current.held.loggedDays.has(day)).toBe(true);
});
