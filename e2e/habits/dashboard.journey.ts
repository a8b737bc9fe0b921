import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { journey, notStarted, openRoute, passTime, turnTo } from '../app';
import { fail, hang, loseReply, requestsTo, waitForRequests } from '../requests';
import {
  arrivesAt,
  boxOf,
  browserBack,
  button,
  click,
  dismissAlert,
  eventually,
  press,
  sees,
  seesCount,
  seesNo,
} from '../steps';
import { checkIn, firstVisit, following, laterVisit, USER_HABITS, waitForReminders } from './steps';

const LOG = `${USER_HABITS}/*/log` as const;
const FLOSS = 'Floss every day';

journey(
  'the guide shows its five steps once, and Back walks through them',
  async (page) => {
    await sees(page, 'Tap here every day');
    await checkAccessibility(page);
    await press(page, 'Next');
    await press(page, 'Next');
    await sees(page, 'Tap a habit to see your progress');
    await checkAccessibility(page);
    await browserBack(page);
    await page.getByText('Tap a habit to see your progress').waitFor({ state: 'detached' });
    await press(page, 'Next');
    await press(page, 'Next');
    await sees(page, 'Tap here to add more habits');
    const place = await page.getByTestId('guide-add-icon').elementHandle();
    const heading = await boxOf(page.getByText('Current habits'));
    await page.waitForFunction(
      ([icon, middle]) => Math.abs(icon.getBoundingClientRect().y + 22 - middle) < 2,
      [place, heading.y + heading.height / 2] as const,
    );
    await press(page, 'Next');
    await sees(page, 'And voila!');
    await press(page, 'Next');
    await page.getByText('Blog', { exact: true }).waitFor();

    await openRoute(page, { name: 'MyHabits' });
    await press(page, 'Edit');
    await arrivesAt(page, 'HabitReminder');
  },
  firstVisit,
);

journey(
  'a check-in fails, is accepted under confetti, and counts once a day',
  async (page) => {
    await press(page, 'OK');
    await press(page, 'Try again');
    await sees(page, '14/21 days');
    await checkAccessibility(page);

    await fail(`POST ${LOG}`, { times: 1, noAnswer: true });
    await click(checkIn(page, FLOSS));
    await press(page, 'OK');
    await click(checkIn(page, FLOSS));
    await page.getByTestId('confetti').waitFor();
    await sees(page, '15/21 days');
    await page.getByTestId('confetti').waitFor({ state: 'detached' });
    await waitForReminders(page, 10);

    await click(checkIn(page, FLOSS));
    await sees(page, 'You’ve checked in for today!');
    await seesNo(button(page, 'OK'));
    await sees(page, '15/21 days');

    await passTime(page, { until: '06:00' });
    await loseReply(`POST ${LOG}`);
    await click(checkIn(page, FLOSS));
    await sees(page, '16/21 days');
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
    await press(page, 'Drink more water');
    await press(page, 'OK');
    await press(page, FLOSS);
    await waitForRequests(`GET ${LOG}`, 2);
    await eventually(async () => assert.deepEqual(await open.allTextContents(), [FLOSS]));
    await checkAccessibility(page);

    const fetches = (await requestsTo(`GET ${USER_HABITS}`)).length;
    await turnTo(page, 'hidden');
    await turnTo(page, 'visible');
    await open.waitFor({ state: 'detached' });
    assert.equal((await requestsTo(`GET ${USER_HABITS}`)).length, fetches + 1);

    await sees(page, 'You have not checked in for 7 days');
    await click(checkIn(page, 'Stretch for five minutes'));
    await sees(page, /^1\/21 days/);
  },
  laterVisit,
);

journey(
  'reminders are renewed even after leaving, and end with the 21st day of the last two habits',
  async (page) => {
    const answer = await hang(`POST ${LOG}`);
    await click(checkIn(page, FLOSS));
    await press(page, 'Back Icon');
    await answer();
    await waitForReminders(page, 10);

    await passTime(page, { until: '06:00' });
    await openRoute(page, { name: 'MyHabits' });
    await seesCount(page.getByText('20/21 days'), 2);
    await click(checkIn(page, FLOSS));
    await click(checkIn(page, 'Drink more water'));
    await seesCount(page.getByText(/^COMPLETED$/), 2);
    await waitForReminders(page, 0);
    await seesNo(button(page, 'Edit'));

    await press(page, /^Tap here to add more habits/);
    await arrivesAt(page, 'HabitSelector');
  },
  {
    ...laterVisit,
    setUp: () =>
      following({ name: 'FLOSS', streak: 19 }, { name: 'WATER', streak: 20, daysAgo: 0 }),
  },
);

journey(
  'reminders follow a check-in that arrives late, and end although nobody heard of the last one',
  async (page) => {
    await press(page, 'Edit');
    await press(page, 'Next');
    await waitForReminders(page, 9);

    const arrive = await hang(`POST ${LOG}`);
    await click(checkIn(page, FLOSS));
    await waitForRequests(`POST ${LOG}`);
    await passTime(page, { seconds: 31 });
    await dismissAlert(page, 'Not confirmed yet');
    await arrive();
    await passTime(page, { seconds: 15 });
    await waitForReminders(page, 10);

    await loseReply(`POST ${LOG}`);
    await fail(`GET ${LOG}`);
    await click(checkIn(page, 'Drink more water'));
    await dismissAlert(page);
    await openRoute(page, { name: 'MyHabits' });
    await waitForReminders(page, 0);
  },
  {
    ...laterVisit,
    setUp: () => following({ name: 'FLOSS', streak: 20 }, { name: 'WATER', streak: 20 }),
  },
);

journey(
  'a reminder that opens the dashboard shows for a moment, and the arrow leads home',
  async (page) => {
    const reminderData = { title: 'Time to floss', message: 'One more step' };
    await Promise.all([
      openRoute(page, { name: 'MyHabits', params: { comingFrom: 'NewHome', reminderData } }),
      sees(page, 'One more step'),
    ]);
    await page.getByText('One more step').waitFor({ state: 'detached' });
    await press(page, 'Back Icon');
    await arrivesAt(page, 'NewHome');
  },
  { ...laterVisit, ...notStarted },
);
