import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { AppConfig } from '@/core/config/AppConfig';
import { DEFAULT_MARKET, markets } from '@/core/constants/markets';
import { fieldOf, textOr } from '@/core/records/readRecord';
import { STORE_COUNTRY } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import type { AsyncAction } from '@/core/store/storeActions';

import { sendHttp } from './httpClient';

/** Where the connection comes from. */
export type CountryRecord = { status: string; countryCode: string; country: string };

const unknownCountry: CountryRecord = {
  status: 'fail',
  countryCode: DEFAULT_MARKET,
  country: markets[DEFAULT_MARKET].name,
};

export const storeCountryDetails = (country: CountryRecord) => {
  store.dispatch({ type: STORE_COUNTRY, country });
};

/** The service answers "fail" without a country for addresses that it cannot place. */
const readCountry = (body: unknown): CountryRecord => {
  const countryCode = textOr(fieldOf(body, 'countryCode'), '');
  if (!countryCode.trim()) return unknownCountry;
  return {
    status: textOr(fieldOf(body, 'status'), ''),
    countryCode,
    country: textOr(fieldOf(body, 'country'), ''),
  };
};

const detectCountry = async (): Promise<CountryRecord> => {
  try {
    const { status, body } = await sendHttp({
      method: 'GET',
      url: AppConfig.COUNTRY_IP_API_ENDPOINT,
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    });
    if (status === 200) return readCountry(body);
    if (status > 200 && status < 300) return unknownCountry;
  } catch {
    // No answer counts as one that failed.
  }
  logEvent(events.country_details_fetch_fail.id);
  return unknownCountry;
};

/** Finds the person's country by their connection, keeps it and gives it back; Singapore where it cannot. */
export const fetchCountryApiByIP = (): AsyncAction<CountryRecord> => async () => {
  const country = await detectCountry();
  storeCountryDetails(country);
  return country;
};
