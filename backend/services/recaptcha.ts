import { issueRecaptchaToken, tokenLifetime } from '../recaptchaTokens';
import { fieldsOf, onReset, refuse } from '../service';
import type { Service } from '../service';
import { encryptedAppSetting } from './outside/appSettings';

/** The service decides by itself whether it asks something; here a developer's switch does. */
let asksQuestion = false;
onReset(() => (asksQuestion = false));

/**
 * What a page loads to have the widget: `grecaptcha`, with a frame that does the checking and one
 * that shows a question when there is one.
 */
const widgetScript = (base: string) => `(() => {
  const base = ${JSON.stringify(base)};
  const asked = new URL(document.currentScript.src).searchParams;
  const widgets = [];

  const addFrame = (page, siteKey, parent) => {
    const frame = document.createElement('iframe');
    frame.title = 'reCAPTCHA';
    frame.src = base + '/api2/' + page + '?' + new URLSearchParams({ k: siteKey, host: location.hostname });
    parent.append(frame);
    return frame;
  };

  const render = (container, options) => {
    const element = typeof container === 'string' ? document.getElementById(container) : container;
    const anchor = addFrame('anchor', options.sitekey, element);
    anchor.style.display = 'none';
    const layer = document.createElement('div');
    layer.style.cssText = 'position:fixed;inset:0;visibility:hidden';
    document.body.append(layer);
    const question = addFrame('bframe', options.sitekey, layer);
    question.style.cssText = 'width:100%;height:100%;border:0';

    const widget = { anchor, token: '', isReady: false, isWaiting: false, expiry: 0 };
    // It fades, and is still visible while it does.
    const show = (isShown) => {
      layer.style.transition = 'opacity .3s, visibility 0s ' + (isShown ? '0s' : '.3s');
      layer.style.opacity = isShown ? 1 : 0;
      layer.style.visibility = isShown ? 'visible' : 'hidden';
    };
    window.addEventListener('message', ({ source, data }) => {
      if (source !== anchor.contentWindow && source !== question.contentWindow) return;
      if (data.ready && source === anchor.contentWindow) {
        widget.isReady = true;
        if (widget.isWaiting) execute(widgets.indexOf(widget));
      }
      if (data.question) show(true);
      if (data.closed) show(false);
      if (data.error) options['error-callback']?.();
      if (!data.token) return;
      widget.token = data.token;
      clearTimeout(widget.expiry);
      widget.expiry = setTimeout(() => {
        widget.token = '';
        options['expired-callback']?.();
      }, ${tokenLifetime});
      options.callback?.(data.token);
      show(false);
    });
    return widgets.push(widget) - 1;
  };

  const execute = (id = 0) => {
    const widget = widgets[id];
    widget.isWaiting = !widget.isReady;
    if (widget.isReady) widget.anchor.contentWindow.postMessage('execute', '*');
  };
  const reset = (id = 0) => {
    clearTimeout(widgets[id].expiry);
    widgets[id].token = '';
  };

  window.grecaptcha = {
    render, execute, reset,
    getResponse: (id = 0) => widgets[id].token,
    ready: (callback) => callback(),
  };
  window[asked.get('onload')]?.();
})();`;

const page = (content: string) => ({
  headers: { 'content-type': 'text/html; charset=utf-8' },
  body: `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width">
<style>
  body { display: grid; height: 100vh; margin: 0; place-items: center; font: 16px/1.4 system-ui, sans-serif; background: rgba(0, 0, 0, .3) }
  main { width: 280px; padding: 20px; border-radius: 4px; background: #FFF; box-shadow: 0 2px 12px rgba(0, 0, 0, .3) }
  button { min-width: 72px; min-height: 44px; font: inherit }
</style>${content}</html>`,
});

const verifyScript = `
const verify = async (answer) => {
  const tell = (message) => parent.postMessage(message, '*');
  try {
    const body = new URLSearchParams(location.search);
    body.set('answer', answer);
    const response = await fetch('userverify', { method: 'POST', body });
    if (!response.ok) throw new Error(response.status);
    tell(await response.json());
  } catch {
    tell({ error: true });
  }
};`;

/** A key counts only on the sites that it was made for. */
const checkSiteKey = (given: URLSearchParams) => {
  if (given.get('k') !== encryptedAppSetting('RECAPTCHA_SITE_KEY')) refuse(400, 'Invalid site key');
  if (given.get('host') !== 'localhost') refuse(400, 'Invalid domain for site key');
};

/** Stands in for the reCAPTCHA service. */
export const service: Service = {
  routes: {
    'GET /recaptcha/api.js': ({ address }) => ({
      headers: { 'content-type': 'text/javascript; charset=utf-8' },
      body: widgetScript(`${address}/recaptcha`),
    }),
    'GET /recaptcha/api2/anchor': ({ query }) => {
      checkSiteKey(query);
      return page(`<script>${verifyScript}
addEventListener('message', ({ source, data }) => source === parent && data === 'execute' && verify(''));
parent.postMessage({ ready: true }, '*');</script>`);
    },
    'GET /recaptcha/api2/bframe': ({ query }) => {
      checkSiteKey(query);
      return page(`<main><p>How much is 3 + 4?</p>
<button onclick="verify('7')">7</button> <button onclick="verify('8')">8</button>
<button onclick="parent.postMessage({ closed: true }, '*')">Close</button></main>
<script>${verifyScript}</script>`);
    },
    'POST /recaptcha/api2/userverify': ({ rawBody }) => {
      const given = new URLSearchParams(rawBody.toString());
      checkSiteKey(given);
      const isAnswered = !asksQuestion || given.get('answer') === '7';
      return { body: isAnswered ? { token: issueRecaptchaToken() } : { question: true } };
    },
    /** { asks: true }: from now on a question has to be answered. */
    'POST /dev/recaptcha': ({ body }) => {
      asksQuestion = fieldsOf(body).asks === true;
      return { body: { asks: asksQuestion } };
    },
  },
};
