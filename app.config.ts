import type { ConfigContext, ExpoConfig } from 'expo/config';

import type { TranslatedLanguage } from './app/localization/translations';
import type { fontWeights } from './app/platform/fonts/fontWeights';
import { withLightFromStart } from './settings/android/alwaysLight';
import { withAnyCamera } from './settings/android/anyCamera';
import { withConstructors } from './settings/android/constructors';
import { withLaunchFollowedOnce } from './settings/android/followedLaunch';
import { withHttpClient } from './settings/android/httpClient';
import { withKeptActivity } from './settings/android/keptActivity';
import { withMissedReminders } from './settings/android/missedReminders';
import { withoutBackup } from './settings/android/noBackup';
import { withOptionalFonts } from './settings/android/optionalFonts';
import { withOwnRules } from './settings/android/ownRules';
import { withAndroidSdks } from './settings/android/sdks';
import { withUprightTablets } from './settings/android/uprightTablets';
import { withMessengersVisible } from './settings/android/visibleMessengers';
import { appId } from './settings/appId';
import { withIphoneSdks } from './settings/ios/sdks';
import { withSource } from './settings/ios/source';
import { withTrackingQuestion } from './settings/ios/trackingQuestion';
import { withEnvironment } from './settings/phoneEnvironment';
import { decrypted, exposeSettings } from './settings/settings';
import en from './settings/permissionTexts/en.json';

const { settings } = exposeSettings();

const blue = '#2CAAE2';

/** An update of the app's scripts runs only when it is signed for this certificate. */
const updates: ExpoConfig['updates'] = settings.UPDATES_URL
  ? {
      url: settings.UPDATES_URL,
      checkAutomatically: 'ON_LOAD',
      fallbackToCacheTimeout: 0,
      codeSigningCertificate: settings.UPDATES_CERTIFICATE,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    }
  : { enabled: false };

if (settings.UPDATES_URL && !settings.UPDATES_CERTIFICATE) {
  throw new Error('UPDATES_URL is set without UPDATES_CERTIFICATE: unsigned updates are not run.');
}

/** The host of the marketing links, which then open the app without a page in between. */
const linkHost = settings.APPSFLYER_LINK_HOST;

/** The app's own list, which this file can't load: the compiler sees that they are the same. */
const weights: typeof fontWeights = {
  SofiaProLight: '300',
  SofiaProRegular: '400',
  SofiaProMedium: '500',
  SofiaProSemiBold: '600',
  SofiaProBold: '700',
  'Averta-Semibold': '600',
};

/** Android knows a family by its definition, an iPhone by the name inside the file. */
const fonts = Object.entries(weights).map(([fontFamily, weight]) => {
  const path = `./app/assets/fonts/${fontFamily}.ttf`;
  return { path, family: { fontFamily, fontDefinitions: [{ path, weight: Number(weight) }] } };
});

const crashReportAddress = settings.ENVIRONMENT === 'dev' ? '' : decrypted(settings, 'SENTRY_DSN');

/** Started by the phone's own side, before there are scripts: what ends the app then is reported too. */
const crashReports: NonNullable<ExpoConfig['plugins']> = crashReportAddress
  ? [
      [
        '@sentry/react-native',
        {
          useNativeInit: true,
          disableAutoUpload: true,
          options: {
            dsn: crashReportAddress,
            environment: settings.ENVIRONMENT,
            enableNetworkBreadcrumbs: false,
          },
        },
      ],
    ]
  : [];

const appConfig = ({ config }: ConfigContext): ExpoConfig => ({
  ...config,
  name: 'Dorvik',
  slug: 'dorvik',
  scheme: 'dorvik',
  version: '1.0.0',
  runtimeVersion: { policy: 'appVersion' },
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './app/assets/icon.png',
  updates,
  // An iPhone in English takes its second language where the app names no English of its own, and one in
  // Taiwan's Chinese looks for "zh-Hant".
  locales: {
    en: './settings/permissionTexts/en.json',
    id: './settings/permissionTexts/id.json',
    ja: './settings/permissionTexts/ja.json',
    th: './settings/permissionTexts/th.json',
    vi: './settings/permissionTexts/vi.json',
    'zh-HK': './settings/permissionTexts/zh-HK.json',
    'zh-Hant': './settings/permissionTexts/zh-Hant.json',
  } satisfies Record<Exclude<TranslatedLanguage, 'zh-TW'> | 'en' | 'zh-Hant', string>,
  ios: {
    bundleIdentifier: appId,
    associatedDomains: linkHost ? [`applinks:${linkHost}`] : undefined,
    buildNumber: '1',
    supportsTablet: false,
    infoPlist: {
      ...en.ios,
      CFBundleAllowMixedLocalizations: true,
      // Videos turn to landscape in full screen; everything else stays upright.
      UISupportedInterfaceOrientations: [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
      LSApplicationQueriesSchemes: [
        'whatsapp',
        'line',
        'tg',
        'fb',
        'fb-messenger',
        'twitter',
        'instagram',
        'mailto',
        'sms',
      ],
    },
  },
  android: {
    package: appId,
    intentFilters: linkHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: [{ scheme: 'https', host: linkHost }],
          },
        ]
      : undefined,
    versionCode: 1,
    googleServicesFile: settings.GOOGLE_SERVICES_FILE || undefined,
    adaptiveIcon: { foregroundImage: './app/assets/icon-foreground.png', backgroundColor: blue },
    permissions: ['CAMERA', 'POST_NOTIFICATIONS', 'SCHEDULE_EXACT_ALARM', 'VIBRATE'],
    blockedPermissions: [
      'android.permission.ACTIVITY_RECOGNITION',
      'android.permission.READ_CALENDAR',
      'android.permission.WRITE_CALENDAR',
      'android.permission.RECORD_AUDIO',
      'android.permission.READ_MEDIA_AUDIO',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/favicon.png' },
  plugins: [
    ...crashReports,
    [
      'expo-notifications',
      {
        icon: './app/assets/notification-icon.png',
        color: '#00ADE9',
        defaultChannel: 'my_default_channel',
      },
    ],
    // The packages would ask for more than the app uses, with texts of their own.
    ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-media-library', { granularPermissions: [] }],
    ['expo-calendar', { remindersPermission: false }],
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: false }],
    ['expo-sensors', { motionPermission: false }],
    // No language of the app's is written from the right. On a phone in Arabic or Hebrew Android would otherwise turn its
    // pages round, and a swipe through them would end at the wrong one.
    ['expo-localization', { supportsRTL: false, allowDynamicLocaleChangesAndroid: false }],
    [
      'expo-splash-screen',
      { image: './app/assets/splash.png', imageWidth: 180, backgroundColor: '#FFFFFF' },
    ],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    [
      'expo-font',
      {
        android: { fonts: fonts.map(({ family }) => family) },
        ios: { fonts: fonts.map(({ path }) => path) },
      },
    ],
    'expo-asset',
    'expo-video',
  ],
});

/** What the phones' projects need beyond what the packages bring. */
const ownParts = [
  withMessengersVisible,
  withAnyCamera,
  withLaunchFollowedOnce,
  withLightFromStart,
  withOptionalFonts,
  withHttpClient,
  withKeptActivity,
  withUprightTablets,
  withConstructors,
  withOwnRules,
  withAndroidSdks,
  withIphoneSdks,
  withTrackingQuestion,
  withMissedReminders,
  withoutBackup,
  withEnvironment,
];

export default (context: ConfigContext) =>
  ownParts.reduce(
    (app, withPart) => withPart(app, settings),
    withSource(appConfig(context), 'TimeToFinish.m'),
  );
