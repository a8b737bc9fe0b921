import assert from 'node:assert/strict';

import { backendPort } from '../settings/settings';
import { askBackend, journey, passTime } from './app';
import { fail, hang, loseReply, requestsTo, waitForRequests } from './requests';
import { button, click, eventually, reload } from './steps';

const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };
const backend = `http://localhost:${backendPort()}`;

journey(
  'a night and two months pass for the phone and the back-end alike',
  async (page) => {
    const watch = async () => {
      await button(page, 'Home').waitFor();
      const phone = await page.evaluate(() => ({ now: Date.now(), hour: new Date().getHours() }));
      const { now } = await askBackend('GET', '/dev/clock');
      assert.ok(Math.abs(now - phone.now) < 30_000, 'the clocks agree');
      return phone;
    };
    const evening = await watch();
    assert.equal(evening.hour, 22);

    await passTime(page, { until: '07:15' });
    assert.equal((await watch()).hour, 7);

    await passTime(page, { days: 60 });
    await reload(page);
    assert.equal(Math.round(((await watch()).now - evening.now) / 3_600_000), 60 * 24 + 9);
  },
  { stored, at: '22:15', device: { timezoneId: 'Asia/Tokyo' } },
);

journey(
  'a request fails, hangs or loses its reply, and is counted once each time',
  async (page) => {
    const { idToken } = await askBackend('POST', '/dev/sign-in', { person: 'wira' });
    const corrections = 'POST */wear-time-log';
    const path = '/control-panel/v1/treatment/v3/treatment-wira/wear-time-log';
    const before = (await askBackend('GET', `${path}?zone=UTC%2B08:00`, undefined, idToken))
      .pause_duration;
    const correction = {
      type: 'CUSTOM',
      user_time_in_utc: `${new Date((await askBackend('GET', '/dev/clock')).now).toISOString().slice(0, 19)}Z`,
      user_time_zone: 'UTC+08:00',
      custom_pause_duration_in_seconds: 1,
    };
    /** The seconds that have been added after it, or what went wrong. */
    const addASecond = () =>
      page.evaluate(
        ({ address, token, body, from }) =>
          fetch(address, {
            method: 'POST',
            headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
            body,
          }).then(
            async (reply) => (reply.ok ? (await reply.json()).pause_duration - from : reply.status),
            () => 'no answer',
          ),
        { address: backend + path, token: idToken, body: JSON.stringify(correction), from: before },
      );

    const mend = await fail(corrections, { status: 503 });
    assert.equal(await addASecond(), 503);
    await mend();
    assert.equal(await addASecond(), 1);

    await loseReply(corrections);
    assert.equal(await addASecond(), 'no answer');
    assert.equal(await addASecond(), 3);

    for (const [afterWork, overtaking, late] of [
      [false, 4, 5],
      [true, 7, 6],
    ] as const) {
      const sent = (await requestsTo(corrections)).length;
      const release = await hang(corrections, { times: 1, afterWork });
      const hanging = addASecond();
      await waitForRequests(corrections, sent + 1);
      assert.equal(await addASecond(), overtaking);
      await release();
      assert.equal(await hanging, late);
    }

    const bodies = (await requestsTo(corrections)).map(({ body }) => body);
    assert.deepEqual(bodies, Array(8).fill(correction));
  },
  { stored },
);

journey(
  "the developer's page switches the web application by person, the country and the clock",
  async (page) => {
    await button(page, 'Home').waitFor();
    const dev = await page.context().newPage();
    const form = (action: string) => dev.locator(`form[action="/dev/${action}"]`);
    const send = (action: string) =>
      Promise.all([dev.waitForEvent('load'), click(form(action).getByRole('button'))]);
    await dev.goto(`${backend}/dev`);

    await form('country').getByLabel('Country').selectOption('JP');
    await send('country');
    assert.equal((await askBackend('GET', '/ip/json')).countryCode, 'JP');

    await form('clock').getByLabel('Hours').fill('3');
    await send('clock');
    await form('clock')
      .getByText(/ 13:0\d/)
      .waitFor();

    const skyTrail = form('web-application');
    await skyTrail.getByLabel('Person').selectOption('wira');
    await skyTrail.getByLabel('Switched on').check();
    await send('web-application');
    await eventually(async () =>
      assert.deepEqual(await skyTrail.getByText(/: on$/).allTextContents(), [
        'wira@example.com: on',
        'yuting@example.com: on',
      ]),
    );

    await reload(page);
    await button(page, 'Photos').waitFor();
  },
  { stored, signedInAs: 'wira' },
);
