import dayjs from '@/localization/dayjs';
import { formatTime, readWheelText } from '@/components/wheels/wheelTime';

import { notInFuture, startInstantOf, wheelListsFor } from './startTime';

const today = '2024-03-05';
const yesterday = '2024-03-04';

const timeOf = (text: string) => {
  const time = readWheelText(text);
  if (!time) throw new Error(`${text} is no time.`);
  return time;
};

test.each([
  ['15:20', today, '03:20 pm', '12 to 03, 00 to 20, am to pm'],
  ['15:20', undefined, '02:50 pm', '12 to 03, 00 to 59, am to pm'],
  ['15:20', today, '03:10 am', '12 to 11, 00 to 59, am to pm'],
  ['15:20', yesterday, '03:20 pm', '12 to 11, 00 to 59, am to pm'],
  ['09:05', today, '09:05 am', '12 to 09, 00 to 05, am to am'],
  ['12:10', today, '12:10 pm', '12 to 12, 00 to 10, am to pm'],
  ['00:00', today, '12:00 am', '12 to 12, 00 to 00, am to am'],
])('opened at %s, on %s at %s the wheels run %s', (opened, day, time, expected) => {
  const lists = wheelListsFor({ day, time: timeOf(time) }, dayjs(`${today}T${opened}`));
  const ends = [lists.hours, lists.minutes, lists.ampm].map(
    (list) => `${list[0]} to ${list.at(-1)}`,
  );
  expect(ends.join(', ')).toBe(expected);
});

test.each([
  [today, '11:00 pm', '03:20 pm'],
  [today, '03:21 pm', '03:20 pm'],
  [undefined, '04:00 pm', '03:20 pm'],
  [today, '12:59 pm', '12:59 pm'],
  [today, '11:59 am', '11:59 am'],
  [yesterday, '11:00 pm', '11:00 pm'],
])('opened at 15:20, a start on %s at %s is at %s', (day, time, expected) => {
  const choice = notInFuture({ day, time: timeOf(time) }, dayjs(`${today}T15:20`));
  expect(formatTime(choice.time)).toBe(expected);
});

test.each([
  ['12:15 am', 0],
  ['09:15 am', 9],
  ['12:15 pm', 12],
  ['11:15 pm', 23],
])('%s is hour %i on the phone, and is sent in UTC', (time, hour) => {
  const instant = new Date(2024, 2, 5, hour, 15).toISOString().replace('.000', '');
  expect(startInstantOf(today, timeOf(time))).toBe(instant);
});

test.each(['', '8:30 pm', '13:00 pm', '08:30 CH', 'Invalid Date'])('"%s" is no time', (text) => {
  expect(readWheelText(text)).toBeUndefined();
});
