import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { after, before, test } from 'node:test';
import { setTimeout as pause } from 'node:timers/promises';
import { Script } from 'node:vm';

import { startBackend } from '../../backend/server';
import { clientFor } from '../../backend/testClient';
import { eventually } from '../eventually';
import { ofEarlierVisits } from '../routes/stops';
import { appScript, systems } from './bundles';
import type { System } from './native/outside';
import { switchOn } from './phone';

let backend: Awaited<ReturnType<typeof startBackend>>;
before(async () => {
  backend = await startBackend({ port: 0 });
});
after(() => backend.stop());

/** The app that ships, as if it had been built without stand-ins. */
const withoutStandIns = (system: System) =>
  new Script(
    readFileSync(appScript(system), 'utf8').replace(
      /standInAddress = service => \{/,
      "$& if (service !== 'payments') return '';",
    ),
  );

const signedIn = async (system: System, hasSdks: boolean, push?: Record<string, string>) => {
  const { ask } = clientFor(backend.address);
  const { body } = await ask('POST', '/dev/sign-in', { person: 'wira' });
  const phone = switchOn(system, backend.address, {
    app: withoutStandIns(system),
    hasSdks,
    push,
    secrets: { userToken: `Bearer ${body.idToken}`, refreshToken: body.refreshToken },
    stored: { ...ofEarlierVisits, chat_info_shown: 'true' },
  });
  /** In this order, whatever comes between. */
  const asked = (...calls: RegExp[]) =>
    eventually(() => {
      const left = [...calls];
      for (const call of phone.askedOfSdks) if (left[0]?.test(call)) left.shift();
      assert.deepEqual(left, [], phone.askedOfSdks.join('\n'));
    });
  return { ...phone, asked };
};

for (const system of systems)
  test(`the providers' own SDKs on ${system}`, async () => {
    const phone = await signedIn(system, true);
    try {
      await phone.arrivesAt('NewHome');
      await phone.asked(
        /^Intercom\w+\.initialize .*_sdk-0/,
        /\.setUserJwt /,
        /\.loginUserWithUserAttributes .*wira@example\.com/,
        /\.updateUser /,
        /\.sendTokenToIntercom /,
      );
      await phone.asked(/^MoE\w+\.initialize /, /^MoE\w+\.identifyUser .*[0-9a-f]{64}/);
      await phone.asked(/^RNAppsFlyer\.initSdk/, /^RNAppsFlyer\.getAppsFlyerUID /);
      await phone.asked(/^Instabug\.init /, /^Instabug\.reportScreenChange .*Home/);
      await phone.press('Chat Icon');
      await phone.asked(/\.presentIntercom /);
      await phone.press('Profile');
      await phone.press('Sign out');
      await phone.press('YES');
      await phone.asked(/\.presentIntercom /, /^Intercom\w+\.logout /);
      await phone.asked(/^MoE\w+\.trackEvent .*Viewed Home/, /^MoE\w+\.logout /);
    } finally {
      phone.switchOff();
    }
  });

const openings = (phone: { askedOfSdks: string[] }) =>
  phone.askedOfSdks.filter((call) => call.includes('.presentIntercom ')).length;

test("the chat's message whose tap starts the app opens the chat once", async () => {
  const iphone = await signedIn('ios', true, { conversation: '7' });
  const android = await signedIn('android', true, { conversation: '7' });
  try {
    await iphone.asked(/\.loginUserWithUserAttributes /, /\.presentIntercom /);
    await android.asked(/\.loginUserWithUserAttributes /, /\.sendTokenToIntercom /);
    await pause(200);
    // On Android the SDK itself has opened it, over the app.
    assert.deepEqual([iphone, android].map(openings), [1, 0]);
  } finally {
    iphone.switchOff();
    android.switchOff();
  }
});

test('who left while the app closed is forgotten at its next start', async () => {
  const phone = switchOn('android', backend.address, {
    app: withoutStandIns('android'),
    hasSdks: true,
    stored: ofEarlierVisits,
  });
  try {
    await phone.arrivesAt('NewHome');
    await eventually(() =>
      assert.match(phone.askedOfSdks.join('\n'), /\.initialize [^]*^Intercom\w+\.logout /m),
    );
  } finally {
    phone.switchOff();
  }
});

test('where the scripts alone were updated, the app goes on without them', async () => {
  const phone = await signedIn('android', false);
  try {
    await phone.arrivesAt('NewHome');
    await phone.press('Profile');
    await phone.arrivesAt('MyProfile');
  } finally {
    phone.switchOff();
  }
});
