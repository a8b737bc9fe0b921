const { withInfoPlist } = require('expo/config-plugins');

const { hasSdk } = require('../sdks');

/**
 * Says where the chat's workspace lies, which its SDK reads from the phone's project.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withChatRegion = (app, settings) => {
  if (!hasSdk(settings, 'messenger', 'ios')) return app;
  return withInfoPlist(app, (step) => {
    step.modResults.IntercomRegion = settings.INTERCOM_REGION || 'US';
    return step;
  });
};

module.exports = { withChatRegion };
