/** What sets one market apart from the others. */
export type Market = {
  /** In English; also the key of its name in the person's language. */
  name: string;
  /** The language that most people speak. */
  language: string;
  english: string;
  currency: string;

  /** Where patients talk with the care team. Indonesia's keep it only if they began by INTERCOM_REMOVE_DATE. */
  careChat: 'app' | 'line' | 'appForEarlyPatients';
  hasLineSignIn: boolean;
  /** Its shop and its warranties are on a website of its own. */
  hasOwnWebsite: boolean;

  hasReferrals: boolean;
  /** There are campaigns, so referring is open during the treatment too. */
  hasReferralCampaigns: boolean;
  referralPage: 'new' | 'newExceptForPartners' | 'old';
  referralMessenger: 'whatsapp' | 'line' | undefined;
  /** The link can be shared as a picture, from the old page. */
  hasShareCard: boolean;
  hasReferralEarnings: boolean;
  /** Rewards reach everybody, without bank details. */
  hasOpenRewards: boolean;
  /** Banks go by a code, and addresses have no postcode. */
  hasBankCodes: boolean;

  hasCashOnDelivery: boolean;
  /** Couriers take whole amounts only. */
  isCashWhole: boolean;
  isPostcodeOptional: boolean;
  isPostcodeShown: boolean;
  /** The highest total that can be ordered in the app. */
  highestOrder: number;

  /** From the order of the aligners to their delivery. */
  weeksToDelivery: number;
  /** The assessment also asks for the occupation, the prefecture and a time for the call. */
  hasLongAssessment: boolean;
  /** The number given at the assessment is the WhatsApp number too. */
  isPhoneWhatsApp: boolean;
  /** Who is accepted names times for the visit while booking the call. */
  asksForVisitTimes: boolean;
  /** The first visit includes a consent form. */
  hasConsentForm: boolean;
  hasClearExtra: boolean;
  hasResultPictures: boolean;
  /** What the camera shows as an example. */
  hasOwnPhotoExample: boolean;
};

/** How it is where nothing else is said, also in countries that are no market. */
const usual = {
  careChat: 'app',
  hasLineSignIn: false,
  hasOwnWebsite: false,
  hasReferrals: true,
  hasReferralCampaigns: false,
  referralPage: 'old',
  referralMessenger: undefined,
  hasShareCard: false,
  hasReferralEarnings: true,
  hasOpenRewards: false,
  hasBankCodes: false,
  hasCashOnDelivery: false,
  isCashWhole: false,
  isPostcodeOptional: false,
  isPostcodeShown: true,
  highestOrder: Infinity,
  weeksToDelivery: 4,
  hasLongAssessment: false,
  isPhoneWhatsApp: false,
  asksForVisitTimes: false,
  hasConsentForm: false,
  hasClearExtra: false,
  hasResultPictures: true,
  hasOwnPhotoExample: false,
} as const satisfies Partial<Market>;

/** In the order of the drop-downs. */
export const markets = {
  SG: {
    ...usual,
    name: 'Singapore',
    language: 'en',
    english: 'en',
    currency: 'SGD',
    hasReferralCampaigns: true,
    referralPage: 'new',
    referralMessenger: 'whatsapp',
    isPhoneWhatsApp: true,
    asksForVisitTimes: true,
  },
  ID: {
    ...usual,
    name: 'Indonesia',
    language: 'id',
    english: 'en-ID',
    currency: 'IDR',
    careChat: 'appForEarlyPatients',
    hasReferrals: false,
    isPhoneWhatsApp: true,
  },
  VN: {
    ...usual,
    name: 'Vietnam',
    language: 'vi',
    english: 'en-VN',
    currency: 'VND',
    referralPage: 'new',
    referralMessenger: 'whatsapp',
    hasCashOnDelivery: true,
    isPostcodeShown: false,
    weeksToDelivery: 6,
  },
  TH: { ...usual, name: 'Thailand', language: 'th', english: 'en-TH', currency: 'THB' },
  HK: {
    ...usual,
    name: 'HongKong',
    language: 'zh-HK',
    english: 'en-HK',
    currency: 'HKD',
    referralPage: 'new',
    referralMessenger: 'whatsapp',
    hasShareCard: true,
    hasBankCodes: true,
    isPostcodeShown: false,
    isPhoneWhatsApp: true,
    asksForVisitTimes: true,
    hasClearExtra: true,
  },
  MY: {
    ...usual,
    name: 'Malaysia',
    language: 'en',
    english: 'en-MY',
    currency: 'MYR',
    referralPage: 'new',
    referralMessenger: 'whatsapp',
    highestOrder: 1000,
    isPhoneWhatsApp: true,
  },
  TW: {
    ...usual,
    name: 'Taiwan',
    language: 'zh-TW',
    english: 'en-TW',
    currency: 'TWD',
    hasLineSignIn: true,
    referralPage: 'newExceptForPartners',
    referralMessenger: 'line',
    hasOpenRewards: true,
    hasCashOnDelivery: true,
    isCashWhole: true,
    isPostcodeOptional: true,
    asksForVisitTimes: true,
    hasClearExtra: true,
    hasResultPictures: false,
  },
  JP: {
    ...usual,
    name: 'Japan',
    language: 'ja',
    english: 'en-JP',
    currency: 'JPY',
    careChat: 'line',
    hasOwnWebsite: true,
    referralPage: 'new',
    referralMessenger: 'line',
    hasReferralEarnings: false,
    hasLongAssessment: true,
    hasOwnPhotoExample: true,
  },
} as const satisfies Readonly<Record<string, Market>>;

export type MarketCode = keyof typeof markets;

/** Where people are while nobody knows better. */
export const DEFAULT_MARKET = 'SG' satisfies MarketCode;

export const isDorvikCountry = (countryCode: string): countryCode is MarketCode =>
  Object.hasOwn(markets, countryCode);

/** What holds in a country, whether it is a market or not. */
export const marketOf = (
  countryCode: string | undefined,
): Omit<Market, 'name' | 'language' | 'english' | 'currency'> =>
  countryCode && isDorvikCountry(countryCode) ? markets[countryCode] : usual;
