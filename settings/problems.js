const { decrypt, keyNameOf } = require('./ciphertexts');
const { missingKeys } = require('./sdks');

/** Some that the app mostly can't do without. */
const isUnused = (name, settings) =>
  (name.startsWith('CONFIG_AES_KEY_') && name !== keyNameOf(settings)) ||
  (name.startsWith('RECAPTCHA_') && settings.ENABLE_RECAPTCHA === 'false');

const forTests = ['ENABLE_LOG', 'IS_DEBUG'];

const oneOf = (words) => (value) => !words.includes(value) && `is none of ${words.join(', ')}`;

const key = (value) =>
  !/^[ -~]{16}$/.test(Buffer.from(value, 'base64').toString('latin1')) &&
  'is not the base64 text of 16 plain characters';

const address = (value, { ENVIRONMENT }) => {
  if (!/^(\{backend\}|[a-z][\w+.-]*:\/\/[^/])/i.test(value))
    return 'is no address: "https://" is missing';
  if (/^http:/i.test(value) && !['dev', 'stg'].includes(ENVIRONMENT))
    return 'is not encrypted, and phones refuse that: write "https://"';
  return value.endsWith('/') && 'has a slash at its end';
};

/** The app hears only the site that is named here, and writes its questions behind the address. */
const page = (value, settings) => {
  // One that is a folder's has a slash at its end.
  const problem = address(value.replace(/\/$/, ''), settings);
  if (problem || value.startsWith('{backend}')) return problem;
  const { origin, pathname } = URL.parse(value) ?? {};
  return (
    ![origin, `${origin}${pathname}`].includes(value) &&
    'is not the plain address of a page, as browsers show it: no capitals in its host, no "?" and no "#"'
  );
};

const captchaSite = (value, settings) =>
  address(value, settings) ||
  (/\/\/([^/]+\.)?(google\.com|gstatic\.com|recaptcha\.net)\b/i.test(value) &&
    "is the captcha's own address, and not the site that its key was made for");

const textOf = (value, settings) =>
  value.startsWith('plain:') ? value.slice('plain:'.length) : decrypt(value, settings);

const ciphertext = (value, settings) => {
  try {
    textOf(value, settings);
    return false;
  } catch {
    return `can't be read with ${keyNameOf(settings)}. Write "plain:" before a text that is not encrypted`;
  }
};

const READABLE_DSN = /^https?:\/\/\w+(:\w*)?@[a-z\d.-]+(:\d+)?(\/[\w.-]+)*\/\d+$/i;

/** With an address that the SDK can't read, it ends the app on Android at every start. */
const crashReports = (value, settings) => {
  const problem = ciphertext(value, settings);
  if (problem) return problem;
  const dsn = textOf(value, settings).replace('{backendWithUser}', 'http://app@localhost');
  return READABLE_DSN.test(dsn)
    ? address(dsn, settings)
    : 'is no address like https://key@host/1, or stands in quotes';
};

/** Android tells capitals apart. */
const host = (value) =>
  !/^[a-z\d-]+(\.[a-z\d-]+)+$/.test(value) && 'is no host like name.onelink.me, in small letters';

const lineChannel = (value) =>
  !/^\d+$/.test(value) && 'is no number of a channel, which stands here as it is, without "plain:"';

const storeNumber = (value, settings) =>
  ciphertext(value, settings) ||
  (!/^(id)?\d+$/.test(textOf(value, settings)) && "is not the app's number in the App Store");

/** The chat's SDK refuses any other. */
const chatKey = (system) => (value, settings) => {
  const start = `${system}_sdk-`;
  const isKey = (text) => text.startsWith(start) && text.length >= start.length + 40;
  return (
    ciphertext(value, settings) ||
    (!isKey(textOf(value, settings)) && `is no key like ${start}..., with 40 characters after that`)
  );
};

/** What a setting has to be follows from its value for development. */
const checkFor = (name, developmentValue) => {
  if (name === 'ENVIRONMENT') return oneOf(['dev', 'stg', 'prd', 'production']);
  if (name.startsWith('CONFIG_AES_KEY_')) return key;
  if (developmentValue === 'true') return oneOf(['true', 'false']);
  if (name === 'SENTRY_DSN') return crashReports;
  if (name === 'MOENGAGE_DATA_CENTER') return oneOf(['1', '2', '3', '4', '5', '6']);
  if (name === 'APPSFLYER_LINK_HOST') return host;
  if (name === 'APPSFLYER_APP_ID') return storeNumber;
  if (name === 'LINE_CHANNEL_ID') return lineChannel;
  if (name === 'INTERCOM_KEY_ANDROID') return chatKey('android');
  if (name === 'INTERCOM_KEY_IOS') return chatKey('ios');
  if (name === 'INTERCOM_REGION') return oneOf(['US', 'EU', 'AU']);
  if (developmentValue.startsWith('plain:')) return ciphertext;
  if (name === 'RECAPTCHA_BASE_URL') return captchaSite;
  if (name === 'PAYMENT_PAGE_URL') return page;
  return /_(URL|LINK)$/.test(name) || name === 'CONTROL_PANEL' ? address : () => false;
};

/**
 * What is wrong with the settings of an environment, a line for each.
 *
 * @param {{ needed: Record<string, string>, optional: Record<string, string> }} development
 */
const problemsOf = (settings, environment, { needed, optional }) => {
  const developmentValues = { ...needed, ...optional };
  const isLeftOver = (value) =>
    value.includes('{backend') ||
    (value !== 'true' && Object.values(developmentValues).includes(value));
  const missing = missingKeys(settings);
  const problemWith = (name) => {
    const value = settings[name];
    if (missing.includes(name)) return 'is missing beside the other keys of its service';
    if (!value) return name in needed && !isUnused(name, settings) && 'is missing';
    if (environment !== 'development') {
      if (name === 'STAND_INS_URL') return 'is for development alone: leave it empty';
      if (isLeftOver(value)) return 'still has a value for development';
      if (value === 'true' && forTests.includes(name) && settings.ENVIRONMENT !== 'stg')
        return 'is for development and tests alone: write "false"';
    }
    return checkFor(name, developmentValues[name])(value, settings);
  };
  return Object.keys(developmentValues).flatMap((name) => {
    const problem = problemWith(name);
    return problem ? [`${name} ${problem}`] : [];
  });
};

module.exports = { problemsOf };
