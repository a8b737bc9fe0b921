const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { hasSdk, packagesOn } = require('../sdks');

/** For films of the screen, which the app never makes. */
const permissionsOfBugReports = [
  'android.permission.FOREGROUND_SERVICE',
  'android.permission.FOREGROUND_SERVICE_MEDIA_PROJECTION',
];

/**
 * Holds to the app's own rules for backups and permissions where the SDKs' libraries bring others.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withOwnRules = (app, settings) => {
  if (packagesOn(settings, 'android').length === 0) return app;
  const blocked = hasSdk(settings, 'bug-reports', 'android') ? permissionsOfBugReports : [];
  const { blockedPermissions = [] } = app.android;
  const android = { ...app.android, blockedPermissions: [...blockedPermissions, ...blocked] };
  return withAndroidManifest({ ...app, android }, (step) => {
    const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(step.modResults);
    $['tools:replace'] = 'android:allowBackup,android:dataExtractionRules';
    return step;
  });
};

module.exports = { withOwnRules };
