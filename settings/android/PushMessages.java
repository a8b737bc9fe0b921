package dorvik.pushes;

import android.util.Log;
import com.google.firebase.messaging.RemoteMessage;
import expo.modules.notifications.service.ExpoFirebaseMessagingService;

/**
 * Android hands all that the push service sends to one receiver. Here the messages of a provider go to its SDK,
 * which shows them and follows taps on them, and all others to the notifications' package. What stands between
 * "with" and "end" is left out where the app is built without that SDK.
 */
public class PushMessages extends ExpoFirebaseMessagingService {
  @Override
  public void onNewToken(String token) {
    super.onNewToken(token);
    try {
      // with messenger
      com.intercom.reactnative.IntercomModule.sendTokenToIntercom(getApplication(), token);
      // end
      // with crm
      com.moengage.firebase.MoEFireBaseHelper.getInstance().passPushToken(getApplicationContext(), token);
      // end
    } catch (Exception error) {
      Log.e("PushMessages", "An SDK did not take the new token", error);
    }
  }

  @Override
  public void onMessageReceived(RemoteMessage message) {
    if (!isTaken(message)) super.onMessageReceived(message);
  }

  private boolean isTaken(RemoteMessage message) {
    try {
      // with messenger
      if (com.intercom.reactnative.IntercomModule.isIntercomPush(message)) {
        com.intercom.reactnative.IntercomModule.handleRemotePushMessage(getApplication(), message);
        return true;
      }
      // end
      // with crm
      if (com.moengage.pushbase.MoEPushHelper.getInstance().isFromMoEngagePlatform(message.getData())) {
        com.moengage.firebase.MoEFireBaseHelper.getInstance()
            .passPushPayload(getApplicationContext(), message.getData());
        return true;
      }
      // end
    } catch (Exception error) {
      Log.e("PushMessages", "An SDK did not take a message", error);
    }
    return false;
  }
}
