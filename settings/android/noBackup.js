const { cpSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

/**
 * Keeps what lies on the phone out of its backups, and out of the move to another one.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withoutBackup = (app) =>
  withDangerousMod(
    withAndroidManifest(app, (step) => {
      const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(step.modResults);
      $['android:allowBackup'] = 'false';
      $['android:dataExtractionRules'] = '@xml/no_backup';
      return step;
    }),
    [
      'android',
      (step) => {
        const resources = join(step.modRequest.platformProjectRoot, 'app/src/main/res');
        cpSync(join(__dirname, 'no_backup.xml'), join(resources, 'xml/no_backup.xml'));
        return step;
      },
    ],
  );

module.exports = { withoutBackup };
