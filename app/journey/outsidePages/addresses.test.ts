import { callBookingOf } from '../status/callBooking';
import { mapLink, staticMapAddress } from '../visit/clinicLinks';
import { bookingAddress, clinicSelectionAddress } from './addresses';

test('names and numbers reach the booking page as they are', () => {
  const user = { fullName: 'A & B #1', email: 'a+b@c.sg', isdCode: '+65', phoneNumber: '8123' };
  const { pathname, searchParams } = new URL(
    bookingAddress({ locale: 'sg-en', owner: '../f a', page: 'schedule-call', user, source: 'X' }),
  );
  expect(pathname).toBe('/call-booking/sg-en/..%2Ff%20a/schedule-call');
  expect([...searchParams]).toEqual([
    ['name', 'A & B #1'],
    ['email', 'a+b@c.sg'],
    ['phone', '+658123'],
    ['source', 'X'],
  ]);
});

test.each([
  ['contact_us', undefined, 'HK', 'AppAcceptedLumCal', 'collect-consult-slots'],
  ['contact_us', undefined, 'VN', 'AppAcceptedLumCal', undefined],
  ['schedule_call', 'pending_sales', 'SG', 'AppPendingLumCalPendingSales', undefined],
  ['schedule_call', 'others', 'SG', 'AppPendingLumCalOthers', undefined],
] as const)('%s (%s) in %s books as %s on the page %s', (type, subType, country, source, page) =>
  expect(callBookingOf({ type, subType }, country)).toMatchObject({ source, page }),
);

test('the identifier for the clinic selection is encoded, or left out', () => {
  expect(clinicSelectionAddress('/p', 'a&b=c+')).toBe('/p?identifier=a%26b%3Dc%2B');
  expect(clinicSelectionAddress('/p', null)).toBe('/p');
});

test('a "#" in an address does not cut the key off the map', () =>
  expect(new URL(staticMapAddress('1 Road #11-05', 339.4, 137.8) ?? '').search).toBe(
    '?center=1+Road+%2311-05&zoom=18&size=339x138&markers=color:red%7C1+Road+%2311-05&key=development-maps',
  ));

test.each([
  ['https://m/c', 'p1', 'https://m/c?query_place_id=p1'],
  ['https://m/c?api=1', 'p1', 'https://m/c?api=1&query_place_id=p1'],
  ['https://m/c', null, 'https://m/c'],
  [null, null, 'https://www.google.com/maps/search/?api=1&query=1+Road'],
])('the map of %s and %s opens at %s', (link, placeId, expected) =>
  expect(mapLink(link, placeId, '1 Road')).toBe(expected),
);
