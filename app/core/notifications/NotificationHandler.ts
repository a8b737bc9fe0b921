import { AppConfig } from '@/core/config/AppConfig';
import { buildSetting } from '@/core/config/buildSettings';
import { Logger } from '@/core/logging/Logger';
import { getPushToken, onArrival, onTap } from '@/platform/notifications/localNotifications';
import type { LocalNotification } from '@/platform/notifications/localNotifications';
import { checkPermission, requestPermission } from '@/platform/device/permissions';

import { redirectToScreen, redirectToType } from './redirects';
import { sourceTags } from './sourceTags';
import { surveyIdOf } from './surveyIdOf';

export type NotificationCallback = (notification: LocalNotification) => void;

let tellNotification: NotificationCallback | undefined;

const isOurs = ({ data }: LocalNotification) =>
  data.source === sourceTags.android || data.source === sourceTags.ios;

/** A tapped reminder opens what it names; on iOS it only brings the app forward. */
const onNotificationTap = (notification: LocalNotification) => {
  const { screen, type, context, content } = notification.data;
  if (!AppConfig.IS_IOS && isOurs(notification)) {
    if (screen) redirectToScreen(screen, notification);
    else if (type || context || content) redirectToType(type, notification, surveyIdOf(context));
  }
  tellNotification?.(notification);
};

const registerDevice = async () => {
  try {
    // On iOS the app asks at a moment of its own. Android takes the app from the front also to ask nothing.
    if (AppConfig.IS_ANDROID && (await checkPermission('notification')) !== 'granted')
      await requestPermission('notification');
    // Android has no pushes without their project, and a build may go without it.
    if (AppConfig.IS_ANDROID && !buildSetting('GOOGLE_SERVICES_FILE')) return;
    await getPushToken();
    Logger.log('onRegister');
  } catch (error) {
    Logger.error(error, 'Error on registering device for remote notifications');
  }
};

let isListening = false;
let registration: Promise<void> | undefined;

export const NotificationHandler = {
  /** Listens from the first call to the end of the process; later calls change the callback. */
  attachNotification(callback: NotificationCallback) {
    tellNotification = callback;
    if (isListening) return;
    isListening = true;
    onTap(onNotificationTap);
    // One that only arrives must not take anybody out of the screen they are on.
    onArrival((notification) => tellNotification?.(notification));
  },

  /** Once for each start. Android shows its question only where there is a channel. */
  register: (): Promise<void> => (registration ??= registerDevice()),
};
