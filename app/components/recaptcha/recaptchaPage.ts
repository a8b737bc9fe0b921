import { isRecord } from '@/core/records/readRecord';

const SERVICE_SCRIPT = 'https://www.google.com/recaptcha/api.js';

const asScript = (value: string) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** A page with the invisible widget, which starts by itself and reports each step to the app. */
export const recaptchaPage = (siteKey: string, scriptUrl: string, language: string) => {
  const options = new URLSearchParams({ onload: 'start', render: 'explicit', hl: language });
  const script = asScript(`${scriptUrl || SERVICE_SCRIPT}?${options.toString()}`);
  return `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body { height: 100%; margin: 0; background: transparent }</style>
<div id="widget"></div>
<script>
const tell = (step, token) => window.ReactNativeWebView.postMessage(JSON.stringify({ step, token }));
let isShown = false;
let closing;
// The widget has no event for a challenge that appears or is closed: its frame does, in the style.
const watchChallenge = () => {
  const challenge = [...document.querySelectorAll('iframe')].find(({ src }) => src.includes('/bframe'));
  const frame = challenge && challenge.parentElement;
  if (!frame) return;
  const isVisible = getComputedStyle(frame).visibility !== 'hidden';
  if (isVisible === isShown) return;
  isShown = isVisible;
  clearTimeout(closing);
  if (isVisible) tell('challenge');
  // A challenge that was passed closes too, a moment before its token comes.
  else closing = setTimeout(() => tell('close'), 1000);
};
function start() {
  const widget = grecaptcha.render('widget', {
    sitekey: ${asScript(siteKey)},
    size: 'invisible',
    callback: (token) => tell('verify', token),
    'expired-callback': () => tell('expire'),
    'error-callback': () => tell('error'),
  });
  tell('load');
  new MutationObserver(watchChallenge).observe(document.body, {
    attributes: true, attributeFilter: ['style'], childList: true, subtree: true,
  });
  // A frame that fades away is hidden only at the end of that.
  document.addEventListener('transitionend', watchChallenge);
  grecaptcha.execute(widget);
}
const script = document.createElement('script');
script.src = ${script};
script.onerror = () => tell('error');
document.head.append(script);
</script>`;
};

const steps = ['load', 'challenge', 'close', 'expire', 'error'] as const;

type RecaptchaStep =
  { step: (typeof steps)[number] } | { step: 'verify'; token: string } | undefined;

export const readStep = (message: string): RecaptchaStep => {
  try {
    const told: unknown = JSON.parse(message);
    if (!isRecord(told)) return undefined;
    if (told.step === 'verify') {
      const { token } = told;
      return typeof token === 'string' && token ? { step: 'verify', token } : { step: 'error' };
    }
    const step = steps.find((each) => each === told.step);
    return step && { step };
  } catch {
    return undefined;
  }
};
