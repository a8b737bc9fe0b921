import { AppConfig } from '@/core/config/AppConfig';
import { NotificationFacade } from '@/core/notifications/NotificationFacade';
import { redirectToScreen, redirectToType } from '@/core/notifications/redirects';

import { routePushTap } from './routePushTap';

jest.mock('@/core/notifications/redirects', () => ({
  redirectToScreen: jest.fn(),
  redirectToType: jest.fn(),
}));
jest.mock('@/core/notifications/NotificationFacade', () => ({
  NotificationFacade: {
    onNotificationTapHandler: jest.fn(),
    onAutoTypeNotificationHandler: jest.fn(),
  },
}));

const showAutoAlert = jest.fn();
const surroundings = { imageAlert: null, openLink: jest.fn(), showAutoAlert };

const tap = (payload: Record<string, unknown>, os: 'ios' | 'android', isStarting = false) => {
  jest.replaceProperty(AppConfig, 'IS_IOS', (os === 'ios') as never);
  jest.replaceProperty(AppConfig, 'IS_ANDROID', (os === 'android') as never);
  const empty = {};
  routePushTap(
    {
      data: {
        payload: os === 'android' ? payload : empty,
        clickAction: { payload: { kvPair: os === 'ios' ? payload : empty } },
      },
    },
    { ...surroundings, isStarting },
  );
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

const survey = { survey: { surveyId: 's7' } };

test.each([
  ['a screen before any type', { screen: 'cart', type: 'OBT' }, redirectToScreen, ['cart']],
  ['a type', { type: 'OBT' }, redirectToType, ['OBT', false]],
  [
    'a survey',
    { type: 'NPS_SURVEY', context: JSON.stringify(survey) },
    redirectToType,
    ['NPS_SURVEY', 's7'],
  ],
  ['a broken context', { type: 'OBT', context: '{' }, redirectToType, ['OBT', false]],
  ['content alone', { content: 'Hello' }, redirectToType, [undefined, false]],
])(
  '%s is opened at once on Android, on iOS a moment later unless the app is only starting',
  (_, payload, open, [first, ...rest]) => {
    tap(payload, 'android');
    expect(open).toHaveBeenCalledWith(first, payload, ...rest);
    jest.clearAllMocks();

    tap(payload, 'ios');
    expect(open).not.toHaveBeenCalled();
    jest.advanceTimersByTime(250);
    expect(open).toHaveBeenCalledWith(first, payload, ...rest);
    jest.clearAllMocks();

    tap(payload, 'ios', true);
    expect(open).toHaveBeenCalledWith(first, payload, ...rest);
  },
);

test('messages are shown where people are', () => {
  tap({ type: 'AUTO', screen: 'cart', title: 'Hello' }, 'android');
  expect(showAutoAlert).toHaveBeenCalledWith(expect.objectContaining({ title: 'Hello' }));
  tap({ type: 'AUTO', screen: 'cart' }, 'ios');
  expect(NotificationFacade.onAutoTypeNotificationHandler).toHaveBeenCalled();
  // Its id may come as a number, as other ids do.
  const image = 'https://dorvik.example/a.png';
  tap({ type: 'NOTIFICATION', notification_id: 7, image }, 'ios');
  expect(NotificationFacade.onNotificationTapHandler).toHaveBeenCalledWith(
    expect.objectContaining({ notification_id: '7', image }),
    null,
    surroundings.openLink,
  );
  jest.runAllTimers();
  expect(redirectToScreen).not.toHaveBeenCalled();
});

test('an empty tap does nothing', () => {
  tap({}, 'android');
  expect(redirectToType).not.toHaveBeenCalled();
});
