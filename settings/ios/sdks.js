const { withCampaigns } = require('./campaigns');
const { withChatRegion } = require('./chatRegion');
const { withOpenedLinks } = require('./openedLinks');

/**
 * What the providers' SDKs need in the iPhone's project; nothing where a build holds none.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withIphoneSdks = (app, settings) =>
  [withCampaigns, withChatRegion, withOpenedLinks].reduce(
    (changed, withPart) => withPart(changed, settings),
    app,
  );

module.exports = { withIphoneSdks };
