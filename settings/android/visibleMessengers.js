const { withAndroidManifest } = require('expo/config-plugins');

const messengers = [
  'com.whatsapp',
  'jp.naver.line.android',
  'org.telegram.messenger',
  'com.facebook.katana',
  'com.facebook.orca',
  'com.twitter.android',
  'com.instagram.android',
];

/**
 * Android hides every app that the manifest does not ask about.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withMessengersVisible = (app) =>
  withAndroidManifest(app, (step) => {
    const { manifest } = step.modResults;
    const asked = JSON.stringify(manifest.queries);
    const missing = messengers.filter((name) => !asked.includes(`"${name}"`));
    if (missing.length > 0)
      manifest.queries.push({ package: missing.map((name) => ({ $: { 'android:name': name } })) });
    return step;
  });

module.exports = { withMessengersVisible };
