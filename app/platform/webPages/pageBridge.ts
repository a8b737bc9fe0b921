/**
 * Runs in a page that the browser shows inside the app, and gives it what it has on a phone: it
 * can send texts to the app, runs the app's scripts and tells where it is. A page of another site
 * must hold it itself, since no browser lets a page reach into another.
 */
export const PAGE_BRIDGE = `
if (window.parent !== window && !window.ReactNativeWebView) {
  window.ReactNativeWebView = {
    postMessage: (text) => window.parent.postMessage(String(text), '*'),
  };
  window.addEventListener('message', ({ source, data }) => {
    if (source === window.parent && data && data.runScript) (0, eval)(data.runScript);
  });
  const tell = (isLoaded) =>
    window.parent.postMessage({ navigatedTo: window.location.href, isLoaded }, '*');
  tell(false);
  window.addEventListener('pageshow', () => tell(true));
}`;
