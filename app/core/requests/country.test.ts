import { logEvent } from '@/core/analytics/analytics';
import { store } from '@/core/store/store';

import { fetchCountryApiByIP } from './country';

jest.mock('@/core/analytics/analytics', () => ({ logEvent: jest.fn() }));

const answerWith = (status: number, body: object) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({
    status,
    text: async () => JSON.stringify(body),
  } as Response);

const singapore = { countryCode: 'SG', country: 'Singapore' };

test.each([
  [200, { status: 'success', countryCode: 'J P', country: 'Japan' }, 'JP', '+81', 0],
  [200, { status: 'fail' }, 'SG', '+65', 0],
  [204, {}, 'SG', '+65', 0],
  [500, {}, 'SG', '+65', 1],
])('an answer %i %j places the connection in %s', async (status, body, code, prefix, failures) => {
  answerWith(status, body);
  const country = await store.dispatch(fetchCountryApiByIP());
  const { countryDetails } = store.getState().auth;
  expect(countryDetails).toMatchObject({ countryCode: code, ISDCode: prefix });
  expect(country.countryCode.replace(' ', '')).toBe(code);
  expect(logEvent).toHaveBeenCalledTimes(failures);
});

test('without a connection the country is Singapore', async () => {
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  expect(await store.dispatch(fetchCountryApiByIP())).toEqual({ status: 'fail', ...singapore });
});

beforeEach(() => jest.clearAllMocks());
