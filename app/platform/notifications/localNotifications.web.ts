import * as browser from './browserNotifications.web';
import { getUniqueDeviceId } from '../device/deviceFacts';
import type * as Phone from './localNotifications';

const channels = new Set<string>();

export const createChannel: typeof Phone.createChannel = async ({ id }) => {
  channels.add(id);
};
export const listChannels: typeof Phone.listChannels = async () => [...channels];

export const schedule: typeof Phone.schedule = async (notification) =>
  browser.schedule(notification);
export const listScheduled: typeof Phone.listScheduled = async () => browser.listScheduled();
export const cancel: typeof Phone.cancel = async (id) => browser.cancel(id);
export const cancelAll: typeof Phone.cancelAll = async () => browser.cancelAll();
export const removeAllDelivered: typeof Phone.removeAllDelivered = async () =>
  browser.removeAllDelivered();

export const getBadge: typeof Phone.getBadge = async () => browser.getBadge();
export const setBadge: typeof Phone.setBadge = browser.setBadge;

export const onTap: typeof Phone.onTap = browser.onTap;
/** No push service reaches a browser. */
export const onPushTap: typeof Phone.onPushTap = () => () => {};
export const onArrival: typeof Phone.onArrival = browser.onArrival;

/** A notification of the browser goes with its page, so none can open the app. */
export const takeLaunchNotification: typeof Phone.takeLaunchNotification = async () => null;

/** There is no push service here; the token tells one browser from another. */
export const getPushToken: typeof Phone.getPushToken = async () =>
  `browser-${await getUniqueDeviceId()}`;
export const onNewPushToken: typeof Phone.onNewPushToken = () => () => {};
