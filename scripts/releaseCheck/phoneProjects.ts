import { cpSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { allLanguages } from '../../app/localization/languageLists';
import { appId } from '../../settings/appId';
import { run } from '../commands';
import type { Result } from '../commands';
import { missingFonts } from './nativeFonts';
import { releaseSettings } from './releaseSettings';

const folder = resolve('dist/release-check/phones');

const parts = [
  ...['app.config.ts', 'package.json', 'react-native.config.js', 'tsconfig.json'],
  ...['settings', 'app/assets'],
];

/** Puts beside the app what the phones' projects are written from. */
export const copySources = (target: string) => {
  rmSync(target, { recursive: true, force: true });
  mkdirSync(target, { recursive: true });
  for (const part of parts) cpSync(part, join(target, part), { recursive: true });
  symlinkSync(resolve('node_modules'), join(target, 'node_modules'), 'junction');
};

/** With made-up updates, pushes, crash reports and all providers' SDKs switched on. */
const writePhoneProjects = async () => {
  copySources(folder);

  const keys = join(folder, 'keys');
  const certificate = await run('npx', [
    'expo-updates',
    'codesigning:generate',
    ...['--key-output-directory', keys],
    ...['--certificate-output-directory', join(folder, 'certificate')],
    ...['--certificate-validity-duration-years', '1'],
    ...['--certificate-common-name', 'Build check'],
  ]);
  if (!certificate.succeeded) return certificate;

  writeFileSync(join(folder, 'pushes.json'), '{ "project_info": {} }');

  return run('npx', ['expo', 'prebuild', '--no-install'], {
    folder,
    env: {
      ...releaseSettings(),
      SENTRY_DSN: 'plain:https://key@crashes.dorvik.example/1',
      GOOGLE_SERVICES_FILE: './pushes.json',
      UPDATES_URL: 'https://updates.dorvik.example/manifest',
      UPDATES_CERTIFICATE: './certificate/certificate.pem',
    },
  });
};

const android = 'android/app/src/main';
const kotlin = `${android}/java/${appId.replaceAll('.', '/')}`;

/** As iPhones look for them. */
const languages = allLanguages.map(({ id }) => (id === 'zh-TW' ? 'zh-Hant' : id));

/** What must stand in the native projects, and where. */
const expected: [what: string, file: string, text: string | RegExp][] = [
  ['what Android Studio builds for', 'android/environment', 'build-check'],
  ['what Xcode builds for', 'ios/environment', 'build-check'],
  ['the scheme on Android', `${android}/AndroidManifest.xml`, 'android:scheme="dorvik"'],
  ['pages that are never turned round', `${android}/AndroidManifest.xml`, 'supportsRtl="false"'],
  ['upright only on Android', `${android}/AndroidManifest.xml`, 'screenOrientation="portrait"'],
  ['upright on tablets', `${android}/AndroidManifest.xml`, /RESIZABILITY" android:value="true"/],
  ['signed updates on Android', `${android}/AndroidManifest.xml`, 'CODE_SIGNING_CERTIFICATE'],
  ['exact alarms', `${android}/AndroidManifest.xml`, 'android.permission.SCHEDULE_EXACT_ALARM'],
  ['reminders after a boot', `${android}/AndroidManifest.xml`, 'dorvik.reminders.MissedReminders'],
  ['the notification channel', `${android}/AndroidManifest.xml`, 'my_default_channel'],
  ['no backup', `${android}/AndroidManifest.xml`, /<application [^>]*allowBackup="false"/],
  ['no move to another phone', `${android}/AndroidManifest.xml`, /dataExtractionRules="@xml\/no_b/],
  ['what does not move', `${android}/res/xml/no_backup.xml`, 'exclude domain="sharedpref"'],
  ['no microphone', `${android}/AndroidManifest.xml`, /RECORD_AUDIO" tools:node="remove"/],
  ['no id for advertisements', `${android}/AndroidManifest.xml`, /AD_ID" tools:node="remove"/],
  [
    'phones with a simple camera',
    `${android}/AndroidManifest.xml`,
    /autofocus" android:required="false"/,
  ],
  ['no photo library', `${android}/AndroidManifest.xml`, /MEDIA_IMAGES" tools:node="remove"/],
  [
    'no activity recognition',
    `${android}/AndroidManifest.xml`,
    /ACTIVITY_RECOGNITION" tools:node="remove"/,
  ],
  [
    'the light look on Android',
    `${android}/res/values/strings.xml`,
    /user_interface_style"[^>]*>light</,
  ],
  ['a light window from the start', `${kotlin}/MainApplication.kt`, 'MODE_NIGHT_NO'],
  [
    "the phone's buttons in sight",
    `${android}/res/values/styles.xml`,
    /"AppTheme"[^]+enforceNavigationBarContrast"[^>]*>true</,
  ],
  ['a start without fonts', `${kotlin}/MainApplication.kt`, 'runCatching { ReactFontManager'],
  ['changes sent once', `${kotlin}/MainApplication.kt`, 'dorvik.requests.HttpClient()'],
  ['a launch followed once', `${kotlin}/MainActivity.kt`, 'FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY'],
  [
    'no push made up by a web page, whether it starts the app or finds it open',
    `${kotlin}/MainActivity.kt`,
    /onNewIntent\([^]+CATEGORY_BROWSABLE[^]+super\.onNewIntent\([^]+CATEGORY_BROWSABLE[^]+super\.onCreate\(/,
  ],
  [
    'a push that comes while the app starts anew',
    `${kotlin}/MainActivity.kt`,
    /onNewIntent\([^]+onNotificationResponseFromExtras\([^]+super\.onNewIntent\(/,
  ],
  [
    'crash reports before all else on Android',
    `${kotlin}/MainApplication.kt`,
    /super\.onCreate\(\)\s+RNSentrySDK\.init\(this\)/,
  ],
  [
    'crash reports before all else on iOS',
    'ios/Dorvik/AppDelegate.swift',
    /-> Bool \{\s+RNSentrySDK\.start\(\)/,
  ],
  ['where crashes are reported', 'sentry.options.json', 'https://key@crashes.dorvik.example/1'],
  [
    'no addresses of requests in reports',
    'sentry.options.json',
    /"enableNetworkBreadcrumbs": ?false/,
  ],
  ['the push project on Android', 'android/app/google-services.json', 'project_info'],
  ['pushes on Android', 'android/app/build.gradle', 'com.google.gms.google-services'],
  ['who gets pushes on Android', `${android}/AndroidManifest.xml`, 'dorvik.pushes.PushMessages'],
  [
    "the chat's and the campaigns' own pushes",
    `${android}/java/dorvik/pushes/PushMessages.java`,
    /isIntercomPush\([^]+isFromMoEngagePlatform\(/,
  ],
  [
    "what the pushes' receiver is compiled with",
    'android/app/build.gradle',
    'com.google.firebase:firebase-messaging:',
  ],
  [
    "no other receiver of the campaigns' pushes",
    `${android}/AndroidManifest.xml`,
    /MoEFireBaseMessagingService" tools:node="remove"/,
  ],
  [
    'no backup by the rules of an SDK',
    `${android}/AndroidManifest.xml`,
    /<application [^>]*tools:replace="android:allowBackup,android:dataExtractionRules,android:fullBackup/,
  ],
  ['what libraries look up by name', 'android/gradle.properties', 'ForKeepRules=false'],
  ["the chat's region on Android", `${android}/AndroidManifest.xml`, 'server_region_eu'],
  [
    "the chat's own pushes on iOS",
    'ios/Dorvik.xcodeproj/project.pbxproj',
    'ChatPushes.m in Sources',
  ],
  ["the chat's region on iOS", 'ios/Dorvik/Info.plist', /IntercomRegion<\/key>\s+<string>EU/],
  ['campaigns on Android', `${kotlin}/MainApplication.kt`, 'MoEInitializer'],
  ["the campaigns' region on Android", `${android}/res/values/campaigns.xml`, 'data_center">2<'],
  ["the campaigns' region on iOS", 'ios/Dorvik/Info.plist', /DataCenter<\/key>\s+<integer>2</],
  [
    'what tells the SDKs on iOS',
    'ios/Dorvik/AppDelegate.swift',
    /Campaigns\(\)[^]+MarketingLinks\(\)[^]+ChatMessages\(\)[^]+LineSignIn\(\)[^]+super\.application\(/,
  ],
  ['marketing links on Android', `${android}/AndroidManifest.xml`, 'android:host="dorvik.onelink'],
  ['pushes on iOS', 'ios/Dorvik/Dorvik.entitlements', 'aps-environment'],
  [
    "the phone's own way to place its views on iOS",
    'ios/Dorvik.xcodeproj/project.pbxproj',
    'OwnAnchorPoint.m in Sources',
  ],
  [
    'time to finish what is being sent on iOS',
    'ios/Dorvik.xcodeproj/project.pbxproj',
    'TimeToFinish.m in Sources',
  ],
  ['the scheme on iOS', 'ios/Dorvik/Info.plist', '<string>dorvik</string>'],
  ['where LINE returns on iOS', 'ios/Dorvik/Info.plist', '<string>line3rdp.$(PRODUCT_BUNDLE'],
  ['marketing links on iOS', 'ios/Dorvik/Dorvik.entitlements', 'applinks:dorvik.onelink'],
  ['the reason for the camera', 'ios/Dorvik/Info.plist', 'Take the photos of your teeth'],
  [
    'English as a language of its own on iOS',
    'ios/Dorvik/Supporting/en.lproj/InfoPlist.strings',
    'Take the photos of your teeth',
  ],
  ['the reason for the microphone', 'ios/Dorvik/Info.plist', 'NSMicrophoneUsageDescription'],
  ['the reason for motion', 'ios/Dorvik/Info.plist', 'NSMotionUsageDescription'],
  ['the reason for tracking', 'ios/Dorvik/Info.plist', 'NSUserTrackingUsageDescription'],
  ['reasons in our own words', 'ios/Dorvik/Info.plist', /^(?![^]*\$\(PRODUCT_NAME\) to access)/],
  ['signed updates on iOS', 'ios/Dorvik/Supporting/Expo.plist', 'EXUpdatesCodeSigningCertificate'],
  ...languages.map((language): [string, string, RegExp] => [
    `the reasons for the camera, the microphone, motion and tracking in ${language}`,
    `ios/Dorvik/Supporting/${language}.lproj/InfoPlist.strings`,
    /NSCameraUsage[^]+NSUserTrackingUsage[^]+NSMotionUsage[^]+NSMicrophoneUsage/,
  ]),
];

const missingParts = () =>
  expected
    .filter(([, file, text]) => {
      const content = readFileSync(join(folder, file), 'utf8');
      return typeof text === 'string' ? !content.includes(text) : !text.test(content);
    })
    .map(([what, file]) => `${what} (${file})`)
    .concat(missingFonts(folder));

/** Fails where a setting has not arrived in the phones' projects. */
export const checkPhoneProjects = async (): Promise<Result> => {
  const written = await writePhoneProjects();
  if (!written.succeeded) return written;
  const missing = missingParts();
  return { ...written, succeeded: missing.length === 0, output: missing.join('\n') };
};
