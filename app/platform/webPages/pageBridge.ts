/**
 * Runs in a page that the browser shows inside the app, and gives it what it has on a phone: it
 * can send texts to the app, runs the app's scripts and tells where it is. A page of another site
 * must hold it itself, since no browser lets a page reach into another. Any site may frame such a page:
 * it heeds and tells only the app at this address, "https://" and all, without a path.
 */
export const pageBridge = (appAddress: string) => `
if (window.parent !== window && !window.ReactNativeWebView) {
  const app = ${JSON.stringify(appAddress)};
  window.ReactNativeWebView = {
    postMessage: (text) => window.parent.postMessage(String(text), app),
  };
  window.addEventListener('message', ({ source, origin, data }) => {
    if (source !== window.parent || origin !== app) return;
    if (data && data.runScript) (0, eval)(data.runScript);
  });
  const tell = (isLoaded) =>
    window.parent.postMessage({ navigatedTo: window.location.href, isLoaded }, app);
  tell(false);
  window.addEventListener('pageshow', () => tell(true));
}`;
