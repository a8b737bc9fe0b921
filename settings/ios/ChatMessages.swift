internal import Expo
internal import ExpoNotifications
import Intercom
import UserNotifications
import intercom_react_native

/// Hears of tapped notifications for the chat.
class ChatMessages: ExpoAppDelegateSubscriber {
  func subscriberDidRegister() {
    NotificationCenterManager.shared.addDelegate(ChatTaps())
  }
}

/// Opens the chat at the message that was tapped. Where the tap started the app, the chat is not ready yet: then the
/// scripts open it.
class ChatTaps: NotificationDelegate {
  func didReceive(_ response: UNNotificationResponse, completionHandler: @escaping () -> Void) -> Bool {
    let message = response.notification.request.content.userInfo
    if IntercomModule.isIntercomPushNotification(message), Intercom.isUserLoggedIn() {
      IntercomModule.handleIntercomPushNotification(message)
    }
    return false
  }
}
