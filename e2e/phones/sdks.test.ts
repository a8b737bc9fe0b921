import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import { setTimeout as pause } from 'node:timers/promises';

import { sendOneTimePassword } from '../../backend/oneTimePasswords';
import { sentCodes } from '../../backend/messages';
import { startBackend } from '../../backend/server';
import { clientFor } from '../../backend/testClient';
import { eventually } from '../eventually';
import { ofEarlierVisits } from '../routes/stops';
import { systems } from './bundles';
import { keepVisit } from './engine/keptVisits';
import type { System } from './native/outside';
import { switchOn } from './phone';

let backend: Awaited<ReturnType<typeof startBackend>>;
before(async () => {
  backend = await startBackend({ port: 0 });
});
after(() => backend.stop());

const askBackend = async (path: string, body?: object, method = 'POST') =>
  (await clientFor(backend.address).ask(method, path, body)).body;

beforeEach(async () => {
  await askBackend('/dev/reset');
  // People can sign in with LINE there.
  await askBackend('/dev/country', { countryCode: 'TW' });
});

type Given = Parameters<typeof switchOn>[2] & { person?: string; isExpired?: boolean };

const endSessions = async () => {
  await askBackend('/dev/forget-refresh-tokens');
  await askBackend('/dev/expire-sessions');
};

const start = async (system: System, { person, isExpired, ...given }: Given = {}) => {
  const session = person && (await askBackend('/dev/sign-in', { person }));
  if (isExpired) await endSessions();
  const phone = switchOn(system, backend.address, {
    sdks: 'answer',
    ...(session && {
      secrets: { userToken: `Bearer ${session.idToken}`, refreshToken: session.refreshToken },
    }),
    stored: { ...ofEarlierVisits, chat_info_shown: 'true' },
    ...given,
  });
  const { askedOfSdks } = phone;
  return {
    ...phone,
    /** In this order, whatever comes between; gives all that was asked after them. */
    asked: (...calls: RegExp[]) =>
      eventually(() => {
        const left = [...calls];
        const end = askedOfSdks.findIndex((call) => {
          if (left[0]?.test(call)) left.shift();
          return left.length === 0;
        });
        assert.deepEqual(left, [], askedOfSdks.join('\n'));
        return [...askedOfSdks].slice(end + 1);
      }),
    howOften: (call: RegExp) => askedOfSdks.filter((each) => call.test(each)).length,
  };
};

type Phone = Awaited<ReturnType<typeof start>>;

/** Those of the sessions, which the phone held or the back-end gave it. */
const tokensOf = ({ visit }: Phone) =>
  [JSON.stringify(visit.secrets), ...visit.answers.map(({ bytes }) => bytes)]
    .flatMap((text) => [...text.matchAll(/"(?:\w+Token)":"(?:Bearer )?([^"]+)"/g)])
    .map(([, token = '']) => token);

/**
 * The same on both phones. What happens on Android then happens again in the phones' own engine, but for waiting in
 * vain: time jumps there, to the end of the wait.
 */
const testOnPhones = (
  title: string,
  given: (system: System) => Given,
  steps: (phone: Phone, system: System) => Promise<unknown>,
) => {
  for (const system of systems)
    test(`${title} on ${system}`, async () => {
      const phone = await start(system, given(system));
      try {
        await steps(phone, system);
        await phone.settle();
        const all = phone.askedOfSdks.join();
        assert.ok(tokensOf(phone).every((token) => !all.includes(token)));
      } finally {
        phone.switchOff();
      }
      if (system === 'android' && phone.visit.sdks !== 'hang') await keepVisit(title, phone.visit);
    });
};

const nobody = () => ({});
const wira = () => ({ person: 'wira' });

const signOut = async (phone: Phone) => {
  await phone.press('Profile');
  await phone.press('Sign out');
  await phone.press('YES');
  await phone.sees(/^Hey there/);
};

/** By the beginnings of their calls, what each service hears last of whoever leaves. */
const farewells = {
  MoE: /^MoEReactBridge\.logout /,
  Intercom: /^IntercomModule\.logout /,
  Instabug: /^Instabug\.logOut /,
  LineLogin: /^LineLogin\.logout /,
};

const isForgotten = (phone: Phone) =>
  eventually(() => {
    const isOfHer = (call: string) => /wira/i.test(call);
    for (const [service, farewell] of Object.entries(farewells)) {
      const calls = [...phone.askedOfSdks].filter((call) => call.startsWith(service));
      const left = calls.findLastIndex((call) => farewell.test(call));
      assert.ok(left > calls.findLastIndex(isOfHer), calls.join('\n'));
    }
    const hasFarewell = new RegExp(`^(${Object.keys(farewells).join('|')})`);
    const others = [...phone.askedOfSdks].filter((call) => !hasFarewell.test(call));
    assert.deepEqual(others.filter(isOfHer), []);
  });

testOnPhones('a guest is known to no service, and can report a problem', nobody, async (phone) => {
  await phone.arrivesAt('NewHome');
  await phone.asked(
    /^RNAppsFlyer\.initSdkWithPromise .*"devKey":"development-attribution"/,
    /getAppsFlyerUID/,
  );
  await phone.asked(
    /^MoEReactBridge\.initialize .*"appId":"development-workspace"/,
    /\.showInApp /,
  );
  await phone.asked(
    /^Instabug\.init development-bug-reports, \["invocationEvent(None|Shake)"\]/,
    /ScreenChange Home/,
  );
  await phone.hears('onScreenshot', {}, 'ExpoScreenCapture');
  await phone.asked(/^Instabug\.show /);
  // She may have left just before the app was closed.
  await phone.asked(/^IntercomModule\.initialize /, /^IntercomModule\.logout /);
  assert.equal(phone.howOften(/\.(identify|login|update|setUser|pass|sendToken)/), 0);
});

/** Android's chat opens its messages by itself. */
const tapsChat = (system: System) => ({
  ...wira(),
  ...(system === 'ios' && { push: { intercom_push_type: 'notification' } }),
});

testOnPhones('a patient is known until she signs out', tapsChat, async (phone, system) => {
  await phone.arrivesAt('NewHome');
  await phone.asked(
    new RegExp(`^IntercomModule\\.initialize ${system}_sdk-0{40}, development-chat`),
    /\.setUserJwt [\w-]+$/,
    /\.loginUserWithUserAttributes {"email":"wira@example\.com","userId":"wira"}/,
    /\.updateUser .*"name":"WiraTan"/,
    /\.sendTokenToIntercom push-token/,
  );
  await phone.asked(/^MoEReactBridge\.initialize /, /\.identifyUser .*"uid":"[0-9a-f]{64}"/);
  // An iPhone's native half has its token from the system.
  assert.equal(phone.howOften(/passFcmPushToken .*"push-token"/), system === 'android' ? 1 : 0);

  if (system === 'ios') {
    await phone.asked(/\.presentIntercom /);
    await phone.hears('WINDOW_DID_HIDE_NOTIFICATION', { visible: false });
  }
  await phone.press('Chat Icon');
  await phone.settle();
  assert.equal(phone.howOften(/\.presentIntercom /), system === 'ios' ? 2 : 1);

  await signOut(phone);
  await isForgotten(phone);
  await phone.press('Profile');
  // A double tap.
  await phone.press('Sign in with LINE');
  await phone.press('Sign in with LINE');
  await phone.sees('Sign out');
  await phone.asked(
    /^MoEReactBridge\.logout /,
    /^LineLogin\.setup {"channelId":"2000000417"}/,
    /^LineLogin\.login {}/,
    /\.identifyUser /,
  );
  await isForgotten(phone);
  const requests: { path: string }[] = await askBackend('/dev/requests', undefined, 'GET');
  assert.deepEqual(
    requests
      .filter((request) => /line-access-token/.test(JSON.stringify(request)))
      .map(({ path }) => path),
    ['/ums/v1/auth/login/line'],
  );
});

testOnPhones(
  'who signs out as the SDKs still start is forgotten',
  () => ({ ...wira(), sdks: 'answer late' }),
  async (phone) => {
    await signOut(phone);
    await isForgotten(phone);
    await pause(1000);
    await isForgotten(phone);
  },
);

testOnPhones('whose session is over is forgotten', wira, async (phone) => {
  await phone.asked(/^IntercomModule\.loginUser/);
  await endSessions();
  await phone.press('Profile');
  await phone.sees('Session Expired');
  await isForgotten(phone);
});

/** What the campaigns' SDK tells of a tapped message with these fields. */
const campaign = (system: System, fields: object) => {
  const ofSystem = {
    android: { payload: { push_from: 'moengage', ...fields } },
    ios: { payload: { aps: {} }, clickedAction: { payload: { kvPair: fields } } },
  };
  const data = { platform: system, ...ofSystem[system] };
  return { payload: JSON.stringify({ accountMeta: { appId: 'development-workspace' }, data }) };
};

/** An iPhone tells of the same tap by itself, with the message as the campaigns' servers wrote it. */
const message = (screen: string) => ({ moengage: {}, app_extra: { screenData: { screen } } });
const tapOnIphone = (screen: string) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: {
    date: 2,
    request: {
      identifier: screen,
      content: { title: 'Hello', data: null },
      trigger: { type: 'push', payload: { aps: {}, ...message(screen) } },
    },
  },
});

/** A start asks where the phone is. Whatever is opened after its end starts anew. */
const startsOf = ({ visit }: Phone) =>
  visit.answers.filter(({ url }) => url.includes('/ip/json')).length;

testOnPhones(
  "a campaign's message opens its screen once, also where it starts the app",
  (system) => ({
    ...wira(),
    campaign: campaign(system, { screen: 'my-progress' }),
    ...(system === 'ios' && { push: message('my-progress') }),
  }),
  async (phone, system) => {
    await phone.arrivesAt('TMMyProgress');
    await phone.settle();
    assert.equal(startsOf(phone), 1);
    if (system === 'ios')
      await phone.hears(
        'onDidReceiveNotificationResponse',
        tapOnIphone('referral'),
        'ExpoNotificationsEmitter',
      );
    await phone.hears('MoEPushClicked', campaign(system, { screen: 'referral' }));
    await phone.arrivesAt('ReferAFriend');
    await phone.settle();
    assert.equal(startsOf(phone), 2);
  },
);

/** What the attribution's SDK tells of a link, at its start or when it has asked its server. */
const reported = (name: string) =>
  JSON.stringify({
    ...{ status: 'success', type: 'onDeepLinking', deepLinkStatus: 'FOUND', isDeferred: false },
    data: { deep_link_value: name, media_source: 'mail' },
  });
const linkTo = (name: string) => `dorvik://open?deep_link_value=${name}&media_source=mail`;

/** How often the app has followed it. */
const followed = (phone: Phone, name: string) =>
  phone.howOften(new RegExp(`^MoE.*trackEvent .*"deep_link_value":"${name}"`));

testOnPhones(
  'a marketing link that starts the app opens once',
  () => ({ ...wira(), link: linkTo('my-progress') }),
  async (phone) => {
    await phone.asked(/^RNAppsFlyer\.initSdk/);
    await phone.hears('onDeepLinking', reported('my-progress'));
    await phone.arrivesAt('TMMyProgress');
    await phone.settle();
    assert.equal(followed(phone, 'my-progress'), 1);
    assert.equal(startsOf(phone), 1);
  },
);

testOnPhones(
  'a marketing link that is opened as the app starts is followed',
  () => ({ ...wira(), sdks: 'missing' }),
  async (phone) => {
    await phone.arrivesAt('AuthLoading');
    await phone.hears('url', { url: linkTo('my-progress') });
    await phone.arrivesAt('TMMyProgress');
    await phone.settle();
    assert.equal(startsOf(phone), 1);
  },
);

testOnPhones(
  'a marketing link leads whose session is over to the sign-in, and the shop is still that of her market',
  () => ({ ...wira(), isExpired: true, sdks: 'missing', link: linkTo('my-progress') }),
  async (phone) => {
    await phone.sees('Session Expired');
    await phone.press('OK');
    await phone.arrivesAt('AuthenticationScreen');
    await phone.press('Home');
    await phone.sees(/NT\$/);
  },
);

testOnPhones('a marketing link opens once, whoever tells of it first', wira, async (phone) => {
  await phone.asked(/^RNAppsFlyer\.initSdk/);
  await phone.settle();
  await phone.hears('onDeepLinking', reported('my-progress'));
  await phone.hears('url', { url: linkTo('my-progress') });
  await phone.arrivesAt('TMMyProgress');
  await phone.settle();
  await phone.hears('url', { url: linkTo('referral') });
  await phone.hears('onDeepLinking', reported('referral'));
  await phone.arrivesAt('ReferAFriend');
  await phone.settle();
  // The app can't read a short one by itself.
  await phone.hears('url', { url: 'https://dorvik.onelink.example/short' });
  await phone.hears('onDeepLinking', reported('cart'));
  await phone.arrivesAt('Cart');
  await phone.settle();
  assert.deepEqual(
    ['my-progress', 'referral', 'cart'].map((name) => followed(phone, name)),
    [1, 1, 1],
  );
});

/** Without the page before, whose captcha needs a browser. */
const signInByCode = async (phone: Phone, emailId: string) => {
  sendOneTimePassword('sign-in', emailId);
  const params = { otpValidateMethod: 'email-otp-validation', comingFrom: 'signin', emailId };
  const route = `OTPVerification?params=${encodeURIComponent(JSON.stringify(params))}`;
  await phone.hears('url', { url: `dorvik://development/routes/${route}` });
  await phone.type('Enter your OTP', sentCodes()[0]?.code ?? '');
  await phone.press('Submit');
  await phone.sees('Sign out');
};

for (const sdks of ['refuse', 'throw', 'hang'] as const)
  testOnPhones(
    `SDKs that ${sdks} cost nobody a screen, a sign-out or a sign-in`,
    () => ({ ...wira(), sdks }),
    async (phone) => {
      await phone.press('Chat Icon');
      await phone.press(sdks === 'hang' ? 'Close' : 'OK');
      await signOut(phone);
      await phone.press('Profile');
      await phone.press('Sign in with LINE');
      if (sdks !== 'hang') await phone.press('OK');
      await signInByCode(phone, 'linh@example.com');
    },
  );

testOnPhones(
  'scripts that are newer than the app do without the SDKs',
  () => ({ ...wira(), sdks: 'missing' }),
  async (phone) => {
    await signOut(phone);
    await signInByCode(phone, 'linh@example.com');
  },
);
