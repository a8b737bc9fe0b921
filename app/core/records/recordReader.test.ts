import { writeError } from '@/core/logging/developerConsole';

import {
  flag,
  listReader,
  needed,
  number,
  oneOf,
  recordReader,
  text,
  utcMoment,
} from './recordReader';

jest.mock('@/core/logging/developerConsole');

const readVisit = recordReader('Visit', {
  id: needed(text),
  minutes: number,
  isBooked: flag,
  kind: oneOf(['IPR', 'FITTING']),
  notes: listReader(text),
  place: needed(text, 'clinic'),
  clinic: recordReader('Clinic', { name: text }),
});

test('what is as its type says stays; numbers and texts are told apart by the type, not by the service', () => {
  const visit = {
    id: 7,
    minutes: '30',
    isBooked: false,
    kind: 'IPR',
    notes: ['a', 2],
    place: 'home',
    more: {},
  };
  expect(readVisit(visit)).toEqual({ ...visit, id: '7', minutes: 30, notes: ['a', '2'] });
  expect(writeError).not.toHaveBeenCalled();
});

test.each([
  [1, true],
  ['1', true],
  ['True', true],
  [0, false],
  ['false', false],
  ['', undefined],
  [2, undefined],
])('as a flag, %j is %j', (sent, expected) => expect(flag(sent)).toBe(expected));

test.each([
  '2024-03-05T06:07:09',
  '2024-03-05 06:07:09.123456',
  '2024-03-05T06:07:09Z',
  '2024-03-05T14:07:09+08:00',
])('"%s" is a moment in UTC, whatever the zone of the phone', (sent) =>
  expect(new Date(utcMoment(sent) ?? '').toISOString()).toMatch(/^2024-03-05T06:07:09/),
);

test('a field of another type counts as missing, and developers hear which', () => {
  const visit = { id: '7', minutes: 'long', isBooked: 'yes', kind: 'NEW', clinic: { name: [] } };
  expect(readVisit(visit)).toEqual({ id: '7', clinic: {}, place: 'clinic' });
  const complaints = jest.mocked(writeError).mock.calls.map(([complaint]) => complaint);
  expect(complaints.join()).toMatch(/Visit\.minutes.*Visit\.isBooked.*Visit\.kind.*Clinic\.name/);
});

test.each([[{}], [{ id: {} }], [[]], ['7'], [undefined]])('%j is no such record', (sent) => {
  expect(readVisit(sent)).toBeUndefined();
});
