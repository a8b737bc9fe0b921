/** @jest-environment jsdom */
import * as notifications from './browserNotifications.web';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

const reminder = (id: string, delay: number) => ({
  id,
  title: `Reminder ${id}`,
  body: 'Switch your aligner',
  data: { type: 'HABIT-REMINDER' },
  date: new Date(Date.now() + delay),
});

let arrived: string[];
let stopListening: () => void;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2030-05-01T08:00:00Z') });
  localStorage.clear();
  notifications.removeAllDelivered();
  arrived = [];
  stopListening = notifications.onArrival(({ id }) => arrived.push(id));
});
afterEach(() => {
  stopListening();
  notifications.cancelAll();
});

test('fires each notification at its time, however far away, and once', () => {
  notifications.schedule(reminder('later', 40 * DAY));
  notifications.schedule(reminder('sooner', 5 * MINUTE));
  notifications.schedule(reminder('moved', MINUTE));
  notifications.schedule(reminder('moved', 10 * MINUTE));

  jest.advanceTimersByTime(5 * MINUTE - 1);
  expect(arrived).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(arrived).toEqual(['sooner']);
  expect(notifications.listScheduled().map(({ id }) => id)).toEqual(['later', 'moved']);
  jest.advanceTimersByTime(41 * DAY);
  expect(arrived).toEqual(['sooner', 'moved', 'later']);
});

test('cancels one or all', () => {
  notifications.schedule(reminder('a', MINUTE));
  notifications.schedule(reminder('b', MINUTE));
  notifications.cancel('a');
  jest.advanceTimersByTime(MINUTE);
  expect(arrived).toEqual(['b']);

  notifications.schedule(reminder('c', MINUTE));
  notifications.cancelAll();
  jest.advanceTimersByTime(MINUTE);
  expect(arrived).toEqual(['b']);
});

test('takes up the schedule of an earlier page, and shows what was missed', () => {
  localStorage.setItem(
    'scheduled_notifications',
    JSON.stringify([reminder('missed', -DAY), reminder('next', MINUTE), { id: 7 }]),
  );
  const stop = notifications.resumeSchedule();
  expect(arrived).toEqual(['missed']);
  jest.advanceTimersByTime(MINUTE);
  expect(arrived).toEqual(['missed', 'next']);
  stop();
});

test('shows a banner in front, the browser’s notification behind, and reports the tap', () => {
  const shown: { title: string; onclick?: () => void; close: () => void }[] = [];
  const BrowserNotification = jest.fn((title: string) => {
    const notification = { title, close: jest.fn() };
    shown.push(notification);
    return notification;
  });
  Object.assign(window, { Notification: BrowserNotification, focus: jest.fn() });
  Object.assign(BrowserNotification, { permission: 'granted' });
  const taps: unknown[] = [];
  const stop = notifications.onTap(({ id, data }) => taps.push([id, data]));

  notifications.show(reminder('front', 0));
  const [banner] = notifications.banners.get();
  expect(banner?.id).toBe('front');
  if (banner) notifications.tap(banner);
  expect(notifications.banners.get()).toEqual([]);

  const hidden = jest.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  notifications.show(reminder('behind', 0));
  expect(notifications.banners.get()).toEqual([]);
  shown[0]?.onclick?.();
  expect(taps).toEqual([
    ['front', { type: 'HABIT-REMINDER' }],
    ['behind', { type: 'HABIT-REMINDER' }],
  ]);

  Object.assign(BrowserNotification, { permission: 'denied' });
  notifications.show(reminder('refused', 0));
  expect(notifications.banners.get()).toHaveLength(1);
  hidden.mockRestore();
  stop();
});
