import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, turnTo } from '../app';
import { untilTrue } from '../eventually';
import { fail, requestsTo, waitForRequests } from '../requests';
import {
  arrivesAt,
  button,
  click,
  eventually,
  goBack,
  press,
  pressEnter,
  seesChecked,
  seesCount,
  seesExactly,
  seesNo,
  seesValue,
} from '../steps';
import {
  atList,
  closeAlert,
  LIST,
  list,
  names,
  patient,
  queries,
  scrollThrough,
  search,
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
    await seesCount(page.getByRole('tab'), 3);
    await seesNo(button(page, /^Notifications/));
    await checkAccessibility(page);

    // Typed but not submitted, it is no part of this list.
    await page.getByRole('textbox').fill('Wira');
    assert.equal((await scrollThrough(page, 0, 120)).labels.length, 120);

    await list(page, 1).evaluate((element) => element.scrollIntoView());
    await page.getByRole('tab', { name: 'In progress', selected: true }).waitFor();
    await seesValue(page.getByRole('textbox'), '');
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
  'a list that was loaded anew while a patient was open stands where it stood, and scrolls on without a jump',
  async (page) => {
    await scrollThrough(page, 0, 120);
    const place = () => list(page).evaluate((element) => element.scrollTop);
    const before = await place();
    await click(list(page).getByTestId('patient').last());
    await click(page.getByRole('switch'));
    await seesChecked(page.getByRole('switch'));
    const loads = (await requestsTo(LIST)).length;
    await turnTo(page, 'hidden');
    await turnTo(page, 'visible');
    // All pages, and the four further slices of this one.
    await waitForRequests(LIST, loads + 7);
    await goBack(page);
    await list(page).waitFor();
    assert.equal(await place(), before);
    const opened = list(page).getByTestId('patient').last();
    await opened.getByRole('img', { name: 'Starred Patients' }).waitFor();
    const jumps = await page.evaluate<string[]>(`(async () => {
      const list = document.querySelector('[data-testid="patients-0"]');
      const jumps = [];
      for (let step = 0, last = list.scrollTop; step < 40; step++) {
        list.scrollTop -= 100;
        await new Promise((resolve) => setTimeout(resolve, 50));
        if (list.scrollTop > last) jumps.push(last + ' to ' + list.scrollTop);
        last = list.scrollTop;
      }
      return jumps;
    })()`);
    assert.deepEqual(jumps, []);
  },
  { ...atList('drlim'), setUp: () => askBackend('POST', '/dev/patients', { count: 120 }) },
);

journey(
  'searching, clearing, changing tabs and refreshing; a failed load keeps the rows',
  async (page) => {
    await queries(3);
    await search(page, 'winnie');
    await patient(page, 'Wira Tan').waitFor({ state: 'detached' });
    await eventually(async () => assert.deepEqual(await names(page), ['Winnie Cheung']));
    await queries(6);
    await press(page, 'Clear search');
    await patient(page, 'Wira Tan').waitFor();
    await queries(9);

    await search(page, 'nobody');
    await seesExactly(page, 'No patient has been assigned');
    await queries(12);
    await click(page.getByRole('tab', { name: 'Completed' }));
    await patient(page, 'Winnie Cheung').waitFor();
    await seesValue(page.getByRole('textbox'), '');
    await checkAccessibility(page);

    // Swiped to, a page shows what its rows answer.
    await page
      .getByText('No patient has been assigned')
      .first()
      .evaluate((element) => element.scrollIntoView());
    await seesValue(page.getByRole('textbox'), 'nobody');
    await list(page, 2).evaluate((element) => element.scrollIntoView());
    await seesValue(page.getByRole('textbox'), '');

    await fail(LIST, { times: 1 });
    await pressEnter(button(page, 'Refresh'));
    await closeAlert(page);
    await patient(page, 'Winnie Cheung').waitFor();
    await press(page, 'Try again');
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
    await seesNo(page.getByText('No patient has been assigned'));
    await press(page, 'Try again');
    await queries(4);

    await fail(LIST, { times: 1 });
    await untilTrue(
      page,
      `(
      document.querySelector('[data-testid="patients-0"]').scrollTop += 100,
      document.querySelector('[role="alertdialog"]') !== null
    )`,
    );
    await closeAlert(page);
    await press(page, 'Try again');
    await scrollThrough(page, 0, 100);
  },
  { ...atList('drlim'), setUp: () => fail(LIST, { times: 1 }) },
);

journey(
  'the bell of an employee opens the inbox; Back leads to the list, and then home',
  async (page) => {
    await press(page, 'Notifications, 2');
    await arrivesAt(page, 'Notifications');
    await seesExactly(page, 'New photos to look at');
    await click(button(page, 'Back Icon').last());
    await arrivesAt(page, 'Patients');
    await patient(page, 'Wira Tan').waitFor();
    await goBack(page);
    await arrivesAt(page, 'NewHome');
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
    await click(
      page.getByRole('alertdialog', { name: 'Something went wrong' }).getByRole('button'),
    );
    await seesExactly(page, 'Please check your internet Connection');
    await eventually(async () => assert.ok((await names(page)).includes('Hana Sato')));
  },
  atList('drlim'),
);
