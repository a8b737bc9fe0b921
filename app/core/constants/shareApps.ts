/** Android packages, to find out whether an app is installed. */
export const SupportedChannelsPackageNameMap = {
  facebook: 'com.facebook.katana',
  instagram: 'com.instagram.android',
  instagramstories: 'com.instagram.android',
  whatsapp: 'com.whatsapp',
  telegram: 'org.telegram.messenger',
  twitter: 'com.twitter.android',
  messenger: 'com.facebook.orca',
  line: 'jp.naver.line.android',
} as const;

export type ShareApp = keyof typeof SupportedChannelsPackageNameMap;

const singaporeStyle = ['whatsapp', 'telegram', 'facebook', 'messenger', 'twitter'] as const;
const lineStyle = ['line', 'facebook', 'messenger', 'whatsapp', 'twitter', 'telegram'] as const;

/** In the order in which the referral screens offer them; a market without an entry has none. */
export const shareAppsByCountry: Readonly<Record<string, readonly ShareApp[]>> = {
  SG: singaporeStyle,
  MY: singaporeStyle,
  VN: singaporeStyle,
  HK: ['telegram', 'whatsapp', 'facebook', 'twitter', 'messenger'],
  TW: lineStyle,
  JP: lineStyle,
};

/** Messengers that the referral screens give a button of their own. */
export const referralSupportedApps: readonly string[] = ['WhatsApp', 'LINE'];
