// Read by app.config.ts, metro.config.js and the scripts: plain JavaScript, so that each of them can.
const { createCipheriv, createDecipheriv, createHash } = require('node:crypto');
const { readFileSync, existsSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

/** May be empty: the app then goes without, or uses the service's own address. */
const optional = new Set([
  'CONFIG_AES_KEY_PRODUCTION',
  'CONFIG_AES_KEY_OTHER',
  'CRM_URL',
  'ATTRIBUTION_URL',
  'MESSENGER_URL',
  'BUG_REPORTS_URL',
  'LINE_URL',
  'SEGMENT_URL',
  'OPTIMIZELY_URL',
  'RECAPTCHA_SCRIPT_URL',
  'SENTRY_DSN',
  'GOOGLE_SERVICES_FILE',
  'UPDATES_URL',
  'UPDATES_CERTIFICATE',
]);

const developmentText = readFileSync(join(__dirname, 'development.env'), 'utf8');
const names = Object.keys(parseEnv(developmentText));

const backendPort = () => Number(process.env.BACKEND_PORT || 4000);

const encrypted = (text, base64Key) => {
  const cipher = createCipheriv('aes-128-ecb', Buffer.from(base64Key, 'base64'), null);
  return cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
};

/** The plain text of a setting that holds a key; empty, as in the app, where it cannot be read. */
const decrypted = (settings, name) => {
  const isProduction = ['prd', 'production'].includes(settings.ENVIRONMENT);
  const key = settings[isProduction ? 'CONFIG_AES_KEY_PRODUCTION' : 'CONFIG_AES_KEY_OTHER'];
  try {
    const decipher = createDecipheriv('aes-128-ecb', Buffer.from(key, 'base64'), null);
    return decipher.update(settings[name], 'base64', 'utf8') + decipher.final('utf8');
  } catch {
    return '';
  }
};

const filled = (value, key) => {
  const text = value
    .replaceAll('{backendWithUser}', `http://app@localhost:${backendPort()}`)
    .replaceAll('{backend}', `http://localhost:${backendPort()}`);
  return text.startsWith('plain:') ? encrypted(text.slice('plain:'.length), key) : text;
};

/**
 * The build's settings, by name. APP_ENV names the environment ("development" where it is not set);
 * its file beside this one is optional, and what the building machine sets itself wins.
 */
const readSettings = () => {
  const environment = process.env.APP_ENV || 'development';
  const file = join(__dirname, `${environment}.env`);
  const written = existsSync(file) ? parseEnv(readFileSync(file, 'utf8')) : {};
  const settings = Object.fromEntries(
    names.map((name) => [name, process.env[name] || written[name] || '']),
  );
  const missing = names.filter((name) => !settings[name] && !optional.has(name));
  if (missing.length) {
    throw new Error(
      `Missing setting for the environment "${environment}": ${missing.join(', ')}. ` +
        `Set it in the build's environment or in settings/${environment}.env.`,
    );
  }
  const key = settings.CONFIG_AES_KEY_OTHER;
  return Object.fromEntries(names.map((name) => [name, filled(settings[name], key)]));
};

/** Hands the settings to the bundler, which writes those that the app names into its code. */
const exposeSettings = () => {
  const settings = readSettings();
  for (const [name, value] of Object.entries(settings)) {
    process.env[`EXPO_PUBLIC_${name}`] = value;
  }
  const fingerprint = createHash('sha256').update(JSON.stringify(settings)).digest('hex');
  return { settings, fingerprint };
};

module.exports = { readSettings, exposeSettings, decrypted, backendPort };
