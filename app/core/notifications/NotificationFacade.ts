import { Logger } from '@/core/logging/Logger';
import { showMessage } from '@/core/messages/showMessage';
import { translations } from '@/localization/translations';

import { markNotificationAsReadByID } from './inboxRequests';
import { LocalNotificationService } from './LocalNotificationService';

/** What comes with a tapped message from the care team. */
export type PushPayload = Readonly<{
  notification_id?: string;
  title?: string;
  message?: string;
  image?: string;
  url?: string;
  type?: string;
}>;

/** The dialog that shows a message with its picture. */
export type ImageAlert = {
  alert: (
    notificationId: string | undefined,
    title: string | undefined,
    message: string | undefined,
    image: string,
    url: string,
    openLink: () => void,
  ) => void;
};

export const NotificationFacade = {
  initSetUp: () =>
    LocalNotificationService.initNotificationService(({ title, body }) =>
      Logger.log('onNotif', title, body),
    ),

  clearBadge: LocalNotificationService.clearBadge,
  setDummyNotification: LocalNotificationService.localNotif,
  setScheduledNotification: LocalNotificationService.schedulePatientNotif,
  cancelScheduledNotification: LocalNotificationService.cancelScheduledNotification,
  cancelForOtherAligners: LocalNotificationService.cancelForOtherAligners,
  removeAllDeliveredNotifications: LocalNotificationService.removeAllDeliveredNotifications,

  /** A picture shows in the app's own dialog, a link alone opens, a text alone shows as an alert. */
  onNotificationTapHandler(
    payload: PushPayload,
    imageAlert: ImageAlert | null | undefined,
    openLink: (url: string) => void,
  ) {
    const { notification_id, title, message, image = '', url = '' } = payload;
    if (image) imageAlert?.alert(notification_id, title, message, image, url, () => openLink(url));
    else if (url) openLink(url);
    else NotificationFacade.onAutoTypeNotificationHandler(payload);
  },

  onAutoTypeNotificationHandler({ notification_id, title, message }: PushPayload) {
    const markRead = async () => {
      if (notification_id) await markNotificationAsReadByID(notification_id);
    };
    showMessage({
      title,
      description: message,
      toolbar: [{ text: translations.ok, onPress: () => void markRead() }],
    });
  },
};
