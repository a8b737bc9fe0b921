package dorvik.reminders;

import android.content.Context;
import android.content.Intent;
import expo.modules.notifications.notifications.model.Notification;
import expo.modules.notifications.notifications.model.NotificationRequest;
import expo.modules.notifications.notifications.triggers.DateTrigger;
import expo.modules.notifications.service.NotificationsService;
import expo.modules.notifications.service.interfaces.SchedulingDelegate;
import java.util.HashMap;
import java.util.Map;

/**
 * Sets the reminders again when the phone has been switched on. By itself the package forgets those whose
 * time came meanwhile; here they are shown, of each kind the last.
 */
public class MissedReminders extends NotificationsService {
  @Override
  public void onSetupScheduledNotifications(Context context, Intent intent) {
    SchedulingDelegate schedule = getSchedulingDelegate(context);
    Map<String, NotificationRequest> missed = new HashMap<>();
    for (NotificationRequest request : schedule.getAllScheduledNotifications()) {
      if (isMissed(request)) missed.merge(kindOf(request), request, MissedReminders::later);
    }
    // An app in front is asked how to show what arrives. Since Android 15 one that was stopped is also told of a start
    // of the phone as it is opened, before it can answer.
    for (NotificationRequest request : missed.values()) {
      Companion.present(context, new Notification(request), null, null);
    }
    super.onSetupScheduledNotifications(context, intent);
  }

  private static boolean isMissed(NotificationRequest request) {
    return request.getTrigger() instanceof DateTrigger date && date.nextTriggerDate() == null;
  }

  private static String kindOf(NotificationRequest request) {
    return request.getContent().getBody() == null
        ? ""
        : request.getContent().getBody().optString("type");
  }

  private static NotificationRequest later(NotificationRequest one, NotificationRequest other) {
    return timeOf(one) > timeOf(other) ? one : other;
  }

  private static long timeOf(NotificationRequest request) {
    return ((DateTrigger) request.getTrigger()).getTimestamp();
  }
}
