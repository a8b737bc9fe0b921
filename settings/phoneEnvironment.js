const { rmSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const platforms = ['android', 'ios'];

const fileIn = (projectRoot, platform) => join(projectRoot, platform, 'environment');

/**
 * Writes into the phones' projects which environment they are for: Android Studio and Xcode, which later
 * bundle the scripts, are not told.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withEnvironment = (app) =>
  platforms.reduce(
    (changed, platform) =>
      withDangerousMod(changed, [
        platform,
        (step) => {
          const file = fileIn(step.modRequest.projectRoot, platform);
          if (process.env.APP_ENV) writeFileSync(file, process.env.APP_ENV);
          else rmSync(file, { force: true });
          return step;
        },
      ]),
    app,
  );

module.exports = { withEnvironment };
