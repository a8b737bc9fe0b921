const { CodeGenerator, withAppDelegate, withInfoPlist } = require('expo/config-plugins');
const withAppsFlyer = require('react-native-appsflyer/app.plugin');

const { hasSdk } = require('../sdks');

const forLine = `\
    // The address on which a sign-in returns is nobody else's business.
    if LoginManager.shared.application(app, open: url, options: options) {
      return true
    }
`;

const methods = ({ appsFlyer, line }) => `
  public override func application(
    _ app: UIApplication,
    open url: URL,
    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
${line ? forLine : ''}\
${appsFlyer ? '    AppsFlyerAttribution.shared().handleOpen(url, options: options)\n' : ''}\
    return super.application(app, open: url, options: options)
  }

  public override func application(
    _ application: UIApplication,
    continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([UIUserActivityRestoring]?) -> Void
  ) -> Bool {
${appsFlyer ? '    AppsFlyerAttribution.shared().continue(userActivity, restorationHandler: nil)\n' : ''}\
    return super.application(application, continue: userActivity, restorationHandler: restorationHandler)
  }`;

/** The scheme on which LINE returns is none of the app's own, whose first one it writes into links. */
const withLineReturns = (app) =>
  withInfoPlist(app, (step) => {
    const returns = { CFBundleURLSchemes: ['line3rdp.$(PRODUCT_BUNDLE_IDENTIFIER)'] };
    step.modResults.CFBundleURLTypes = [...(step.modResults.CFBundleURLTypes ?? []), returns];
    return step;
  });

/**
 * Hands the addresses that open the app to LINE and AppsFlyer. Their own plugins look for methods that the
 * app's delegate no longer has.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withOpenedLinks = (app, settings) => {
  const appsFlyer = hasSdk(settings, 'attribution', 'ios');
  const line = hasSdk(settings, 'line', 'ios');
  if (!appsFlyer && !line) return app;
  const withReturns = line ? withLineReturns(app) : app;
  return withAppDelegate(appsFlyer ? withAppsFlyer(withReturns) : withReturns, (step) => {
    const insert = (tag, newSrc, anchor, offset) => {
      const src = step.modResults.contents;
      const merged = CodeGenerator.mergeContents({
        ...{ src, newSrc, tag, anchor, offset },
        comment: '//',
      });
      step.modResults.contents = merged.contents;
    };
    if (line) insert('line-sdk', 'import LineSDK', /^import React$/m, 0);
    const added = methods({ appsFlyer, line });
    insert('opened-links', added, /super\.application\(application, didFinishLaunching/, 2);
    return step;
  });
};

module.exports = { withOpenedLinks };
