internal import Expo
import UIKit
import react_native_line

/// Hands LINE the address on which its sign-in returns. Any other would end a sign-in that is under way.
class LineSignIn: ExpoAppDelegateSubscriber {
  func application(
    _ app: UIApplication,
    open url: URL,
    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
    guard url.scheme?.hasPrefix("line3rdp.") == true else { return false }
    return LineLogin.application(app, open: url, options: options)
  }
}
