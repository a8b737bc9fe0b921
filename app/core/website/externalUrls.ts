import { buildSetting } from '@/core/config/buildSettings';
import { isLanguageEnglish } from '@/core/language/languageCode';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';

export const WEBSITE_BASE_URL = buildSetting('WEBSITE_URL');
export const PUBLIC_SITE_URL = buildSetting('PUBLIC_SITE_URL');
export const ALIGNER_SITE_URL = buildSetting('ALIGNER_SITE_URL');
export const JAPAN_SHOP_URL = `${PUBLIC_SITE_URL}/jp-ja`;

export const PLAY_STORE_LINK = buildSetting('PLAY_STORE_LINK');
export const APP_STORE_LINK = buildSetting('APP_STORE_LINK');
export const DORVIK_INSTAGRAM_LINK = buildSetting('DORVIK_INSTAGRAM_LINK');
export const DORVIK_LINE_LINK = buildSetting('DORVIK_LINE_LINK');
export const SMILE_EMAIL_ID = buildSetting('SMILE_EMAIL_ID');
export const PRODUCT_REVIEWS_SUCCESS_REDIRECT_URL = buildSetting(
  'PRODUCT_REVIEWS_SUCCESS_REDIRECT_URL',
);

/** "true" or "false". */
export const IS_APP_DEBUG = buildSetting('IS_DEBUG');

/** The kinds of page; each also marks the web view that shows it. */
export const WEBVIEW_TYPES = {
  Blog: 'blog',
  Payment: 'payment',
  PrivacyPolicy: 'privacy_policy',
  Referral: 'referral',
  ReferralVidiv: 'referral_vidiv',
  Retainer: 'retainer',
  ShopAll: 'shop_all',
  TermsCondition: 'terms_condition',
  Wow: 'wow',
  OBT: 'obt',
  InvisibleBraces: 'braces',
  SkyTrail: 'skytrail',
} as const;

export type WebViewType = (typeof WEBVIEW_TYPES)[keyof typeof WEBVIEW_TYPES];

const mainSiteLocales: readonly string[] = [
  'hk-zh',
  'tw-zh',
  'vn-vi',
  'id-id',
  'th-th',
  'sg-en',
  'my-en',
  'hk-en',
  'jp-ja',
];

/** The locales that each site serves. Where a person's own is missing, their country's first one counts. */
const localeLists: Readonly<Record<string, readonly string[]>> = {
  web: mainSiteLocales,
  obt: [
    'hk-en',
    'hk-zh',
    'id-en',
    'id-id',
    'jp-ja',
    'kr-en',
    'kr-ko',
    'mo-zh',
    'my-en',
    'my-ms',
    'my-zh',
    'sg-en',
    'sg-zh',
    'th-en',
    'th-th',
    'tw-zh',
    'vn-en',
    'vn-vi',
  ],
  // What the back-end's shop and warranty requests take.
  app: [
    'hk-zh',
    'tw-zh',
    'tw-en',
    'vn-vi',
    'vn-en',
    'id-id',
    'id-en',
    'th-th',
    'th-en',
    'sg-en',
    'my-en',
    'hk-en',
    'jp-ja',
    'jp-en',
  ],
  braces: ['sg-en', 'my-en', 'hk-en', 'hk-zh', 'tw-zh', 'th-th', 'id-id', 'vn-vi'],
};

/** The website locale ("hk-zh") for the person's country and language; `surface` names a site. */
export const fetchtranslationCombination = async (surface: string): Promise<string> => {
  const locales = localeLists[surface] ?? mainSiteLocales;
  const country = store.getState().auth.countryDetails.countryCode.toLowerCase();
  const stored = await Storage._retrieveLanguage();
  const isEnglish = !stored || (await isLanguageEnglish(stored));
  const language = isEnglish ? 'en' : stored.slice(0, 2).toLowerCase();
  const exact = `${country}-${language}`;
  if (locales.includes(exact)) return exact;
  return locales.find((locale) => locale.slice(0, 2) === country) ?? 'sg-en';
};

const blogAddress = (locale: string) =>
  `${PUBLIC_SITE_URL}/${locale}/grin-school/?utm_source=app&utm_medium=app`;

const addresses: Readonly<Record<WebViewType, (locale: string) => string>> = {
  // The caller appends who refers.
  referral: (locale) =>
    `${ALIGNER_SITE_URL}/${locale}/landing/referral-program/` +
    '?utm_source=app&utm_medium=referral&referral_id=',
  referral_vidiv: (locale) => `${WEBSITE_BASE_URL}/${locale}/refer-a-friend`,
  retainer: (locale) => `${WEBSITE_BASE_URL}/${locale}/retainers/?utm_source=app&utm_medium=popup`,
  blog: blogAddress,
  terms_condition: (locale) => `${WEBSITE_BASE_URL}/${locale}/website-terms-and-conditions`,
  privacy_policy: (locale) => `${WEBSITE_BASE_URL}/${locale}/privacy`,
  wow: (locale) => `${WEBSITE_BASE_URL}/${locale}/clinic-selection/welcome`,
  payment: (locale) => `${PUBLIC_SITE_URL}/${locale}/checkout/payment`,
  shop_all: (locale) => `${PUBLIC_SITE_URL}/${locale}/shopall`,
  obt: (locale) => `${buildSetting('OBT_URL')}/${locale}`,
  braces: (locale) => `${PUBLIC_SITE_URL}/${locale}/invisible-braces`,
  skytrail: blogAddress,
};

/** The address of a page of the maker's website for the country and language of this moment. */
export const externalUrlGenerator = async (
  kind: WebViewType = WEBVIEW_TYPES.Blog,
): Promise<string> => addresses[kind](await fetchtranslationCombination(kind));

const pageOf = (address: string) => {
  try {
    const { host, pathname } = new URL(address);
    return { host, path: pathname.toLowerCase() };
  } catch {
    return undefined;
  }
};

/** Whether card details may be on the screen: the shop's payment page, in any locale and with any query. */
export const isPaymentPage = (address: string): boolean => {
  const site = pageOf(PUBLIC_SITE_URL);
  const page = pageOf(address);
  if (!site || page?.host !== site.host) return false;
  const base = site.path.replace(/\/$/, '');
  return (
    page.path.startsWith(`${base}/`) &&
    /^\/[a-z]{2}-[a-z]{2}\/checkout\/payment(\/|$)/.test(page.path.slice(base.length))
  );
};
