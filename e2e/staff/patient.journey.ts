import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, turnTo } from '../app';
import { fail, hang, requestsTo, waitForRequests } from '../requests';
import { atList, button, closeAlert, goBack, patient, sees, shows } from './steps';

const FLAG = 'POST /control-panel/v1/treatment/is-flag';
const photos = (page: Page) => button(page, /^Photos \d/);

journey(
  'a starred patient is marked in the list and found by the filter; a failed toggle leaves the star',
  async (page) => {
    await patient(page, 'Wira Tan').click();
    const star = page.getByRole('switch');
    const answer = await hang(FLAG);
    await star.click();
    await waitForRequests(FLAG);
    await star.click();
    await answer();
    await page.getByRole('switch', { checked: true }).waitFor();
    assert.equal((await requestsTo(FLAG)).length, 1);

    await fail(FLAG, { times: 1 });
    await star.click();
    await closeAlert(page);
    assert.equal(await star.isChecked(), true);

    await goBack(page);
    await button(page, /^Wira Tan.*Starred Patients$/).waitFor();
    await button(page, 'Filter').click();
    await page.getByRole('checkbox', { name: 'Starred Patients' }).click();
    await button(page, 'Apply Filters').click();
    await patient(page, 'Hana Sato').waitFor({ state: 'detached' });
    await patient(page, 'Wira Tan').click();
    await page.getByRole('switch', { checked: true }).waitFor();
  },
  atList('farah'),
);

journey(
  'the third photo opens, zooms up to three times and pages on',
  async (page) => {
    await patient(page, 'Wira Tan').click();
    await closeAlert(page);
    await button(page, 'Try again').click();
    const third = (await photos(page).nth(2).getAttribute('aria-label')) ?? '';
    await checkAccessibility(page);
    await photos(page).nth(2).click();
    await sees(page, '3 / 7');
    await page.getByRole('progressbar').waitFor({ state: 'detached' });
    await checkAccessibility(page);

    const picture = page.getByRole('img', { name: third });
    for (let presses = 0; presses < 8; presses++) await picture.press('+');
    assert.equal(Math.round((await picture.locator('> div').boundingBox())?.width ?? 0), 3 * 390);
    await button(page, 'Next photo').click();
    await sees(page, '4 / 7');
    await page.goBack();
    await shows(page, 'PatientPhotos');
    assert.equal((await requestsTo('/control-panel/v1/chat/media/list/*')).length, 2);
  },
  { ...atList('drlim'), setUp: () => fail('/control-panel/v1/chat/media/list/*', { times: 1 }) },
);

journey(
  'a photo that fails says so and is tried again; one that hangs leaves the way back open',
  async (page) => {
    const mend = await fail('GET /photos/*');
    await patient(page, 'Wira Tan').click();
    await photos(page).first().click();
    await button(page, 'Try again').waitFor();
    await sees(page, 'This photo could not be loaded.');
    await mend();
    await button(page, 'Try again').click();
    await page
      .getByRole('img', { name: /^Photos/ })
      .locator('img')
      .waitFor({ state: 'attached' });
    await page.getByRole('progressbar').waitFor({ state: 'detached' });
    await goBack(page);

    const answer = await hang('GET /photos/*');
    await photos(page).nth(4).click();
    await page.getByRole('progressbar').waitFor();
    await goBack(page);
    await shows(page, 'PatientPhotos');
    await answer();
  },
  atList('drlim'),
);

journey(
  'the plans of a running, a completed and a waiting patient, and a video',
  async (page) => {
    const openPlan = async (name: string) => {
      await patient(page, name).click();
      await button(page, 'Treatment Plan').click();
      await button(page, 'Top View').waitFor();
    };
    const backToList = async () => {
      await goBack(page);
      await shows(page, 'PatientPhotos');
      await goBack(page);
    };

    await openPlan('Wira Tan');
    await sees(page, '8/20');
    await sees(page, /^Next aligner switch: \w{3} \d\d, \d{4}$/);
    assert.equal(await page.getByRole('progressbar').getAttribute('aria-valuenow'), '40');
    await checkAccessibility(page);
    await button(page, 'Left View').click();
    await button(page, 'Play').first().click();
    await page.waitForFunction(
      `document.querySelector('video[src*="view=left"]')?.currentTime > 0`,
    );
    await checkAccessibility(page);
    await goBack(page);
    await page.locator('video').waitFor({ state: 'detached' });
    await backToList();

    await openPlan('Winnie Cheung');
    await sees(page, /^Treatment ended: /);
    assert.equal(await page.getByText('Next aligner switch:').count(), 0);
    await backToList();

    for (const name of ['Ploy Srisuk', 'Dewi Lestari']) {
      await openPlan(name);
      await sees(page, 'Treatment is yet to be started');
      await backToList();
    }
  },
  atList('drlim'),
);

journey(
  'the opened patient is never saved on the device, and is forgotten with the list',
  async (page) => {
    await patient(page, 'Wira Tan').click();
    await photos(page).first().waitFor();
    assert.doesNotMatch(await page.evaluate<string>('JSON.stringify(localStorage)'), /wira/i);
    await goBack(page);
    await shows(page, 'Patients');
    await goBack(page);
    await shows(page, 'NewHome');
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
    await patient(page, 'Wira Tan').click();
    await photos(page).first().click();
    const picture = page.getByRole('img', { name: /^Photos/ }).locator('img');
    const address = await picture.getAttribute('src');
    const isAtHand = () =>
      page.evaluate(`fetch(${JSON.stringify(address)}).then(() => true, () => false)`);
    assert.equal(await isAtHand(), true);
    // What a browser sends for a request that goes past its cache.
    assert.equal(await (await fetched).headerValue('cache-control'), 'no-cache');

    await askBackend('POST', '/dev/expire-sessions');
    await askBackend('POST', '/dev/forget-refresh-tokens');
    await turnTo(page, 'hidden');
    await turnTo(page, 'visible');
    await page.waitForFunction(`!document.body.textContent.includes('Wira')`);
    assert.equal(await isAtHand(), false);
    const kept = 'JSON.stringify([localStorage, sessionStorage, history.state, location.href])';
    assert.doesNotMatch(await page.evaluate<string>(kept), /wira/i);
  },
  atList('drlim'),
);
