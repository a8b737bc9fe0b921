import { statusLine } from './warrantyStatus';

const now = Date.parse('2030-01-31T12:00:00Z');

test.each([
  ['2030-01-31T12:00:00.000Z', 'Warranty till 31/01/2030'],
  ['2030-01-31T11:59:59.000Z', 'Warranty expired'],
  // The zone decides the cover, but never the day that shows.
  ['2030-01-31T23:30:00Z', 'Warranty till 31/01/2030'],
  ['2030-02-01T00:30:00+08:00', 'Warranty till 01/02/2030'],
  ['2030-01-31T23:30:00-08:00', 'Warranty till 31/01/2030'],
  ['2030-01-31T19:00:00+08:00', 'Warranty expired'],
  ['soon', ''],
  [null, ''],
])('an expiry of %s', (warrantyExpirationDate, line) => {
  expect(statusLine({ warrantyExpirationDate }, now)).toBe(line);
});
