import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, turnTo } from '../app';
import { untilTrue } from '../eventually';
import { answerLoosely, fail, hang, loseReply, requestsTo, waitForRequests } from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  eventually,
  goBack,
  press,
  seesChecked,
  seesExactly,
  seesNo,
  tapArrowTwice,
} from '../steps';
import { atList, closeAlert, patient } from './steps';

const FLAG = 'POST /control-panel/v1/treatment/is-flag';
const photos = (page: Page) => button(page, /^Photo from \d/);

journey(
  'a starred patient is marked in the list and found by the filter; the star stays true through failed toggles',
  async (page) => {
    await click(patient(page, 'Wira Tan'));
    const star = page.getByRole('switch');
    const answer = await hang(FLAG);
    await click(star);
    await waitForRequests(FLAG);
    await click(star);
    await click(star);
    await answer();
    await waitForRequests(FLAG, 3);
    await page
      .getByRole('switch', { checked: true })
      .and(page.locator('[aria-busy=false]'))
      .waitFor();

    await fail(FLAG, { times: 1 });
    await click(star);
    await closeAlert(page);
    await seesChecked(star);

    await loseReply(FLAG);
    await click(star);
    await seesChecked(star, false);
    await click(star);
    await seesChecked(star);

    await goBack(page);
    await button(page, /^Wira Tan.*Starred Patients$/).waitFor();
    await press(page, 'Filter');
    await click(page.getByRole('checkbox', { name: 'Starred Patients' }));
    await press(page, 'Apply Filters');
    await patient(page, 'Hana Sato').waitFor({ state: 'detached' });
    await click(patient(page, 'Wira Tan'));
    await page.getByRole('switch', { checked: true }).waitFor();
  },
  { ...atList('farah'), setUp: answerLoosely },
);

journey(
  'far down the list, a star whose answer was lost is the server’s, and one pressed twice over is turned once',
  async (page) => {
    const name = 'Zara Abdullah';
    const open = async () => {
      await untilTrue(
        page,
        `{
        const list = document.querySelector('[data-testid="patients-0"]');
        list.scrollTop += 100;
        list.textContent.includes('${name}');
      }`,
      );
      await click(patient(page, name));
    };
    const star = page.getByRole('switch');
    await open();
    await loseReply(FLAG);
    await click(star);
    await seesChecked(star);
    await click(star);
    await seesChecked(star, false);

    // Opened again meanwhile, the patient comes with the star of before.
    const answer = await hang(FLAG);
    await click(star);
    await waitForRequests(FLAG, 3);
    await goBack(page);
    await open();
    await click(star);
    await answer();
    await seesChecked(star);
    assert.equal((await requestsTo(FLAG)).length, 3);
  },
  atList('drlim'),
);

journey(
  'the third photo opens, zooms up to three times and pages on',
  async (page) => {
    await click(patient(page, 'Wira Tan'));
    await closeAlert(page);
    await press(page, 'Try again');
    const third = (await photos(page).nth(2).getAttribute('aria-label')) ?? '';
    await checkAccessibility(page);
    await click(photos(page).nth(2));
    await seesExactly(page, '3 / 7');
    await page.getByRole('progressbar').waitFor({ state: 'detached' });
    await checkAccessibility(page);

    const picture = page.getByRole('img', { name: third });
    for (let presses = 0; presses < 8; presses++) await picture.press('+');
    await eventually(async () =>
      assert.equal(Math.round((await picture.locator('> div').boundingBox())?.width ?? 0), 3 * 390),
    );
    await press(page, 'Next photo');
    await seesExactly(page, '4 / 7');
    await browserBack(page);
    await arrivesAt(page, 'PatientPhotos');
    assert.equal((await requestsTo('/control-panel/v1/chat/media/list/*')).length, 2);
  },
  { ...atList('drlim'), setUp: () => fail('/control-panel/v1/chat/media/list/*', { times: 1 }) },
);

journey(
  'a photo that fails says so and is tried again; one that hangs leaves the way back open',
  async (page) => {
    const mend = await fail('GET /photos/*');
    await click(patient(page, 'Wira Tan'));
    await click(photos(page).first());
    await button(page, 'Try again').waitFor();
    await seesExactly(page, 'This photo could not be loaded.');
    await mend();
    await press(page, 'Try again');
    await page
      .getByRole('img', { name: /^Photo from/ })
      .locator('img')
      .waitFor({ state: 'attached' });
    await page.getByRole('progressbar').waitFor({ state: 'detached' });
    await goBack(page);

    const answer = await hang('GET /photos/*');
    await click(photos(page).nth(4));
    await page.getByRole('progressbar').waitFor();
    await goBack(page);
    await arrivesAt(page, 'PatientPhotos');
    await answer();
  },
  atList('drlim'),
);

journey(
  'the plans of a running, a completed and a waiting patient, and a video',
  async (page) => {
    const openPlan = async (name: string) => {
      await click(patient(page, name));
      await press(page, 'Treatment Plan');
      await button(page, 'Top View').waitFor();
    };
    const backToList = async () => {
      await goBack(page);
      await arrivesAt(page, 'PatientPhotos');
      await goBack(page);
    };

    await openPlan('Wira Tan');
    await seesExactly(page, '8/20');
    await seesExactly(page, /^Next aligner switch: \w{3} \d\d, \d{4}$/);
    await eventually(async () =>
      assert.equal(await page.getByRole('progressbar').getAttribute('aria-valuenow'), '40'),
    );
    await checkAccessibility(page);
    await press(page, 'Left View');
    await click(button(page, 'Play').first());
    await untilTrue(page, `document.querySelector('video[src*="view=left"]')?.currentTime > 0`);
    await checkAccessibility(page);
    await tapArrowTwice(page);
    await page.locator('video').waitFor({ state: 'detached' });
    await backToList();

    await openPlan('Winnie Cheung');
    await seesExactly(page, /^Treatment ended: /);
    await seesNo(page.getByText('Next aligner switch:'));
    await backToList();

    for (const name of ['Ploy Srisuk', 'Dewi Lestari']) {
      await openPlan(name);
      await seesExactly(page, 'Treatment is yet to be started');
      await backToList();
    }
  },
  atList('drlim'),
);

journey(
  'the opened patient is never saved on the device, and is forgotten with the list',
  async (page) => {
    await click(patient(page, 'Wira Tan'));
    await photos(page).first().waitFor();
    assert.doesNotMatch(await page.evaluate<string>('JSON.stringify(localStorage)'), /wira/i);
    await goBack(page);
    await arrivesAt(page, 'Patients');
    await goBack(page);
    await arrivesAt(page, 'NewHome');
    await button(page, 'Profile').waitFor();
    // With the web application, somebody with a treatment has this tab.
    await button(page, 'Photos').waitFor({ state: 'detached' });
  },
  {
    ...atList('drlim'),
    setUp: () => askBackend('POST', '/dev/web-application', { enabled: true }),
  },
);

journey(
  'a session that ends over an open photo leaves nothing of the patient, in the cache either',
  async (page) => {
    const fetched = page.waitForRequest(/\/photos\//);
    await click(patient(page, 'Wira Tan'));
    await click(photos(page).first());
    const picture = page.getByRole('img', { name: /^Photo from/ }).locator('img');
    const address = await picture.getAttribute('src');
    const isAtHand = () =>
      page.evaluate(`fetch(${JSON.stringify(address)}).then(() => true, () => false)`);
    await eventually(async () => assert.equal(await isAtHand(), true));
    // What a browser sends for a request that goes past its cache.
    assert.equal(await (await fetched).headerValue('cache-control'), 'no-cache');

    await askBackend('POST', '/dev/forget-refresh-tokens');
    await askBackend('POST', '/dev/expire-sessions');
    await turnTo(page, 'hidden');
    await turnTo(page, 'visible');
    await untilTrue(page, `!document.body.textContent.includes('Wira')`);
    await eventually(async () => assert.equal(await isAtHand(), false));
    const kept = 'JSON.stringify([localStorage, sessionStorage, history.state, location.href])';
    assert.doesNotMatch(await page.evaluate<string>(kept), /wira/i);
  },
  atList('drlim'),
);
