internal import Expo
internal import ExpoNotifications
import MoEngageSDK
import ReactNativeMoEngage
import UIKit
import UserNotifications
// Its pushes are part of MoEngageSDK, or a module of their own.
#if canImport(MoEngageMessaging)
import MoEngageMessaging
#endif

/// Starts the campaigns' SDK with the app, and hands it the phone's push token.
class Campaigns: ExpoAppDelegateSubscriber {
  func subscriberDidRegister() {
    MoEngageInitializer.sharedInstance()
      .initializeDefaultInstance(withAdditionalReactConfig: MoEngageReactSDKDefaultInitializationConfig())
    NotificationCenterManager.shared.addDelegate(CampaignTaps())
  }

  func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    MoEngageSDKMessaging.sharedInstance.setPushToken(deviceToken)
  }
}

/// Tells the SDK of each tapped notification, as the app is told.
class CampaignTaps: NotificationDelegate {
  func didReceive(_ response: UNNotificationResponse, completionHandler: @escaping () -> Void) -> Bool {
    MoEngageSDKMessaging.sharedInstance.userNotificationCenter(.current(), didReceive: response)
    return false
  }
}
