import { logScreen } from './analytics';
import {
  logScreenViewedEvent,
  trackScreensForAnalytics,
  trackScreensForAnalyticsWithAppState,
} from './screenTracking';
import type { ScreenTiming } from './screenTracking';

jest.mock('./analytics', () => ({ logScreen: jest.fn() }));

const logged = () =>
  jest
    .mocked(logScreen)
    .mock.calls.map(([name, properties]) => `${name}: ${String(properties?.time_spent)}`);

const start = new Date('2026-03-01T08:00:00Z').getTime();
const wait = (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000);

beforeEach(() => {
  jest.useFakeTimers({ now: start });
  jest.mocked(logScreen).mockClear();
});
afterAll(() => jest.useRealTimers());

it.each([
  [5, '05 seconds'],
  [65, '01 minutes, 05 seconds'],
  [3601, '01 hours, 01 seconds'],
  [25 * 3600, '25 hours, 00 seconds'],
])('writes a stay of %d seconds as %s', (seconds, text) => {
  const entryTime = new Date();
  wait(seconds);
  logScreenViewedEvent(entryTime, 'Cart', { items: 2 });
  expect(logScreen).toHaveBeenCalledWith('Cart', { time_spent: text, items: 2 });
});

it('times the routes that count, each under the name of the page it showed', () => {
  const timing: { current: ScreenTiming } = { current: {} };
  const visits: [string, Record<string, unknown>?][] = [
    ['Shop'],
    ['Cart'],
    ['AppointmentWelcomeScreen', { title: 'whats_next' }],
    ['AppointmentWelcomeScreen2'],
    ['AppointmentWelcomeScreen', { title: 'something else' }],
    ['AlignerStatusScreen'],
    ['SlotSummaryHome', { type: 'contact_us' }],
    ['Profile'],
  ];
  let left = 'AuthLoading';
  for (const [route, params] of visits) {
    trackScreensForAnalytics(timing, left, route, params);
    left = route;
    wait(10);
  }
  expect(logged()).toEqual(
    ['Shop All Products', 'ZUZ Whats Next', 'ZUZ Status Screen', 'ZUZ Council Accepted'].map(
      (name) => `${name}: 10 seconds`,
    ),
  );
});

it('counts a stay once when the app goes to the background, and anew from the return', () => {
  const timing: { current: ScreenTiming } = { current: {} };
  const appState = { current: '' };
  const route = { current: 'NewHome' };
  const change = (state: string) =>
    trackScreensForAnalyticsWithAppState(state, appState, timing, route);

  trackScreensForAnalytics(timing, 'AuthLoading', 'NewHome');
  wait(20);
  change('inactive');
  change('background');
  wait(600);
  change('active');
  wait(7);
  trackScreensForAnalytics(timing, 'NewHome', 'Profile');
  expect(logged()).toEqual(['Home: 20 seconds', 'Home: 07 seconds']);
});
