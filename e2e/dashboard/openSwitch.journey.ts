import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, backendAddress, journey, openRoute, passTime } from '../app';
import { fail, hang, waitForRequests } from '../requests';
import { dismissAlert, press, sees, seesNo, storedItem } from '../steps';
import {
  goToScene,
  inScene,
  LOADS,
  onDashboard,
  pickEarliestDay,
  seesAligner,
  sendSwitchPhoto,
  swipe,
  SWITCHES,
  switchesSent,
} from './dashboardSteps';
import { changeTreatment, dayFromToday } from './startSteps';

/** So late that a switch dated back to its day leaves the next one due too: the server takes both. */
const twelveDaysLate = {
  ...onDashboard,
  setUp: async () => {
    await goToScene('switch overdue');
    await changeTreatment('wira', {
      last_aligner_date: await dayFromToday(-22),
      next_aligner_date: await dayFromToday(-12),
    });
  },
};

const switchDatedBack = async (page: Page) => {
  await swipe(page, 'Swipe to switch!');
  await pickEarliestDay(page);
  await press(page, 'Switch now');
};

/** As a browser does by itself when the connection closes without an answer. */
const sendTwice = (page: Page) =>
  page.route(
    '**/switch-aligner',
    async (route) => {
      const { pathname } = new URL(route.request().url());
      await route.fetch({ url: `${backendAddress()}${pathname}` });
      await route.continue();
    },
    { times: 1 },
  );

journey(
  'while a switch may still arrive no other is sent, after a restart neither, and then its photo is asked for',
  async (page) => {
    const letGo = await hang(SWITCHES, { times: 1 });
    await switchDatedBack(page);
    await waitForRequests(SWITCHES);
    await passTime(page, { seconds: 31 });
    await dismissAlert(page, 'Not confirmed yet');
    await press(page, 'Switch now');
    await dismissAlert(page, 'Not sent');
    await openRoute(page, { name: 'TMHome' });
    await switchDatedBack(page);
    await dismissAlert(page, 'Not sent');

    await letGo();
    await passTime(page, { seconds: 16 });
    await sendSwitchPhoto(page);
    await seesAligner(page, '6/12');
    assert.equal((await switchesSent()).length, 1);
  },
  twelveDaysLate,
);

journey(
  'a switch that the browser sent twice, and that went two aligners further, is for the care team',
  async (page) => {
    await sendTwice(page);
    await switchDatedBack(page);
    await dismissAlert(
      page,
      'Aligner #6 was to follow, but your treatment now stands at Aligner #7.',
    );
    await seesAligner(page, '7/12');
    await seesNo(page.getByText(/Flash your smile|Hurray/));
  },
  twelveDaysLate,
);

journey(
  'only the aligner that the switch was for counts as made, also where the second of two was refused',
  async (page) => {
    await sees(page, 'Swipe to switch!');
    // The back-end makes up the photos so far when it is first asked for them.
    const { userToken } = JSON.parse((await storedItem(page, 'secure_storage')) ?? '{}');
    const photos = '/control-panel/v1/chat/treatment/treatment-wira/8/SWITCH';
    await askBackend('GET', photos, undefined, userToken.replace('Bearer ', ''));
    await changeTreatment('wira', { current_aligner: 7, aligner_in_effect: 7 });
    await swipe(page, 'Swipe to switch!');
    await dismissAlert(page, 'Not time to switch yet');
    await seesAligner(page, '7/20');
    await seesNo(page.getByText(/Hurray/));

    await sendTwice(page);
    await swipe(page, 'Swipe to switch!');
    await sees(page, 'Flash your smile!');
    await seesAligner(page, '8/20');
    await seesNo(page.getByRole('alertdialog'));
  },
  onDashboard,
);

journey(
  'the photo of the first additional aligner is asked for although the answer to its switch was lost',
  async (page) => {
    await press(page, 'Close');
    await swipe(page, 'Swipe to switch!');
    const lose = await hang(SWITCHES, { times: 1, afterWork: true, noAnswer: true });
    await press(page, 'Switch now & upload');
    await waitForRequests(SWITCHES);
    const mend = await fail(LOADS, { noAnswer: true });
    await lose();
    await dismissAlert(page);
    await mend();
    await openRoute(page, { name: 'TMHome' });
    await sees(page, 'Flash your smile!');
  },
  inScene('additional aligners arrived'),
);

journey(
  'the reminder of a switch goes with its aligner, also where the app was closed before the answer came',
  async (page) => {
    await press(page, 'Remind me later');
    await press(page, 'Save');
    await page.getByText('Remind me in').waitFor({ state: 'hidden' });
    await hang(SWITCHES, { times: 1, afterWork: true });
    await swipe(page, 'Swipe to switch!');
    await waitForRequests(SWITCHES, 2);
    await openRoute(page, { name: 'NewHome' });
    await passTime(page, { minutes: 61 });
    await seesNo(page.getByText('are you ready to proceed?'));
  },
  onDashboard,
);

journey(
  'the sheet that asks for the day of a switch keeps its day over midnight',
  async (page) => {
    await swipe(page, 'Swipe to switch!');
    await sees(page, 'When did you switch aligner sets?');
    const today = await dayFromToday(0);
    await passTime(page, { until: '00:05' });
    await press(page, 'Switch now');
    await sees(page, 'Flash your smile!');
    assert.deepEqual(await switchesSent(), [{ skip_switch: false, switch_date: today }]);
  },
  { ...inScene('switch overdue'), at: '23:50' },
);
