package dorvik.pushes;

import com.google.firebase.messaging.RemoteMessage;
import expo.modules.notifications.service.ExpoFirebaseMessagingService;

/**
 * Android hands all that the push service sends to one receiver. Here the messages of a provider go to its SDK,
 * which shows them and follows taps on them, and all others to the notifications' package. What stands between
 * "with" and "end" is left out where the app is built without that SDK.
 */
public class PushMessages extends ExpoFirebaseMessagingService {
  // with messenger
  @Override
  public void onNewToken(String token) {
    com.intercom.reactnative.IntercomModule.sendTokenToIntercom(getApplication(), token);
    super.onNewToken(token);
  }

  // end
  @Override
  public void onMessageReceived(RemoteMessage message) {
    // with messenger
    if (com.intercom.reactnative.IntercomModule.isIntercomPush(message)) {
      com.intercom.reactnative.IntercomModule.handleRemotePushMessage(getApplication(), message);
      return;
    }
    // end
    // with crm
    if (com.moengage.pushbase.MoEPushHelper.getInstance().isFromMoEngagePlatform(message.getData())) {
      com.moengage.firebase.MoEFireBaseHelper.getInstance()
          .passPushPayload(getApplicationContext(), message.getData());
      return;
    }
    // end
    super.onMessageReceived(message);
  }
}
