import assert from 'node:assert/strict';

import { askBackend, journey, notStarted, passTime, turnTo } from './app';
import { fail, hang, waitForEvents } from './requests';
import { arrivesAt, atRest, click, eventually, reload, seesNo } from './steps';

/** Somebody who has been through the introduction and the consent. */
const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };

journey('a first start leads to the introduction', (page) => arrivesAt(page, 'OnBoarding'));

const people = [
  { person: 'wira', language: 'en' },
  { person: 'hana', language: 'ja' },
  { person: 'ploy', language: 'th' },
  { person: 'dewi', language: 'id' },
  { person: 'winnie', language: 'zh-HK' },
  { person: 'linh', language: 'vi' },
  { person: 'jiahao', language: 'zh-TW' },
  { person: 'aisyah', language: 'en-MY' },
  { person: 'drlim', language: 'en' },
  { person: 'farah', language: 'en-MY' },
];

for (const { person, language } of people)
  journey(
    `${person} starts the app again, in ${language}`,
    async (page) => {
      await arrivesAt(page, 'NewHome');
      await eventually(async () =>
        assert.equal(await page.locator('html').getAttribute('lang'), language),
      );
    },
    { signedInAs: person, stored: { ...stored, '@language': language } },
  );

journey(
  'a start that loses one of its scripts asks for it again',
  async (page) => {
    await arrivesAt(page, 'NewHome');
    for (const script of ['signedInStart', 'index']) {
      await page.route(`**/${script}-*.js`, (route) => route.abort(), { times: 1 });
      await reload(page);
      await page.getByRole('timer').waitFor();
    }
    // What a web host answers in place of a script that it lacks can pass for one.
    await page.route('**/index-*.js', (route) => route.fulfill({ body: '' }), { times: 1 });
    await reload(page);
    await page.getByRole('timer').waitFor();
  },
  { signedInAs: 'wira', stored },
);

journey(
  'a slow phone that starts the app while the page looks for a connection goes on with it',
  async (page) => {
    const address = `${process.env.APP_ADDRESS}/`;
    await page.route('**/index-*.js', async (route) => {
      const response = await route.fetch();
      const body = `setTimeout(() => { ${await response.text()} }, 2000)`;
      await route.fulfill({ response, body });
    });
    await page.route(address, async (route) => {
      const isLook = route.request().resourceType() === 'fetch';
      if (isLook) await page.getByRole('timer').waitFor();
      await route.continue();
    });
    const found = page.waitForResponse(
      (response) => response.url() === address && response.request().resourceType() === 'fetch',
    );
    await page.goto(address);
    await page.evaluate('window.isFirstLoad = true');
    await found;
    await atRest();
    assert.ok(await page.evaluate('window.isFirstLoad'), 'it was not loaded anew');
  },
  { path: notStarted.path, signedInAs: 'wira', stored },
);

journey(
  "a start that goes on without one of its scripts has the shop's products at home",
  async (page) => {
    await arrivesAt(page, 'NewHome');
    await page.route('**/signedInStart-*.js', (route) => route.abort());
    await reload(page);
    await passTime(page, { seconds: 10 });
    await page.getByTestId('Shop Product Image dorvik-sonic').first().waitFor();
  },
  { signedInAs: 'aisyah', stored },
);

journey(
  'a start without a connection says so once',
  async (page) => {
    await page.getByRole('timer').waitFor();
    await page.addInitScript(
      "Object.defineProperty(Navigator.prototype, 'onLine', { get: () => false });",
    );
    for (const path of ['/control-panel/*', '/ums/*', '/ims/*'] as const)
      await fail(path, { noAnswer: true });
    await reload(page);
    await page.getByText('Could not connect to the internet').filter({ visible: true }).waitFor();
    await passTime(page, { seconds: 12 });
    await seesNo(page.getByRole('alertdialog'));
  },
  { signedInAs: 'wira', stored },
);

const links = [
  { link: 'treatment-monitoring', person: 'wira', screen: 'TMHome' },
  { link: 'treatment-monitoring', person: 'dewi', screen: 'StatusScreen' },
  { link: 'treatment-monitoring', person: 'linh', screen: 'AppointmentDetailsScreen' },
  { link: 'treatment-monitoring', person: 'drlim', screen: 'Patients' },
  { link: 'my-progress-userId=winnie', person: 'winnie', screen: 'TMMyProgress' },
  { link: 'nps-survey', person: 'winnie', screen: 'TMMyProgress' },
  { link: 'referral', person: undefined, screen: 'AuthenticationScreen' },
];

for (const { link, person, screen } of links)
  journey(
    `the link "${link}" leads ${person ?? 'a visitor'} to ${screen}`,
    (page) => arrivesAt(page, screen),
    { path: `/?deep_link_value=${link}`, signedInAs: person, stored },
  );

const tap = (push: object) => askBackend('POST', '/dev/push-tap', push);

journey(
  'pushes tapped while the app is open lead on, and back to the home page',
  async (page) => {
    await arrivesAt(page, 'NewHome');
    // Both arrive at once: the second finds the start of the first under way.
    const deliver = await hang('GET */crm/deliveries');
    await tap({ screen: 'referral' });
    await tap({ type: 'LUMSTAGE_ALIGNER_SWITCH' });
    await deliver();
    await arrivesAt(page, 'TMHome');
    await click(page.getByRole('button', { name: 'Back' }));
    await arrivesAt(page, 'NewHome');
    await tap({
      type: 'APPOINTMENT_CONFIRMED_BY_CLINIC',
      context: JSON.stringify({ appointment: { appointmentId: 'visit-wira-2' } }),
    });
    await arrivesAt(page, 'TMAppointmentDetails');
    await askBackend('POST', '/dev/deep-link', { deep_link_value: 'your-journey' });
    await arrivesAt(page, 'YourJourney');
  },
  { signedInAs: 'wira', stored: { ...stored, tm_home_guided: 'true' } },
);

journey(
  'pushes tapped while the app is in the background or closed are followed when it comes back',
  async (page) => {
    await arrivesAt(page, 'NewHome');
    // By now the services know this installation.
    await page.getByText('Could not connect to the internet').waitFor({ state: 'attached' });
    await page.waitForResponse('**/crm/deliveries*');

    await turnTo(page, 'hidden');
    await tap({ screen: 'referral' });
    await turnTo(page, 'visible');
    await arrivesAt(page, 'ReferAFriend');

    const app = new URL(page.url()).origin;
    await page.goto('about:blank');
    await tap({ type: 'LUMSTAGE_ALIGNER_SWITCH' });
    await page.goto(app);
    await arrivesAt(page, 'TMHome');
  },
  { signedInAs: 'wira', stored },
);

journey(
  'a link for another account ends the session only for who says so; a server out of reach keeps nobody out',
  async (page) => {
    await arrivesAt(page, 'TMHome');
    await askBackend('POST', '/dev/fail', { path: '/control-panel/*', noAnswer: true });
    await askBackend('POST', '/dev/fail', { path: '/cms/*', noAnswer: true });
    await reload(page);
    await arrivesAt(page, 'NewHome');
    await askBackend('DELETE', '/dev/fail');

    const isSignedIn = () =>
      page.evaluate(() => localStorage.getItem('secure_storage')?.includes('Bearer') ?? false);
    for (const answer of ['No', 'Yes']) {
      await page.goto(`${new URL(page.url()).origin}/?deep_link_value=shop-userId=somebody`);
      const question = page.getByRole('alertdialog', { name: /^You’re logged into wira@/ });
      await question.waitFor();
      assert.equal(await isSignedIn(), true);
      await click(question.getByRole('button', { name: answer }));
      await question.waitFor({ state: 'detached' });
    }
    await eventually(async () => assert.equal(await isSignedIn(), false));
  },
  { path: '/?deep_link_value=treatment-monitoring', signedInAs: 'wira', stored },
);

const unsent = Array.from({ length: 100 }, (_, index) => ({
  type: 'track',
  event: 'Unsent',
  properties: { text: 'x'.repeat(1000) },
  messageId: `${index}`,
  timestamp: new Date().toISOString(),
}));

journey(
  'more events than a browser sends for a page that closes still arrive',
  async (page) => {
    // Until then they are held against those that come after them.
    await page.waitForEvent('requestfinished', (request) =>
      Boolean(request.postData()?.includes('"Unsent"')),
    );
    await waitForEvents('Unsent', unsent.length);
  },
  { stored: { ...stored, 'development-segment-events': JSON.stringify({ events: unsent }) } },
);
