/** Made up, for builds that are only looked at: with them a phone's app holds the SDK of every outside service. */
export const sdkKeys = {
  INTERCOM_ID: 'plain:build-check',
  INTERCOM_KEY_ANDROID: `plain:android_sdk-${'0'.repeat(40)}`,
  INTERCOM_KEY_IOS: `plain:ios_sdk-${'0'.repeat(40)}`,
  INTERCOM_REGION: 'EU',
  MOENGAGE_WORKSPACE_ID: 'plain:build-check',
  MOENGAGE_DATA_CENTER: '2',
  APPSFLYER_DEV_KEY: 'plain:build-check',
  APPSFLYER_APP_ID: 'plain:id1000000000',
  APPSFLYER_LINK_HOST: 'dorvik.onelink.example',
  INSTABUG_APP_TOKEN_ANDROID: 'plain:build-check',
  INSTABUG_APP_TOKEN_IOS: 'plain:build-check',
  LINE_CHANNEL_ID: '1000000000',
};
