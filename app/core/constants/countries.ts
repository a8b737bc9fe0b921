import { isDorvikCountry, markets } from './markets';
import type { Market, MarketCode } from './markets';

const codes: readonly MarketCode[] = Object.keys(markets).filter(isDorvikCountry);

/** The markets, in the order of the drop-downs; `value` is also the key of their name. */
export const countryList = codes.map((id) => ({ id, value: markets[id].name }));

type ByCountry<Value> = Readonly<Record<string, Value>>;

const tableOf = <Fact extends keyof Market>(fact: Fact): ByCountry<Market[Fact]> =>
  Object.fromEntries(codes.map((code) => [code, markets[code][fact]]));

/** The English of a market. A language is English when it is one of these. */
export const EN_COUNTRY_MAP = tableOf('english');

/** The language that most people of a market speak. */
export const languageList = tableOf('language');

/** Macau is served from Hong Kong. */
export const currencyList: ByCountry<string> = { ...tableOf('currency'), MO: 'MOP' };

export const marketsWhere = (has: (market: Market) => boolean): readonly string[] =>
  codes.filter((code) => has(markets[code]));

/** Where the number given at the assessment is the WhatsApp number too. */
export const whatsappNeededCountries = marketsWhere(({ isPhoneWhatsApp }) => isPhoneWhatsApp);

/** The highest total that can be ordered in the app, in the country's currency. */
export const CHECKOUT_VALIDATION_AMOUNT = tableOf('highestOrder');

/** Countries whose addresses are shown without a postcode. */
export const ZIPCODE_EXCLUDED_COUNTRIES = marketsWhere(({ isPostcodeShown }) => !isPostcodeShown);

/** Where the first visit includes a consent form: nowhere at present. */
export const consentFormRequiredCountries = marketsWhere(({ hasConsentForm }) => hasConsentForm);

/** Indonesian patients who started later than this day get no chat in the app. */
export const INTERCOM_REMOVE_DATE = '2022-10-31';
