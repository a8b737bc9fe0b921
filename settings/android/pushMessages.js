const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { withAppBuildGradle } = require('expo/config-plugins');

const { insertCode } = require('../insertCode');
const { hasSdk } = require('../sdks');
const { withFile } = require('./files');
const { action, removed, withInManifest } = require('./manifest');

const receiver = {
  $: { 'android:name': 'dorvik.pushes.PushMessages', 'android:exported': 'false' },
  'intent-filter': [
    {
      // Android takes the first alone, and the SDKs' libraries may bring more of them.
      $: { 'android:priority': '999' },
      action: [action('com.google.firebase.MESSAGING_EVENT')],
    },
  ],
};

/** The push service's package, in the version that the notifications use. */
const firebaseMessaging = () => {
  const gradle = require.resolve('expo-notifications/android/build.gradle');
  return /com\.google\.firebase:firebase-messaging:[\d.]+/.exec(readFileSync(gradle, 'utf8'))[0];
};

/** @param {readonly string[]} sdks */
const javaFor = (sdks) =>
  readFileSync(join(__dirname, 'PushMessages.java'), 'utf8').replace(
    /^ *\/\/ with (.+)\n([^]*?)^ *\/\/ end\n/gm,
    (_, service, code) => (sdks.includes(service) ? code : ''),
  );

/**
 * Has PushMessages.java hand out what the push service sends, where the app is built with an SDK that gets some.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withPushMessages = (app, settings) => {
  const sdks = ['messenger', 'crm'].filter((service) => hasSdk(settings, service, 'android'));
  if (sdks.length === 0) return app;
  const received = withInManifest(app, 'service', [
    removed('expo.modules.notifications.service.ExpoFirebaseMessagingService'),
    ...(sdks.includes('crm') ? [removed('com.moengage.firebase.MoEFireBaseMessagingService')] : []),
    receiver,
  ]);
  const dependency = `    implementation("${firebaseMessaging()}")`;
  const built = withAppBuildGradle(received, (step) =>
    insertCode(step, 'push-messages', dependency, /^dependencies \{/, 1),
  );
  return withFile(built, 'java/dorvik/pushes/PushMessages.java', javaFor(sdks));
};

module.exports = { withPushMessages };
