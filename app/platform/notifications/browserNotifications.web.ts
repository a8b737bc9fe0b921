import type { LocalNotification } from './localNotifications';
import { createState } from '../shared/createState';
import { isRecord } from '../shared/records';

// A browser schedules nothing by itself. The notifications lie in its storage, so that they
// outlive the page, and a timer shows the next one. What fell due while no page was open is shown
// when the app opens again.

const ENTRY = 'scheduled_notifications';
// A longer timer would fire at once.
const LONGEST_TIMER = 2 ** 31 - 1;

type Listener = (notification: LocalNotification) => void;

const arrivalListeners = new Set<Listener>();
const tapListeners = new Set<Listener>();
const shownByBrowser = new Set<Notification>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** What the browser does not show itself, the newest last. */
export const banners = createState<readonly LocalNotification[]>([]);

const listen = <Item>(listeners: Set<Item>, listener: Item) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

const readNotification = (value: unknown): LocalNotification[] => {
  if (!isRecord(value) || typeof value.id !== 'string' || typeof value.date !== 'string') return [];
  return [
    {
      id: value.id,
      title: String(value.title ?? ''),
      body: String(value.body ?? ''),
      data: isRecord(value.data) ? value.data : {},
      date: new Date(value.date),
      ...(typeof value.badge === 'number' && { badge: value.badge }),
    },
  ];
};

export const listScheduled = (): LocalNotification[] => {
  try {
    const values: unknown = JSON.parse(localStorage.getItem(ENTRY) ?? '[]');
    return Array.isArray(values) ? values.flatMap(readNotification) : [];
  } catch {
    return [];
  }
};

const keep = (notifications: readonly LocalNotification[]) =>
  localStorage.setItem(ENTRY, JSON.stringify(notifications));

export const closeBanner = (banner: LocalNotification) =>
  banners.set(banners.get().filter((other) => other !== banner));

export const tap = (notification: LocalNotification) => {
  closeBanner(notification);
  tapListeners.forEach((listener) => listener(notification));
};

const showInBrowser = (notification: LocalNotification) => {
  const { id, title, body } = notification;
  try {
    const shown = new Notification(title, { body, tag: id });
    shownByBrowser.add(shown);
    shown.onclose = () => shownByBrowser.delete(shown);
    shown.onclick = () => {
      shown.close();
      window.focus();
      tap(notification);
    };
    return true;
  } catch {
    // Browsers on Android know the permission but refuse the notification.
    return false;
  }
};

const BADGE = 'app_badge';

export const getBadge = () => Number(localStorage.getItem(BADGE) ?? 0);

export const setBadge = async (count: number) => {
  localStorage.setItem(BADGE, String(count));
  // Only an installed page has an icon to draw it on.
  if ('setAppBadge' in navigator) await navigator.setAppBadge(count).catch(() => undefined);
};

export const show = (notification: LocalNotification) => {
  if (notification.badge !== undefined) void setBadge(notification.badge);
  const mayAskBrowser =
    document.hidden && 'Notification' in window && Notification.permission === 'granted';
  if (!mayAskBrowser || !showInBrowser(notification)) {
    banners.set([...banners.get().filter(({ id }) => id !== notification.id), notification]);
  }
  arrivalListeners.forEach((listener) => listener(notification));
};

const waitForNext = () => {
  clearTimeout(timer);
  const now = Date.now();
  const isDue = ({ date }: LocalNotification) => !date || date.getTime() <= now;
  const scheduled = listScheduled();
  const due = scheduled.filter(isDue);
  const later = scheduled.filter((notification) => !isDue(notification));
  // Taken out first: the app may be open in another tab, and each is shown once.
  if (due.length > 0) keep(later);
  if (later.length > 0) {
    const next = Math.min(...later.map(({ date }) => date?.getTime() ?? now));
    timer = setTimeout(waitForNext, Math.min(next - now, LONGEST_TIMER));
  }
  due.forEach(show);
};

/** Takes up what was scheduled before the page was opened. Gives the function that stops it. */
export const resumeSchedule = () => {
  waitForNext();
  // Another tab changed the list, or the computer slept through a timer.
  const onStorage = ({ key }: StorageEvent) => {
    if (key === ENTRY) waitForNext();
  };
  window.addEventListener('storage', onStorage);
  document.addEventListener('visibilitychange', waitForNext);
  return () => {
    clearTimeout(timer);
    window.removeEventListener('storage', onStorage);
    document.removeEventListener('visibilitychange', waitForNext);
  };
};

export const schedule = (notification: LocalNotification) => {
  const { date = new Date() } = notification;
  keep([...listScheduled().filter(({ id }) => id !== notification.id), { ...notification, date }]);
  waitForNext();
};

export const cancel = (id: string) => {
  keep(listScheduled().filter((notification) => notification.id !== id));
  waitForNext();
};

export const cancelAll = () => {
  localStorage.removeItem(ENTRY);
  clearTimeout(timer);
};

export const removeAllDelivered = () => {
  shownByBrowser.forEach((shown) => shown.close());
  shownByBrowser.clear();
  banners.set([]);
};

export const onTap = (listener: Listener) => listen(tapListeners, listener);
export const onArrival = (listener: Listener) => listen(arrivalListeners, listener);
