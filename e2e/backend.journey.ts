import assert from 'node:assert/strict';

import { backendPort } from '../settings/settings';
import { askBackend, journey, passTime } from './app';
import { fail, hang, loseReply, requestsTo, waitForEvents, waitForRequests } from './requests';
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
    const switches = 'PUT */switch-aligner';
    /** The aligner that is worn after it, or what went wrong. */
    const switchAligner = () =>
      page.evaluate(
        ({ address, token }) =>
          fetch(`${address}/control-panel/v1/treatment/v2/switch-aligner`, {
            method: 'PUT',
            headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
            body: JSON.stringify({ skip_switch: false }),
          }).then(
            async (reply) => (reply.ok ? (await reply.json()).data.current_aligner : reply.status),
            () => 'no answer',
          ),
        { address: backend, token: idToken },
      );

    const mend = await fail(switches, { status: 503 });
    assert.equal(await switchAligner(), 503);
    await mend();
    assert.equal(await switchAligner(), 9);

    await loseReply(switches);
    assert.equal(await switchAligner(), 'no answer');
    assert.equal(await switchAligner(), 11);

    for (const [afterWork, overtaking, late] of [
      [false, 12, 13],
      [true, 15, 14],
    ] as const) {
      const sent = (await requestsTo(switches)).length;
      const release = await hang(switches, { times: 1, afterWork });
      const hanging = switchAligner();
      await waitForRequests(switches, sent + 1);
      assert.equal(await switchAligner(), overtaking);
      await release();
      assert.equal(await hanging, late);
    }

    const bodies = (await requestsTo(switches)).map(({ body }) => body);
    assert.deepEqual(bodies, Array(8).fill({ skip_switch: false }));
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

journey(
  'analytics events arrive with their properties',
  async () => {
    const [opened] = await waitForEvents('Application Opened');
    assert.equal(opened?.from_background, false);
  },
  { stored },
);
