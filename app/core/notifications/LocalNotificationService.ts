import { Colors } from '@/core/constants/Colors';
import { AppConfig } from '@/core/config/AppConfig';
import { Logger } from '@/core/logging/Logger';
import { currentSession } from '@/core/requests/session/session';
import { takingTurns } from '@/core/requests/takingTurns';
import * as phone from '@/platform/notifications/localNotifications';
import type { LocalNotification } from '@/platform/notifications/localNotifications';

import { NotificationHandler } from './NotificationHandler';
import type { NotificationCallback } from './NotificationHandler';
import { sourceTags } from './sourceTags';

const channelId = 'my_default_channel';

type ScheduleRequest = {
  date: Date;
  title: string;
  message: string;
  /** Comes back with a tap; `type` says which reminders can be cancelled together. */
  userInfo: Readonly<Record<string, unknown>> & {
    type: string;
    /** Of the one that it is about, with which it goes. */
    aligner?: string;
  };
};

const largestId = 2 ** 31 - 1;
let latestId = 0;

/**
 * A phone replaces a pending notification by a new one of the same id, and Android takes ids of 32
 * bits. Reminders outlive the app's process, so the ids go on from the clock.
 */
const nextId = () => {
  const fromClock = Math.floor(Date.now() / 10) % largestId;
  latestId = Math.max(latestId + 1, fromClock) % largestId;
  return String(latestId);
};

/** What is cancelled must not be renewed meanwhile. */
const inTurn = takingTurns();

const cancelThose = (areMeant: (notification: LocalNotification) => boolean) =>
  inTurn(async () => {
    const scheduled = await phone.listScheduled();
    await Promise.all(scheduled.filter(areMeant).map(({ id }) => phone.cancel(id)));
  });

const sourceTag = AppConfig.IS_IOS ? sourceTags.ios : sourceTags.android;

const lookOnAndroid = {
  channelId,
  color: Colors.DEEP_SKY_BLUE,
  badge: 10,
  vibration: [0, 300],
  sound: false,
};

/**
 * Android forgets the alarms of an app that is stopped by force, as many phones do when it is swiped away. The reminders
 * are still listed. Of those that were missed, the last of each kind shows now.
 */
const renewReminders = () =>
  inTurn(async () => {
    const session = currentSession();
    const reminders = (await phone.listScheduled()).sort(
      (one, next) => Number(one.date) - Number(next.date),
    );
    const missed = reminders.filter(({ date }) => Number(date) <= Date.now());
    const lastMissed = new Map(missed.map((reminder) => [reminder.data.type, reminder]));
    for (const reminder of reminders) {
      // A sign-out has taken them off the phone.
      if (session !== currentSession()) return;
      const isMissed = missed.includes(reminder);
      if (!isMissed || lastMissed.get(reminder.data.type) === reminder)
        await phone.schedule({ ...reminder, ...lookOnAndroid });
      if (isMissed) await phone.cancel(reminder.id);
    }
  });

const notificationOf = ({
  date,
  title,
  message,
  userInfo,
}: ScheduleRequest): LocalNotification => ({
  id: nextId(),
  title,
  body: message,
  date,
  data: { ...userInfo, source: sourceTag },
  ...(!AppConfig.IS_IOS && lookOnAndroid),
});

const createDefaultChannels = async () => {
  await phone.createChannel({
    id: channelId,
    name: 'Default channel',
    description: 'A default channel',
    importance: 'high',
    vibration: true,
    sound: true,
  });
  Logger.log('Notification channel is ready', channelId);
};

/** Android shows the sample at once, iOS only while the app is in the background. */
const getCorrectDate = () => new Date(Date.now() + (AppConfig.IS_IOS ? 5000 : 0));

/** Ends when the work has, and never fails: callers need not wait for it. */
const report = async (work: Promise<unknown>) => {
  await work.catch((error) => Logger.error(error, 'Error on local notifications'));
};

export const LocalNotificationService = {
  /** May run again at any time. */
  initNotificationService(onNotification: NotificationCallback) {
    NotificationHandler.attachNotification(onNotification);
    report(createDefaultChannels().then(NotificationHandler.register));
    if (AppConfig.IS_ANDROID) report(renewReminders());
    LocalNotificationService.clearBadge();
    report(phone.listChannels().then((channels) => Logger.log('Notification channels', channels)));
  },

  /** Takes the number off the app's icon. */
  clearBadge: () =>
    report(phone.getBadge().then((count) => (count > 0 ? phone.setBadge(0) : undefined))),

  schedulePatientNotif(request: ScheduleRequest) {
    Logger.log('Scheduling a notification', request);
    return report(phone.schedule(notificationOf(request)));
  },

  localNotif: () =>
    report(
      phone.schedule({
        ...notificationOf({
          date: getCorrectDate(),
          title: 'Local Notification',
          message: 'My Notification Message',
          userInfo: {
            type: 'LUMSTAGE_ALIGNER_SWITCH_LAST_DAY_PATIENT',
            time: 'time',
            reminderTime: 'time',
            title: 'title',
          },
        }),
        subtitle: 'My Notification Subtitle',
      }),
    ),

  /** Without a type, all of them. */
  cancelScheduledNotification: (type = '') =>
    report(type === '' ? phone.cancelAll() : cancelThose(({ data }) => data.type === type)),

  /** Whichever way she came to this aligner, nothing reminds her of an earlier one. */
  cancelForOtherAligners: (worn: string) =>
    report(cancelThose(({ data }) => data.aligner !== undefined && data.aligner !== worn)),

  removeAllDeliveredNotifications: () => report(phone.removeAllDelivered()),
};
