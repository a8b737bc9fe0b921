const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { hasSdk } = require('../sdks');

/** Permissions that an SDK asks for and the app does not need: for screen recordings. */
const unused = {
  'bug-reports': [
    'android.permission.FOREGROUND_SERVICE',
    'android.permission.FOREGROUND_SERVICE_MEDIA_PROJECTION',
  ],
};

/**
 * Holds to the app's own rules for backups, permissions and the direction of its pages where libraries bring others.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withOwnRules = (app, settings) => {
  const blockedPermissions = [
    ...(app.android.blockedPermissions ?? []),
    ...Object.keys(unused).flatMap((name) =>
      hasSdk(settings, name, 'android') ? unused[name] : [],
    ),
  ];
  const android = { ...app.android, blockedPermissions };
  return withAndroidManifest({ ...app, android }, (step) => {
    const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(step.modResults);
    // Where two libraries bring rules of their own for it, the build would stop.
    $['android:fullBackupContent'] = 'false';
    $['tools:replace'] = [
      'android:allowBackup',
      'android:dataExtractionRules',
      'android:fullBackupContent',
      'android:supportsRtl',
    ].join();
    return step;
  });
};

module.exports = { withOwnRules };
