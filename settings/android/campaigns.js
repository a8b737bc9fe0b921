const { withMainApplication } = require('expo/config-plugins');

const { insertCode } = require('../insertCode');
const { hasSdk } = require('../sdks');
const { decrypted } = require('../settings');
const { withFile } = require('./files');

/** The SDK reads its settings from the app's resources. */
const resources = (workspace, dataCenter) => `<?xml version="1.0" encoding="utf-8"?>
<resources>
  <bool name="com_moengage_core_file_based_initialisation_enabled">true</bool>
  <string name="com_moengage_core_workspace_id" translatable="false">${workspace}</string>
  <integer name="com_moengage_core_data_center">${dataCenter}</integer>
  <bool name="com_moengage_fcm_registration_enabled">false</bool>
  <drawable name="com_moengage_push_notification_small_icon">@drawable/notification_icon</drawable>
  <color name="com_moengage_push_notification_color">@color/notification_icon_color</color>
</resources>
`;

/**
 * Starts the campaigns' SDK with the phone's app: a message may start it too.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withCampaigns = (app, settings) => {
  if (!hasSdk(settings, 'crm', 'android')) return app;
  const workspace = decrypted(settings, 'MOENGAGE_WORKSPACE_ID');
  const dataCenter = Number(settings.MOENGAGE_DATA_CENTER);
  const start = '    com.moengage.react.MoEInitializer.initializeDefaultInstance(this)';
  const withStart = withMainApplication(app, (step) =>
    insertCode(step, 'campaigns', start, /loadReactNative\(this\)/),
  );
  return withFile(withStart, 'res/values/campaigns.xml', resources(workspace, dataCenter));
};

module.exports = { withCampaigns };
