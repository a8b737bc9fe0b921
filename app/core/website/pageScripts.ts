// Both run inside pages of the website, in whatever browser the phone has.

/** Fits a page to the phone's width; it cannot be zoomed then. */
export const WEBVIEW_INJECTED_JAVASCRIPT = `(function () {
  var meta = document.createElement('meta');
  meta.setAttribute('name', 'viewport');
  meta.setAttribute(
    'content',
    'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no'
  );
  document.getElementsByTagName('head')[0].appendChild(meta);
})();`;

/**
 * Tells the treatment pages that the app shows them, and hands two of their buttons to the app. It
 * runs again at every step within a page, so each handler is marked where it was added.
 */
export const SKY_TRAIL_INJECTED_JAVASCRIPT = `setTimeout(function () {
  localStorage.setItem('sky_trail_source', 'app_photo_module');
  localStorage.setItem('platform', 'ios');

  function tellApp(message) {
    if (window.ReactNativeWebView && window.ReactNativeWebView.postMessage)
      window.ReactNativeWebView.postMessage(message);
  }

  var referLink = document.querySelector('.refer-link');
  if (referLink && !referLink.opensInApp) {
    referLink.opensInApp = true;
    referLink.addEventListener('click', function (event) {
      event.preventDefault();
      tellApp('referral_click');
    });
  }

  if (window.photoModuleOpensInApp) return;
  window.photoModuleOpensInApp = true;
  document.addEventListener(
    'click',
    function (event) {
      if (!event.target.closest('#photo-module, .photo-module-button')) return;
      event.preventDefault();
      tellApp('photo_module');
    },
    { passive: false }
  );
}, 1000);`;
