const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { IOSConfig } = require('expo/config-plugins');

/**
 * Has the iPhone's app compiled with a file of this folder.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {string} file
 */
const withSource = (app, file) =>
  IOSConfig.XcodeProjectFile.withBuildSourceFile(app, {
    filePath: file,
    contents: readFileSync(join(__dirname, file), 'utf8'),
    overwrite: true,
  });

module.exports = { withSource };
