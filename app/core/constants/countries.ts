/** The eight markets, in the order of the drop-downs; `value` is also the key of their name. */
export const countryList = [
  { value: 'Singapore', id: 'SG' },
  { value: 'Indonesia', id: 'ID' },
  { value: 'Vietnam', id: 'VN' },
  { value: 'Thailand', id: 'TH' },
  { value: 'HongKong', id: 'HK' },
  { value: 'Malaysia', id: 'MY' },
  { value: 'Taiwan', id: 'TW' },
  { value: 'Japan', id: 'JP' },
] as const;

export type MarketCode = (typeof countryList)[number]['id'];

type ByCountry<Value> = Readonly<Record<string, Value>>;

/** The English of a market. A language is English when it is one of these. */
export const EN_COUNTRY_MAP: ByCountry<string> = {
  SG: 'en',
  ID: 'en-ID',
  VN: 'en-VN',
  TH: 'en-TH',
  HK: 'en-HK',
  MY: 'en-MY',
  TW: 'en-TW',
  JP: 'en-JP',
} satisfies Record<MarketCode, string>;

/** The language that most people of a market speak. */
export const languageList: ByCountry<string> = {
  SG: 'en',
  ID: 'id',
  VN: 'vi',
  TH: 'th',
  HK: 'zh-HK',
  MY: 'en',
  TW: 'zh-TW',
  JP: 'ja',
} satisfies Record<MarketCode, string>;

export const currencyList: ByCountry<string> = {
  SG: 'SGD',
  ID: 'IDR',
  VN: 'VND',
  TH: 'THB',
  HK: 'HKD',
  MY: 'MYR',
  TW: 'TWD',
  JP: 'JPY',
  MO: 'MOP',
} satisfies Record<MarketCode | 'MO', string>;

/** Where the number given at the assessment is the WhatsApp number too. */
export const whatsappNeededCountries: readonly string[] = ['HK', 'ID', 'SG', 'MY'];

/** Where the first visit includes a consent form: nowhere at present. */
export const consentFormRequiredCountries: readonly string[] = [];

/** Indonesian patients who started later than this day get no chat in the app. */
export const INTERCOM_REMOVE_DATE = '2022-10-31';
