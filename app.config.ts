import type { ConfigContext, ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';

import { withMissedReminders } from './settings/android/missedReminders';
import { exposeSettings } from './settings/settings';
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

const messengers = [
  'com.whatsapp',
  'jp.naver.line.android',
  'org.telegram.messenger',
  'com.facebook.katana',
  'com.facebook.orca',
  'com.twitter.android',
  'com.instagram.android',
];

/** Android hides every app that the manifest does not ask about. */
const withMessengersVisible = (app: ExpoConfig) =>
  withAndroidManifest(app, (step) => {
    const { manifest } = step.modResults;
    const asked = JSON.stringify(manifest.queries);
    const missing = messengers.filter((name) => !asked.includes(`"${name}"`));
    if (missing.length > 0)
      manifest.queries.push({ package: missing.map((name) => ({ $: { 'android:name': name } })) });
    return step;
  });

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
  locales: {
    id: './settings/permissionTexts/id.json',
    ja: './settings/permissionTexts/ja.json',
    th: './settings/permissionTexts/th.json',
    vi: './settings/permissionTexts/vi.json',
    'zh-HK': './settings/permissionTexts/zh-HK.json',
    'zh-Hant': './settings/permissionTexts/zh-Hant.json',
  },
  ios: {
    bundleIdentifier: 'example.dorvik.companion',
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
    package: 'example.dorvik.companion',
    versionCode: 1,
    googleServicesFile: settings.GOOGLE_SERVICES_FILE || undefined,
    adaptiveIcon: { foregroundImage: './app/assets/icon-foreground.png', backgroundColor: blue },
    permissions: [
      'CAMERA',
      'POST_NOTIFICATIONS',
      'SCHEDULE_EXACT_ALARM',
      'READ_CALENDAR',
      'WRITE_CALENDAR',
      'VIBRATE',
    ],
    blockedPermissions: [
      'android.permission.ACTIVITY_RECOGNITION',
      'android.permission.RECORD_AUDIO',
      'android.permission.READ_MEDIA_AUDIO',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/favicon.png' },
  plugins: [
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
    ['expo-media-library', { granularPermissions: ['photo'] }],
    ['expo-calendar', { remindersPermission: false }],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-sensors', { motionPermission: false }],
    [
      'expo-splash-screen',
      { image: './app/assets/splash.png', imageWidth: 180, backgroundColor: '#FFFFFF' },
    ],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    'expo-font',
    'expo-asset',
    'expo-video',
  ],
});

export default (context: ConfigContext) =>
  withMissedReminders(withMessengersVisible(appConfig(context)));
