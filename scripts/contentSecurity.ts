import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';

import { hasSdk } from '../settings/sdks';

type Settings = Readonly<Record<string, string>>;

const CAPTCHA = ['https://www.google.com/recaptcha/', 'https://www.gstatic.com/recaptcha/'];

/** The page's own script, by which it runs though no other text may. */
const pageScript = () => {
  const [, script = ''] =
    /<script>([^]+?)<\/script>/.exec(readFileSync('public/index.html', 'utf8')) ?? [];
  return `'sha256-${createHash('sha256').update(script).digest('base64')}'`;
};

/** What the chat's script loads in browsers; its pictures and answers come like those of any service. */
const chatSources = (settings: Settings) =>
  hasSdk(settings, 'messenger', 'web')
    ? {
        scripts: [
          'https://widget.intercom.io',
          'https://js.intercomcdn.com',
          'https://app.intercom.io',
        ],
        fonts: ['https://js.intercomcdn.com', 'https://fonts.intercomcdn.com'],
        // HTTPS does not count for these.
        sockets: ['wss://*.intercom.io', 'wss://*.intercom-messenger.com'],
      }
    : { scripts: [], fonts: [], sockets: [] };

/** Who speaks no HTTPS: this computer alone, where each journey has a back-end at a port of its own. */
const plainServices = (settings: Settings) =>
  new Set(
    Object.values(settings)
      .filter((value) => value.startsWith('http://'))
      .map((address) => `http://${new URL(address).hostname}:*`),
  );

const written = (policy: Readonly<Record<string, readonly string[]>>) =>
  Object.entries(policy)
    .map(([name, sources]) => [name, ...sources].join(' '))
    .join('; ');

/**
 * The Content-Security-Policy that a web host has to send with the app, and with the file in which the
 * captcha's page stands.
 */
export const contentSecurity = (settings: Settings) => {
  const plain = plainServices(settings);
  const chat = chatSources(settings);
  // Signed addresses and pages lie at hosts that only the back-end knows.
  const services = ['https:', ...plain];
  const { RECAPTCHA_SCRIPT_URL: ownCaptcha } = settings;
  const captcha = [...CAPTCHA, ...(ownCaptcha ? [new URL(ownCaptcha).origin] : []), ...plain];
  return {
    app: written({
      'default-src': ["'none'"],
      'script-src': ["'self'", pageScript(), "'wasm-unsafe-eval'", ...chat.scripts],
      'style-src': ["'unsafe-inline'"],
      'font-src': ["'self'", ...chat.fonts],
      'img-src': ["'self'", 'data:', 'blob:', ...services],
      'media-src': ["'self'", 'blob:', ...services],
      'connect-src': ["'self'", 'data:', 'blob:', ...services, ...chat.sockets],
      'frame-src': ["'self'", ...services],
      'base-uri': ["'self'"],
      'form-action': ["'none'"],
      'frame-ancestors': ["'none'"],
    }),
    frame: written({
      'default-src': ["'none'"],
      'script-src': ["'unsafe-inline'", ...captcha],
      'style-src': ["'unsafe-inline'"],
      'img-src': ['data:', ...captcha],
      'connect-src': captcha,
      'frame-src': [...captcha, 'https://recaptcha.google.com/recaptcha/'],
      'base-uri': ["'none'"],
      'form-action': ["'none'"],
      'frame-ancestors': ["'self'"],
    }),
  };
};
