const { withAppDelegate, withInfoPlist } = require('expo/config-plugins');

const { insertCode } = require('../insertCode');
const { hasSdk } = require('../sdks');
const { decrypted } = require('../settings');
const { withReasons } = require('./reasons');
const { withSource } = require('./source');

/**
 * What each SDK needs in the iPhone's project: the Swift class of this folder that tells it what happens to the app,
 * a file that makes up for what its package lacks, and what it reads in Info.plist. Their swizzling is off:
 * expo-notifications stays the notification centre's delegate.
 */
const parts = {
  crm: {
    listener: 'Campaigns',
    infoPlist: (settings) => ({
      MoEngage: {
        WorkspaceId: decrypted(settings, 'MOENGAGE_WORKSPACE_ID'),
        DataCenter: Number(settings.MOENGAGE_DATA_CENTER),
        IsTestEnvironment: false,
        IsSdkAutoInitialisationEnabled: false,
      },
      MoEngageAppDelegateProxyEnabled: false,
    }),
  },
  attribution: { listener: 'MarketingLinks' },
  messenger: {
    listener: 'ChatMessages',
    remedy: 'ChatPushes.m',
    infoPlist: ({ INTERCOM_REGION }) => ({
      IntercomRegion: INTERCOM_REGION || 'US',
      IntercomAutoIntegratePushNotifications: false,
    }),
  },
  'bug-reports': { remedy: 'OwnAnchorPoint.m' },
  line: {
    listener: 'LineSignIn',
    infoPlist: (_, { CFBundleURLTypes = [], LSApplicationQueriesSchemes = [] }) => ({
      // Not in the config's `scheme`, which is for the app's own links.
      CFBundleURLTypes: [
        ...CFBundleURLTypes,
        { CFBundleURLSchemes: ['line3rdp.$(PRODUCT_BUNDLE_IDENTIFIER)'] },
      ],
      LSApplicationQueriesSchemes: [...LSApplicationQueriesSchemes, 'lineauth2'],
    }),
  },
};

/** They hear of everything after the packages that Expo has registered itself. */
const withListeners = (app, names) => {
  if (names.length === 0) return app;
  return withAppDelegate(names.map((name) => `${name}.swift`).reduce(withSource, app), (step) => {
    const register = (name) =>
      `    ExpoAppDelegateSubscriberRepository.registerSubscriber(${name}())`;
    const start = /return super\.application\(application, didFinishLaunchingWithOptions/;
    return insertCode(step, 'sdks', names.map(register).join('\n'), start);
  });
};

/**
 * What the providers' SDKs need in the iPhone's project; nothing where a build holds none.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withIphoneSdks = (app, settings) => {
  const used = Object.keys(parts)
    .filter((service) => hasSdk(settings, service, 'ios'))
    .map((service) => parts[service]);
  const explained = withReasons(app, settings);
  if (used.length === 0) return explained;
  const configured = withInfoPlist(explained, (step) => {
    for (const { infoPlist } of used)
      Object.assign(step.modResults, infoPlist?.(settings, step.modResults));
    return step;
  });
  return withListeners(
    used.flatMap(({ remedy }) => remedy ?? []).reduce(withSource, configured),
    used.flatMap(({ listener }) => listener ?? []),
  );
};

module.exports = { withIphoneSdks };
