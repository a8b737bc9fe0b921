internal import ExpoModulesCore
internal import ExpoNotifications
import MoEngageSDK
import UIKit
import UserNotifications

/// Starts the campaigns' SDK with the app, and hands it the phone's push token.
class Campaigns: ExpoAppDelegateSubscriber {
  static func start() {
    MoEngage.sharedInstance.initializeDefaultInstance()
    NotificationCenterManager.shared.addDelegate(CampaignTaps())
    ExpoAppDelegateSubscriberRepository.registerSubscriber(Campaigns())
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
