const { withCampaigns } = require('./campaigns');
const { withChatRegion } = require('./chatRegion');
const { withPushMessages } = require('./pushMessages');
const { withScreenshotsUnheard } = require('./screenshots');

/**
 * What the providers' SDKs need in Android's project; nothing where a build holds none.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withAndroidSdks = (app, settings) =>
  [withCampaigns, withChatRegion, withPushMessages, withScreenshotsUnheard].reduce(
    (changed, withPart) => withPart(changed, settings),
    app,
  );

module.exports = { withAndroidSdks };
