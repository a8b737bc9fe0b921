import type * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

import { createQueue } from '../shared/createQueue';
import { deviceStorage } from '../storage/deviceStorage';

export type LocalNotification = {
  id: string;
  title: string;
  body: string;
  data: Record<string, unknown>;
  /** When it fires; a moment that has passed means now. */
  date?: Date;
  subtitle?: string;
  channelId?: string;
  /** Accent colour of the icon (Android). */
  color?: string;
  badge?: number;
  /** Milliseconds of pause and vibration in turn (Android). */
  vibration?: number[];
  sound?: boolean;
};

/** Android groups notifications in channels, whose sound and vibration people can change. */
type NotificationChannel = {
  id: string;
  name: string;
  description?: string;
  importance: 'low' | 'default' | 'high';
  vibration?: boolean;
  sound?: boolean;
};

export type TappedPush = LocalNotification & {
  /** Then it is `takeLaunchNotification` too. */
  startedApp: boolean;
};

type NotificationsModule = typeof Notifications;
type Listener = (notification: LocalNotification) => void;

// iOS lists a scheduled notification without its date, so the date travels with the data.
const FIRE_TIME = 'fireTime';

const isPush = (
  trigger: Notifications.NotificationTrigger,
): trigger is Notifications.PushNotificationTrigger =>
  Boolean(trigger && 'type' in trigger && trigger.type === 'push');

/** Android puts a push's fields into the data; iOS leaves them with the trigger, beside its own `aps`. */
const fieldsOf = ({ content, trigger }: Notifications.NotificationRequest) => ({
  ...(isPush(trigger) && trigger.payload),
  ...content.data,
});

const fromRequest = (request: Notifications.NotificationRequest) => {
  const { identifier, content } = request;
  const { [FIRE_TIME]: fireTime, ...data } = fieldsOf(request);
  return {
    id: identifier,
    title: content.title ?? '',
    body: content.body ?? '',
    data,
    ...(typeof fireTime === 'number' && { date: new Date(fireTime) }),
  } satisfies LocalNotification;
};

const tapKey = ({ notification }: Notifications.NotificationResponse) =>
  `${notification.request.identifier} ${notification.date}`;

const LAST_FOLLOWED = 'last_followed_notification';

const remember = (key: string) => deviceStorage.setItem(LAST_FOLLOWED, key).catch(() => {});

/** An app that comes back from the list of recent ones is launched by the same tap again. */
const isFollowed = async (key: string) =>
  (await deviceStorage.getItem(LAST_FOLLOWED).catch(() => null)) === key;

type Loaded = { api: NotificationsModule; launch: Notifications.NotificationResponse | null };
let loading: Promise<Loaded> | undefined;

// The start loads the package before the app listens: taps in between wait here.
const taps = createQueue<LocalNotification>();
const pushTaps = createQueue<TappedPush>();

const send = (
  { notification: { request } }: Notifications.NotificationResponse,
  launch = false,
) => {
  if (isPush(request.trigger)) pushTaps.send({ ...fromRequest(request), startedApp: launch });
  else if (!launch) taps.send(fromRequest(request));
};

const startListening = async (api: NotificationsModule): Promise<Loaded> => {
  api.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: true,
    }),
  });
  const launch = api.getLastNotificationResponse();
  // Otherwise an update that restarts the scripts would open the same notification again.
  if (launch) api.clearLastNotificationResponse();
  let latest = launch && tapKey(launch);
  api.addNotificationResponseReceivedListener((response) => {
    api.clearLastNotificationResponse();
    const key = tapKey(response);
    // Android tells of a tap again when it makes the activity anew, as for another language.
    if (key === latest) return;
    latest = key;
    void remember(key);
    send(response);
  });
  if (!launch || (await isFollowed(tapKey(launch)))) return { api, launch: null };
  await remember(tapKey(launch));
  send(launch, true);
  return { api, launch };
};

const load = () => (loading ??= import('expo-notifications').then(startListening));

const subscribe = (add: (loaded: Loaded) => { remove(): void }) => {
  let subscription: { remove(): void } | undefined;
  let stopped = false;
  void load().then((loaded) => {
    if (!stopped) subscription = add(loaded);
  });
  return () => {
    stopped = true;
    subscription?.remove();
  };
};

export const createChannel = async (channel: NotificationChannel) => {
  if (Platform.OS !== 'android') return;
  const { api } = await load();
  const importance = {
    low: api.AndroidImportance.LOW,
    default: api.AndroidImportance.DEFAULT,
    high: api.AndroidImportance.HIGH,
  }[channel.importance];
  await api.setNotificationChannelAsync(channel.id, {
    name: channel.name,
    description: channel.description ?? null,
    importance,
    enableVibrate: channel.vibration ?? true,
    sound: channel.sound === false ? null : 'default',
  });
};

export const listChannels = async (): Promise<string[]> => {
  if (Platform.OS !== 'android') return [];
  const { api } = await load();
  const channels = await api.getNotificationChannelsAsync();
  return channels.map(({ id }) => id);
};

const present = async (notification: LocalNotification, fireTime?: number) => {
  const { api } = await load();
  const { id, title, subtitle, body, data, channelId, color, badge, vibration, sound } =
    notification;
  await api.scheduleNotificationAsync({
    identifier: id,
    content: {
      title,
      subtitle,
      body,
      color,
      badge,
      vibrate: vibration,
      sound: sound ?? true,
      data: fireTime ? { ...data, [FIRE_TIME]: fireTime } : data,
    },
    trigger: fireTime
      ? { type: api.SchedulableTriggerInputTypes.DATE, date: fireTime, channelId }
      : channelId
        ? { channelId }
        : null,
  });
};

/** Replaces a scheduled notification of the same id. */
export const schedule = (notification: LocalNotification) => {
  const fireTime = notification.date?.getTime() ?? 0;
  return present(notification, fireTime > Date.now() ? fireTime : undefined);
};

export const listScheduled = async (): Promise<LocalNotification[]> => {
  const { api } = await load();
  return (await api.getAllScheduledNotificationsAsync()).map(fromRequest);
};

export const cancel = async (id: string) => {
  const { api } = await load();
  await api.cancelScheduledNotificationAsync(id);
};

export const cancelAll = async () => {
  const { api } = await load();
  await api.cancelAllScheduledNotificationsAsync();
};

/** Clears the app's notifications from the phone's tray. */
export const removeAllDelivered = async () => {
  const { api } = await load();
  await api.dismissAllNotificationsAsync();
};

export const getBadge = async () => {
  const { api } = await load();
  return api.getBadgeCountAsync();
};

export const setBadge = async (count: number) => {
  const { api } = await load();
  await api.setBadgeCountAsync(count);
};

/** Taps on the app's own notifications while it runs. One that started it is `takeLaunchNotification`. */
export const onTap = (listener: Listener) => subscribe(() => ({ remove: taps.listen(listener) }));

/** Taps on messages from the push service. */
export const onPushTap = (listener: (push: TappedPush) => void) =>
  subscribe(() => ({ remove: pushTaps.listen(listener) }));

/** Notifications that arrive while the app is in front. */
export const onArrival = (listener: Listener) =>
  subscribe(({ api }) =>
    api.addNotificationReceivedListener(({ request }) => listener(fromRequest(request))),
  );

/** The notification whose tap started the app, for the first who asks: it is followed once. */
export const takeLaunchNotification = async (): Promise<LocalNotification | null> => {
  const loaded = await load();
  const { launch } = loaded;
  loaded.launch = null;
  return launch && fromRequest(launch.notification.request);
};

let askedToken: string | undefined;

/** The address under which the push service reaches this phone. */
export const getPushToken = async (): Promise<string> => {
  const { api } = await load();
  const token = await api.getDevicePushTokenAsync();
  askedToken = String(token.data);
  return askedToken;
};

/** The push service may give the phone another address while the app runs. The listener must not ask for it. */
export const onNewPushToken = (listener: (token: string) => void) =>
  subscribe(({ api }) =>
    api.addPushTokenListener(({ data }) => {
      // The package tells also of what was only asked for.
      if (String(data) !== askedToken) listener(String(data));
    }),
  );
