const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

// Not those of the density: texts and borders on show would keep the size that they had.
const followed = ['fontScale', 'layoutDirection', 'locale'];

/**
 * React Native follows these changes by itself. Otherwise Android makes the activity anew for each, and whatever an
 * open picker was to give is lost: the next one then closes at once, until the app is started again.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withKeptActivity = (app) =>
  withAndroidManifest(app, (step) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(step.modResults);
    const changes = new Set([...($['android:configChanges']?.split('|') ?? []), ...followed]);
    $['android:configChanges'] = [...changes].join('|');
    return step;
  });

module.exports = { withKeptActivity };
