const { mkdirSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/**
 * Writes a file into the main part of Android's project.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withFile = (app, path, contents) =>
  withDangerousMod(app, [
    'android',
    (step) => {
      const file = join(step.modRequest.platformProjectRoot, 'app/src/main', path);
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, contents);
      return step;
    },
  ]);

module.exports = { withFile };
