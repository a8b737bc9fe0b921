// Read by app.config.ts, react-native.config.js, the bundler and the release check: plain JavaScript, so that each can.

const onPhones = (...names) => ({ android: names, ios: names });

/**
 * The SDKs of outside services, by the app's name for the service: the package, the native module that shows that a
 * phone's app was built with it, and the settings that it needs on each system.
 */
const sdks = {
  crm: {
    package: 'react-native-moengage',
    nativeModule: 'MoEReactBridge',
    needs: onPhones('MOENGAGE_WORKSPACE_ID', 'MOENGAGE_DATA_CENTER'),
  },
  attribution: {
    package: 'react-native-appsflyer',
    nativeModule: 'RNAppsFlyer',
    needs: onPhones('APPSFLYER_DEV_KEY', 'APPSFLYER_APP_ID'),
  },
  messenger: {
    package: '@intercom/intercom-react-native',
    nativeModule: 'IntercomEventEmitter',
    needs: {
      android: ['INTERCOM_ID', 'INTERCOM_KEY_ANDROID'],
      ios: ['INTERCOM_ID', 'INTERCOM_KEY_IOS'],
      web: ['INTERCOM_ID'],
    },
  },
  'bug-reports': {
    package: 'instabug-reactnative',
    nativeModule: 'Instabug',
    needs: { android: ['INSTABUG_APP_TOKEN_ANDROID'], ios: ['INSTABUG_APP_TOKEN_IOS'] },
  },
  line: {
    package: '@xmartlabs/react-native-line',
    nativeModule: 'LineLogin',
    needs: onPhones('LINE_CHANNEL_ID'),
  },
};

/** @typedef {Readonly<Record<string, string>>} Settings */
/** @typedef {keyof typeof sdks} Service */
/** @typedef {'android' | 'ios'} Phone */
/** @typedef {Phone | 'web'} System */

/** @type {Service[]} */
const services = Object.keys(sdks);

/** @type {(settings: Settings, service: Service, system: System) => boolean} */
const hasKeys = (settings, service, system) =>
  sdks[service].needs[system]?.every((name) => settings[name]) ?? false;

/**
 * Whether a build has the SDK. Some are at work unasked as soon as a phone's app holds them.
 *
 * @type {(settings: Settings, service: Service, system: System) => boolean}
 */
const hasSdk = (settings, service, system) =>
  !settings.STAND_INS_URL && hasKeys(settings, service, system);

/** @type {(settings: Settings, system: Phone) => string[]} */
const packagesOn = (settings, system) =>
  services
    .filter((service) => hasSdk(settings, service, system))
    .map((service) => sdks[service].package);

/**
 * What the phones' projects are told of each package. None adds steps of its own to Xcode's builds.
 *
 * @type {(settings: Settings) => Record<string, { platforms: Record<Phone, object | null> }>}
 */
const linkedSdks = (settings) =>
  Object.fromEntries(
    services.map((service) => {
      const android = hasSdk(settings, service, 'android') ? {} : null;
      const ios = hasSdk(settings, service, 'ios') ? { scriptPhases: [] } : null;
      return [sdks[service].package, { platforms: { android, ios } }];
    }),
  );

/**
 * For the app: by system and service, the native module of each SDK that has its keys.
 *
 * @type {(settings: Settings) => Record<System, Partial<Record<Service, string>>>}
 */
const sdksForApp = (settings) => {
  const modulesOn = (system) =>
    Object.fromEntries(
      services
        .filter((service) => hasKeys(settings, service, system))
        .map((service) => [service, sdks[service].nativeModule]),
    );
  return { android: modulesOn('android'), ios: modulesOn('ios'), web: modulesOn('web') };
};

/**
 * Whether the app's scripts go without a package, whose keys are missing.
 *
 * @type {(settings: Settings, name: string, system: System) => boolean}
 */
const isIdlePackage = (settings, name, system) =>
  services.some((service) => sdks[service].package === name && !hasKeys(settings, service, system));

/**
 * Settings that are missing beside others that are of no use without them.
 *
 * @type {(settings: Settings) => string[]}
 */
const missingKeys = (settings) => {
  if (settings.STAND_INS_URL) return [];
  return services.flatMap((service) => {
    const { needs } = sdks[service];
    // What the browser needs is of use without the phones' keys.
    const isBegun = (name) => settings[name] && !needs.web?.includes(name);
    return Object.values(needs).flatMap((names) =>
      names.some(isBegun) ? names.filter((name) => !settings[name]) : [],
    );
  });
};

module.exports = { hasSdk, packagesOn, linkedSdks, sdksForApp, isIdlePackage, missingKeys };
