// Read by app.config.ts, metro.config.js and the scripts: plain JavaScript, so that each of them can.
const { createHash } = require('node:crypto');
const { readFileSync, existsSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

const { decrypt, encrypt } = require('./ciphertexts');
const { problemsOf } = require('./problems');
const { sdksForApp } = require('./sdks');

const fileOf = (environment) => join(__dirname, `${environment}.env`);

/** What development is built with, which also says what there is to set. */
const [needed, optional] = readFileSync(fileOf('development'), 'utf8')
  .split('# All that follows may be empty.')
  .map(parseEnv);
const names = Object.keys({ ...needed, ...optional });

const backendPort = () => Number(process.env.BACKEND_PORT || 4000);

/** The plain text of a setting that holds a key; empty where there is none. */
const decrypted = (settings, name) => settings[name] && decrypt(settings[name], settings);

const filled = (value, settings) => {
  const text = value
    .replaceAll('{backendWithUser}', `http://app@localhost:${backendPort()}`)
    .replaceAll('{backend}', `http://localhost:${backendPort()}`);
  return text.startsWith('plain:') ? encrypt(text.slice('plain:'.length), settings) : text;
};

/** Android Studio and Xcode know no APP_ENV: the project that they build says what it was written for. */
const environmentOfPhoneProject = () => {
  const platform = ['android', 'ios'].find((name) => process.argv.includes(name));
  const file = platform && join(__dirname, '..', platform, 'environment');
  return file && existsSync(file) ? readFileSync(file, 'utf8').trim() : '';
};

const namedEnvironment = () => process.env.APP_ENV || environmentOfPhoneProject();

/**
 * The build's settings, by name. APP_ENV names the environment ("development" where it is not set);
 * its file beside this one is optional, and what the building machine sets itself wins.
 */
const readSettings = () => {
  const environment = namedEnvironment() || 'development';
  const file = fileOf(environment);
  const written = existsSync(file) ? parseEnv(readFileSync(file, 'utf8')) : {};
  const valueOf = (name) => {
    const value = process.env[name] || written[name] || '';
    return value === 'plain:' ? '' : value;
  };
  const settings = Object.fromEntries(names.map((name) => [name, valueOf(name)]));
  const problems = problemsOf(settings, environment, { needed, optional });
  if (problems.length > 0) {
    throw new Error(
      [
        `The app can't be built for "${environment}". In settings/${environment}.env` +
          `${existsSync(file) ? '' : ', which does not exist,'} or the build's environment:`,
        ...problems,
      ].join('\n  '),
    );
  }
  return Object.fromEntries(names.map((name) => [name, filled(settings[name], settings)]));
};

/** Hands the settings to the bundler, which writes those that the app names into its code. */
const exposeSettings = () => {
  if (process.env.NODE_ENV === 'production' && !namedEnvironment())
    throw new Error(
      'A release is built for an environment: set APP_ENV to its name. (With "development" the app ' +
        "looks for its back-end on this computer, and opens its developers' pages for everybody.)",
    );
  const settings = readSettings();
  for (const [name, value] of Object.entries(settings)) {
    // Of a file the app learns that there is one, and not where it lies on this computer.
    process.env[`EXPO_PUBLIC_${name}`] = name.endsWith('_FILE') && value ? 'true' : value;
  }
  process.env.EXPO_PUBLIC_SDKS = JSON.stringify(sdksForApp(settings));
  const fingerprint = createHash('sha256').update(JSON.stringify(settings)).digest('hex');
  return { settings, fingerprint };
};

module.exports = { readSettings, exposeSettings, decrypted, backendPort };
