import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, turnTo } from '../app';
import { fail, requestsTo } from '../requests';
import {
  atList,
  button,
  closeAlert,
  goBack,
  LIST,
  list,
  names,
  patient,
  queries,
  scrollThrough,
  search,
  sees,
  shows,
} from './steps';

journey(
  'a doctor has three pages and no bell, and scrolls through every patient once',
  async (page) => {
    await patient(page, 'Wira Tan Aligner 8/20').waitFor();
    const chain = await queries(3);
    assert.deepEqual(
      chain.map((query) => query.treatment_status),
      [null, 'INPROGRESS', 'COMPLETED'],
    );
    assert.equal(await page.getByRole('tab').count(), 3);
    assert.equal(await button(page, /^Notifications/).count(), 0);
    await checkAccessibility(page);

    // Typed but not submitted, it is no part of this list.
    await page.getByRole('textbox').fill('Wira');
    assert.equal((await scrollThrough(page, 0, 120)).labels.length, 120);

    await list(page, 1).evaluate((element) => element.scrollIntoView());
    await page.getByRole('tab', { name: 'In progress', selected: true }).waitFor();
    assert.equal(await page.getByRole('textbox').inputValue(), 'Wira');
    const { labels } = await scrollThrough(page, 1, 51);
    assert.ok(labels.every((label) => label.includes('Aligner')));
    const firstSlices = (await requestsTo(LIST)).filter(({ path }) => path.endsWith('/0'));
    assert.equal(firstSlices.length, 3);
  },
  { ...atList('drlim'), setUp: () => askBackend('POST', '/dev/patients', { count: 120 }) },
);

journey(
  'of 1,000 patients only the rows near the window are drawn',
  async (page) => {
    const { labels, mostDrawn } = await scrollThrough(page, 0, 1000);
    assert.equal(labels.length, 1000);
    assert.ok(mostDrawn < 100, `${mostDrawn} rows were drawn at once`);
  },
  { ...atList('drlim'), setUp: () => askBackend('POST', '/dev/patients', { count: 1000 }) },
);

journey(
  'searching, clearing, changing tabs and refreshing; a failed load keeps the rows',
  async (page) => {
    await queries(3);
    await search(page, 'winnie');
    await patient(page, 'Wira Tan').waitFor({ state: 'detached' });
    assert.deepEqual(await names(page), ['Winnie Cheung']);
    await queries(6);
    await button(page, 'Clear search').click();
    await patient(page, 'Wira Tan').waitFor();
    await queries(9);

    await search(page, 'nobody');
    await sees(page, 'No patient has been assigned');
    await queries(12);
    await page.getByRole('tab', { name: 'Completed' }).click();
    await patient(page, 'Winnie Cheung').waitFor();
    assert.equal(await page.getByRole('textbox').inputValue(), '');
    await checkAccessibility(page);

    await fail(LIST, { times: 1 });
    await button(page, 'Refresh').press('Enter');
    await closeAlert(page);
    await patient(page, 'Winnie Cheung').waitFor();
    await button(page, 'Try again').click();
    await button(page, 'Try again').waitFor({ state: 'detached' });
    const ofCompleted = (await queries(15)).slice(12).map((query) => query.treatment_status);
    assert.deepEqual(ofCompleted, ['COMPLETED', 'COMPLETED', 'COMPLETED']);

    await turnTo(page, 'hidden');
    await turnTo(page, 'visible');
    assert.equal((await queries(18))[15]?.treatment_status, null);
  },
  atList('drlim'),
);

journey(
  'a list that cannot be loaded is not called empty, and a failed slice can be asked for again',
  async (page) => {
    await closeAlert(page);
    assert.equal(await page.getByText('No patient has been assigned').count(), 0);
    await button(page, 'Try again').click();
    await queries(4);

    await fail(LIST, { times: 1 });
    await page.waitForFunction(`(
      document.querySelector('[data-testid="patients-0"]').scrollTop += 100,
      document.querySelector('[role="alertdialog"]') !== null
    )`);
    await closeAlert(page);
    await button(page, 'Try again').click();
    await scrollThrough(page, 0, 100);
  },
  { ...atList('drlim'), setUp: () => fail(LIST, { times: 1 }) },
);

journey(
  'the bell of an employee opens the inbox; Back leads to the list, and then home',
  async (page) => {
    await button(page, 'Notifications, 2').click();
    await shows(page, 'Notifications');
    await sees(page, 'New photos to look at');
    await button(page, 'Back Icon').last().click();
    await shows(page, 'Patients');
    await patient(page, 'Wira Tan').waitFor();
    await goBack(page);
    await shows(page, 'NewHome');
  },
  atList('farah'),
);

journey(
  'without a connection the list says so, and keeps its rows',
  async (page) => {
    await queries(3);
    await page.context().setOffline(true);
    await turnTo(page, 'hidden');
    await turnTo(page, 'visible');
    // The request is sent all the same, and its own alert comes on top.
    await page
      .getByRole('alertdialog', { name: 'Something went wrong' })
      .getByRole('button')
      .click();
    await sees(page, 'Please check your internet Connection');
    assert.ok((await names(page)).includes('Hana Sato'));
  },
  atList('drlim'),
);
