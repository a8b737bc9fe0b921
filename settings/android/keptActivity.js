const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** The second comes with a Bluetooth keyboard, or the remote of a camera stand, and when either switches itself off. */
const followed = ['fontScale', 'navigation'];

/**
 * React Native follows these changes by itself. Otherwise Android makes the activity anew, and whatever an open picker
 * was to give is lost: the next one then closes at once, until the app is started again. It still does so for a change
 * of language, with which the app has to start anew, and of density, after which borders and texts would keep their
 * old size.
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
