import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { journey, openRoute, passTime, turnTo } from '../app';
import { fail, requestsTo, waitForRequests } from '../requests';
import {
  button,
  checkIn,
  firstVisit,
  following,
  laterVisit,
  sees,
  shows,
  USER_HABITS,
  waitForReminders,
} from './steps';

const LOG = `${USER_HABITS}/*/log` as const;
const FLOSS = 'Floss every day';

journey(
  'the guide shows its five steps once, and Back walks through them',
  async (page) => {
    await sees(page, 'Tap here every day');
    await checkAccessibility(page);
    await button(page, 'Next').click();
    await button(page, 'Next').click();
    await sees(page, 'Tap a habit to see your progress');
    await checkAccessibility(page);
    await page.goBack();
    await page.getByText('Tap a habit to see your progress').waitFor({ state: 'detached' });
    await button(page, 'Next').click();
    await button(page, 'Next').click();
    await sees(page, 'Tap here to add more habits');
    const place = await page.getByTestId('guide-add-icon').elementHandle();
    const heading = await page.getByText('Current habits').boundingBox();
    assert.ok(heading);
    await page.waitForFunction(
      ([icon, middle]) => Math.abs(icon.getBoundingClientRect().y + 22 - middle) < 2,
      [place, heading.y + heading.height / 2] as const,
    );
    await button(page, 'Next').click();
    await sees(page, 'And voila!');
    await button(page, 'Next').click();
    await page.getByText('Blog', { exact: true }).waitFor();

    await openRoute(page, { name: 'MyHabits' });
    await button(page, 'Edit').click();
    await shows(page, 'HabitReminder');
  },
  firstVisit,
);

journey(
  'a check-in fails, is accepted under confetti, and counts once a day',
  async (page) => {
    await button(page, 'OK').click();
    await button(page, 'Try again').click();
    await sees(page, '14/21 days');
    await checkAccessibility(page);

    await fail(`POST ${LOG}`, { times: 1, noAnswer: true });
    await checkIn(page, FLOSS).click();
    await button(page, 'OK').click();
    await checkIn(page, FLOSS).click();
    await page.getByTestId('confetti').waitFor();
    await sees(page, '15/21 days');
    await page.getByTestId('confetti').waitFor({ state: 'detached' });
    await waitForReminders(page, 10);

    await checkIn(page, FLOSS).click();
    await sees(page, 'You’ve checked in for today!');
    assert.equal(await button(page, 'OK').count(), 0);
    await sees(page, '15/21 days');
  },
  {
    ...laterVisit,
    device: { reducedMotion: 'no-preference' },
    setUp: () => fail(`GET ${USER_HABITS}`, { times: 1 }),
  },
);

journey(
  'one card at a time shows its days, and an inactive habit can be taken up again',
  async (page) => {
    const open = page.getByRole('button', { expanded: true });
    await fail(`GET ${LOG}`, { times: 1 });
    await button(page, 'Drink more water').click();
    await button(page, 'OK').click();
    await button(page, FLOSS).click();
    await waitForRequests(`GET ${LOG}`, 2);
    assert.deepEqual(await open.allTextContents(), [FLOSS]);
    await checkAccessibility(page);

    const fetches = (await requestsTo(`GET ${USER_HABITS}`)).length;
    await turnTo(page, 'hidden');
    await turnTo(page, 'visible');
    await open.waitFor({ state: 'detached' });
    assert.equal((await requestsTo(`GET ${USER_HABITS}`)).length, fetches + 1);

    await sees(page, 'You have not checked in for 7 days');
    await checkIn(page, 'Stretch for five minutes').click();
    await sees(page, /^1\/21 days/);
  },
  laterVisit,
);

journey(
  'reminders are renewed even after leaving, and end with the 21st day of the only habit',
  async (page) => {
    await checkIn(page, FLOSS).click();
    await button(page, 'Back Icon').click();
    await waitForReminders(page, 10);

    await passTime(page, { until: '06:00' });
    await openRoute(page, { name: 'MyHabits' });
    await sees(page, '20/21 days');
    await checkIn(page, FLOSS).click();
    await sees(page, /^COMPLETED$/);
    await waitForReminders(page, 0);
    assert.equal(await button(page, 'Edit').count(), 0);
  },
  { ...laterVisit, setUp: () => following({ name: 'FLOSS', streak: 19 }) },
);

journey(
  'a reminder that opens the dashboard shows for a moment, and the arrow leads home',
  async (page) => {
    const reminderData = { title: 'Time to floss', message: 'One more step' };
    await openRoute(page, { name: 'MyHabits', params: { comingFrom: 'NewHome', reminderData } });
    await sees(page, 'One more step');
    await page.getByText('One more step').waitFor({ state: 'detached' });
    await button(page, 'Back Icon').click();
    await shows(page, 'NewHome');
  },
  laterVisit,
);
