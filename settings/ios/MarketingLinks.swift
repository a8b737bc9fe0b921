internal import Expo
import UIKit
import react_native_appsflyer

/// Tells the attribution's SDK of the links that open the app. It keeps the latest until the scripts start it.
class MarketingLinks: ExpoAppDelegateSubscriber {
  func application(
    _ app: UIApplication,
    open url: URL,
    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
    // Other addresses of the app's answer a sign-in elsewhere, and hold its code.
    guard url.scheme == "dorvik" else { return false }
    AppsFlyerAttribution.shared().handleOpen(url, options: options)
    return false
  }

  func application(
    _ application: UIApplication,
    continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([UIUserActivityRestoring]?) -> Void
  ) -> Bool {
    AppsFlyerAttribution.shared().continue(userActivity, restorationHandler: nil)
    return false
  }
}
