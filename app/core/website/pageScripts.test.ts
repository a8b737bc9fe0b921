/** @jest-environment jsdom */
import { SKY_TRAIL_INJECTED_JAVASCRIPT, WEBVIEW_INJECTED_JAVASCRIPT } from './pageScripts';

const run = (script: string) => {
  window.eval(script);
  jest.advanceTimersByTime(1000);
};

it('hands a button to the app once, however often the script runs', () => {
  jest.useFakeTimers();
  const postMessage = jest.fn();
  Object.assign(window, { ReactNativeWebView: { postMessage } });
  document.body.innerHTML = `
    <a class="refer-link" href="/refer">Refer</a>
    <div id="photo-module"><b>Photos</b></div>
    <button class="other">Other</button>`;
  run(SKY_TRAIL_INJECTED_JAVASCRIPT);
  run(SKY_TRAIL_INJECTED_JAVASCRIPT);

  const click = (selector: string) =>
    document
      .querySelector(selector)
      ?.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }));
  // False: the page itself does not follow the link.
  expect(click('.refer-link')).toBe(false);
  expect(click('#photo-module b')).toBe(false);
  expect(click('.other')).toBe(true);
  expect(postMessage.mock.calls).toEqual([['referral_click'], ['photo_module']]);
  expect({ ...localStorage }).toEqual({ sky_trail_source: 'app_photo_module', platform: 'ios' });

  // A page that draws itself anew brings a new link.
  document.body.innerHTML = '<a class="refer-link" href="/refer">Refer</a>';
  run(SKY_TRAIL_INJECTED_JAVASCRIPT);
  click('.refer-link');
  expect(postMessage).toHaveBeenCalledTimes(3);
});

it('fits a page to the phone', () => {
  run(WEBVIEW_INJECTED_JAVASCRIPT);
  expect(document.head.querySelector('meta[name=viewport]')?.getAttribute('content')).toContain(
    'width=device-width',
  );
});
