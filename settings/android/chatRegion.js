const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { hasSdk } = require('../sdks');

const names = { US: 'us', EU: 'eu', AU: 'aus' };

/**
 * Says where the chat's workspace lies, which its SDK reads from the phone's project.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withChatRegion = (app, settings) => {
  if (!hasSdk(settings, 'messenger', 'android')) return app;
  return withAndroidManifest(app, (step) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(step.modResults),
      'io.intercom.android.sdk.server.region',
      `@integer/intercom_server_region_${names[settings.INTERCOM_REGION || 'US']}`,
    );
    return step;
  });
};

module.exports = { withChatRegion };
