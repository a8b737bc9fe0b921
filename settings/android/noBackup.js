const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { withFile } = require('./files');

/**
 * Keeps what lies on the phone out of its backups, and out of the move to another one.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withoutBackup = (app) =>
  withFile(
    withAndroidManifest(app, (step) => {
      const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(step.modResults);
      $['android:allowBackup'] = 'false';
      $['android:dataExtractionRules'] = '@xml/no_backup';
      return step;
    }),
    'res/xml/no_backup.xml',
    readFileSync(join(__dirname, 'no_backup.xml'), 'utf8'),
  );

module.exports = { withoutBackup };
