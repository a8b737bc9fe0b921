import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

import { sdkKeys } from '../sdkKeys';

/** A made-up live environment, with everything that the app needs and, of all else, the outside services. */
export const releaseSettings = (): Record<string, string> => {
  const [needed = ''] = readFileSync('settings/development.env', 'utf8').split(
    '# All that follows may be empty.',
  );
  const live = Object.entries(parseEnv(needed)).map(([name, value = '']) => [
    name,
    value.startsWith('plain:')
      ? 'plain:build-check'
      : `https://${name.toLowerCase()}.dorvik.example`,
  ]);
  return {
    ...Object.fromEntries(live),
    APP_ENV: 'build-check',
    ENVIRONMENT: 'production',
    CONFIG_AES_KEY_OTHER: '',
    CONFIG_AES_KEY_PRODUCTION: Buffer.from('build-check-key1').toString('base64'),
    ENABLE_LOG: 'false',
    IS_DEBUG: 'false',
    ENABLE_RECAPTCHA: 'true',
    ...sdkKeys,
    PAYMENT_PAGE_URL: 'https://payments.dorvik.example/card',
  };
};
