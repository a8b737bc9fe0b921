import { cpSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { readSettings } from '../settings/settings';
import { endWith, run, step } from './commands';
import { checkDevelopmentPagesLeftOut } from './developmentPages';
import { missingFonts } from './nativeFonts';
import { buildForWeb } from './webBuild';

const nativeFolder = resolve('native');

/**
 * The native projects are written from app.config.ts whenever they are needed and never kept. Here
 * they are written beside the app, with updates, pushes and crash reports switched on, to see that the
 * settings arrive.
 */
const writeNativeProjects = async () => {
  rmSync(nativeFolder, { recursive: true, force: true });
  mkdirSync(nativeFolder);
  for (const part of ['app.config.ts', 'package.json', 'tsconfig.json', 'settings', 'app/assets']) {
    cpSync(part, join(nativeFolder, part), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(nativeFolder, 'node_modules'));

  const keys = join(nativeFolder, 'keys');
  const certificate = await run('npx', [
    'expo-updates',
    'codesigning:generate',
    ...['--key-output-directory', keys],
    ...['--certificate-output-directory', join(nativeFolder, 'certificate')],
    ...['--certificate-validity-duration-years', '1'],
    ...['--certificate-common-name', 'Build check'],
  ]);
  if (!certificate.succeeded) return certificate;
  rmSync(keys, { recursive: true });

  writeFileSync(join(nativeFolder, 'pushes.json'), '{ "project_info": {} }');

  return run('npx', ['expo', 'prebuild', '--no-install'], {
    folder: nativeFolder,
    env: {
      ENVIRONMENT: 'stg',
      CONFIG_AES_KEY_OTHER: Buffer.from('build-check-key1').toString('base64'),
      SENTRY_DSN: 'plain:https://key@crashes.dorvik.example/1',
      GOOGLE_SERVICES_FILE: './pushes.json',
      UPDATES_URL: 'https://updates.dorvik.example/manifest',
      UPDATES_CERTIFICATE: './certificate/certificate.pem',
    },
  });
};

const android = 'android/app/src/main';
const kotlin = `${android}/java/example/dorvik/companion`;

/** What must stand in the native projects, and where. */
const expected: [what: string, file: string, text: string | RegExp][] = [
  ['the scheme on Android', `${android}/AndroidManifest.xml`, 'android:scheme="dorvik"'],
  ['upright only on Android', `${android}/AndroidManifest.xml`, 'screenOrientation="portrait"'],
  ['signed updates on Android', `${android}/AndroidManifest.xml`, 'CODE_SIGNING_CERTIFICATE'],
  ['exact alarms', `${android}/AndroidManifest.xml`, 'android.permission.SCHEDULE_EXACT_ALARM'],
  ['reminders after a boot', `${android}/AndroidManifest.xml`, 'dorvik.reminders.MissedReminders'],
  ['the notification channel', `${android}/AndroidManifest.xml`, 'my_default_channel'],
  ['no microphone', `${android}/AndroidManifest.xml`, /RECORD_AUDIO" tools:node="remove"/],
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
  ['a launch followed once', `${kotlin}/MainActivity.kt`, 'FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY'],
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
  ['the push project on Android', 'android/app/google-services.json', 'project_info'],
  ['pushes on Android', 'android/app/build.gradle', 'com.google.gms.google-services'],
  ['pushes on iOS', 'ios/Dorvik/Dorvik.entitlements', 'aps-environment'],
  ['the scheme on iOS', 'ios/Dorvik/Info.plist', '<string>dorvik</string>'],
  ['the reason for the camera', 'ios/Dorvik/Info.plist', 'Take the photos of your teeth'],
  ['reasons in our own words', 'ios/Dorvik/Info.plist', /^(?![^]*\$\(PRODUCT_NAME\) to access)/],
  ['signed updates on iOS', 'ios/Dorvik/Supporting/Expo.plist', 'EXUpdatesCodeSigningCertificate'],
  ...['id', 'ja', 'th', 'vi', 'zh-HK', 'zh-Hant'].map((language): [string, string, string] => [
    `the reason for the camera in ${language}`,
    `ios/Dorvik/Supporting/${language}.lproj/InfoPlist.strings`,
    'NSCameraUsageDescription',
  ]),
];

const checkNativeProjects = () => {
  const missing = expected
    .filter(([, file, text]) => {
      const content = readFileSync(join(nativeFolder, file), 'utf8');
      return typeof text === 'string' ? !content.includes(text) : !text.test(content);
    })
    .map(([what, file]) => `${what} (${file})`)
    .concat(missingFonts(nativeFolder));
  missing.forEach((what) => console.log(`FAILED native settings: ${what}`));
  return missing.length === 0;
};

const exportFor = (platform: 'android' | 'ios') =>
  run('npx', ['expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`]);

const build = async () => {
  readSettings();
  // Each of them keeps a single core busy for much of its time.
  const bundles = await Promise.all([
    step('web', buildForWeb('dist/web')),
    step('no development pages in production', checkDevelopmentPagesLeftOut()),
    step('Android', exportFor('android')),
    step('iOS', exportFor('ios')),
  ]);
  const projects = (await step('native projects', writeNativeProjects())) && checkNativeProjects();
  if (![...bundles, projects].every(Boolean)) process.exitCode = 1;
};

build().catch(endWith);
