/**
 * @jest-environment jsdom
 * @jest-environment-options {"url": "https://app.dorvik.example"}
 */
import type * as State from './messengerState';
import type * as Service from './provider.web';

jest.mock('../../modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));

const keys = { workspace: 'care', phoneKey: '', region: 'EU' };
const wira = { userId: 'wira', email: 'wira@example.com' };
const ploy = { userId: 'ploy', email: 'ploy@example.com' };

const settle = (time = 100) => jest.advanceTimersByTimeAsync(time);

/** A new visit, in a browser that loads no script by itself. */
const openPage = () => {
  jest.resetModules();
  document.head.replaceChildren();
  delete window.Intercom;
  const { provider } = jest.requireActual<typeof Service>('./provider.web');
  const state = jest.requireActual<typeof State>('./messengerState');
  provider.start(keys);
  const asked: unknown[][] = [];
  const listeners: Record<string, (value?: unknown) => void> = {};
  return {
    provider,
    state,
    asked,
    scripts: () => [...document.scripts].map(({ src }) => src),
    /** The provider's script comes, and shows the chat when it is told to. */
    deliver: async () => {
      window.Intercom = (name, value) => {
        if (typeof value === 'function') listeners[name] = value as (typeof listeners)[string];
        else asked.push(value === undefined ? [name] : [name, value]);
        if (name === 'show') listeners.onShow?.();
      };
      document.scripts[0]?.dispatchEvent(new Event('load'));
      await settle();
    },
    block: async () => {
      document.scripts[0]?.dispatchEvent(new Event('error'));
      await settle();
    },
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test('its script comes with the first sign-in, and keeps nothing of whoever signs out', async () => {
  const page = openPage();
  page.provider.logout();
  await settle();
  expect(page.scripts()).toEqual([]);

  page.provider.login(wira, 'jwt');
  await settle();
  expect(page.scripts()).toEqual(['https://widget.intercom.io/widget/care']);
  page.provider.logout();
  await page.deliver();
  expect(page.asked).toEqual([]);

  const signedIn = (person: typeof wira) => [
    'boot',
    expect.objectContaining({
      user_id: person.userId,
      api_base: 'https://api-iam.eu.intercom.io',
      hide_default_launcher: true,
    }),
  ];
  page.provider.login(wira, 'jwt');
  page.provider.updateUser({ name: 'Wira', phone: undefined, customAttributes: { clinic: 'A' } });
  page.provider.login(wira, 'renewed jwt');
  await settle();
  window.intercomSettings = { email: wira.email };
  document.cookie = 'intercom-session-care=wira; domain=dorvik.example';
  expect(document.cookie).toContain('intercom');
  page.provider.logout();
  expect(window.intercomSettings).toBeUndefined();
  expect(document.cookie).not.toContain('intercom');
  page.provider.login(ploy, 'jwt');
  await settle();
  expect(page.asked).toEqual([
    signedIn(wira),
    ['update', { name: 'Wira', clinic: 'A' }],
    ['shutdown'],
    signedIn(ploy),
  ]);
  expect(page.scripts()).toHaveLength(1);
});

test('who has no care team yet reads when the chat opens', async () => {
  openPage().provider.open({ userId: 'wira', isSigningIn: false });
  await settle();
  expect(jest.requireMock('../../modals/systemAlert').showSystemAlert.mock.calls).toMatchObject([
    [{ title: 'The chat is not open for you yet' }],
  ]);
});

test('a browser that blocks the script says so at once, and can be asked again', async () => {
  const page = openPage();
  page.provider.login(wira, 'jwt');
  await settle();
  await page.block();
  page.provider.open({ isSigningIn: true });
  await settle();
  await page.block();
  expect(jest.requireMock('../../modals/systemAlert').showSystemAlert).toHaveBeenCalledTimes(1);
  expect(page.state.isOpen.get()).toBe(false);

  page.provider.open({ isSigningIn: true });
  await settle();
  await page.deliver();
  expect(page.asked.map(([name]) => name)).toEqual(['boot', 'show']);
  expect(page.state.isAwaited.get()).toBe(false);
  page.state.isOpen.set(false);
  expect(page.asked.at(-1)).toEqual(['hide']);
});

test('what comes late does not open over whatever people do by then', async () => {
  const page = openPage();
  page.provider.login(wira, 'jwt');
  page.provider.open({ isSigningIn: true });
  await settle(11_000);
  expect(jest.requireMock('../../modals/systemAlert').showSystemAlert).toHaveBeenCalledTimes(1);
  await page.deliver();
  expect(page.asked.map(([name]) => name)).toEqual(['boot']);
});
