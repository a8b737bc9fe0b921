import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { journey, openRoute, passTime } from '../app';
import { untilTrue } from '../eventually';
import { answerLoosely, fail, hang, loseReply, requestsTo, waitForRequests } from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  dismissAlert,
  goBack,
  press,
  sees,
  seesCount,
  seesDisabled,
  seesNo,
} from '../steps';
import {
  box,
  checkIn,
  checkIns,
  firstVisit,
  following,
  laterVisit,
  setTime,
  turnHours,
  USER_HABITS,
  waitForReminders,
  withoutHabits,
} from './steps';

const TIMES = 'PATCH /ums/v1/users/*/habit-reminders';
const VIDEO = '/videos/habit-intro.mp4';
const video = `document.querySelector('video')`;

journey(
  'from the video to three habits with ten reminders, and the first check-in a day later',
  async (page) => {
    await arrivesAt(page, 'OnBoardingWithMedia');
    await untilTrue(page, `${video}?.currentTime > 0 && ${video}.muted`);
    await press(page, 'Pause');
    await untilTrue(page, `${video}.paused`);
    await press(page, 'Sound on');
    await checkAccessibility(page);
    await page.evaluate(`${video}.currentTime = ${video}.duration - 0.2`);
    await press(page, 'Play');
    await button(page, 'Next').waitFor();
    await press(page, 'Play again');
    await untilTrue(page, `!${video}.paused && ${video}.currentTime < 7 && !${video}.muted`);
    await press(page, 'Skip');

    await sees(page, 'What is habit hacking?');
    await checkAccessibility(page);
    await press(page, 'Get started!');
    for (const name of ['Sleep eight hours', 'A habit of my own', 'Floss every day'])
      await click(box(page, name));
    await seesDisabled(button(page, 'Next'));
    await page.getByPlaceholder('Describe your habit').fill('Walk to work');
    await press(page, 'Drink more water');
    await sees(page, 'A glass after each brushing');
    await checkAccessibility(page);
    await press(page, 'Next');

    await setTime(page, 'AM');
    await seesDisabled(button(page, 'Next'));
    await setTime(page, 'PM');
    await checkAccessibility(page);
    await button(page, 'Next').dblclick();
    await checkIn(page, 'Walk to work').waitFor();
    await seesCount(checkIns(page), 3);
    await waitForReminders(page, 10);
    assert.deepEqual(
      (await requestsTo(`POST ${USER_HABITS}`)).map(({ body }) => body),
      [
        {
          userId: 'mei',
          habitIds: ['habit-sleep', 'habit-floss'],
          customUserHabit: { name: 'CUSTOM', title: 'Walk to work', description: 'Walk to work' },
        },
      ],
    );

    await click(checkIn(page, 'Walk to work'));
    await sees(page, 'Habit tracking begins tomorrow');
    await checkIn(page, 'Walk to work').waitFor();
    assert.deepEqual(await requestsTo(`POST ${USER_HABITS}/*/log`), []);
    await passTime(page, { until: '06:00' });
    await click(checkIn(page, 'Walk to work'));
    await sees(page, '1/21 days');
  },
  { ...laterVisit, ...withoutHabits, signedInAs: 'mei', setUp: answerLoosely },
);

journey(
  'with times but no habits, neither the guide nor a broken video keeps anybody from choosing one',
  async (page) => {
    await sees(page, 'This video is not available');
    await press(page, 'Skip');
    await press(page, 'Get started!');
    await press(page, 'OK');
    await press(page, 'Try again');
    await box(page, 'Floss every day').waitFor();
    await browserBack(page);
    await arrivesAt(page, 'Habits');
    await browserBack(page);
    await arrivesAt(page, 'MyProfile');
    await page.getByText('Blog', { exact: true }).waitFor();
  },
  {
    ...firstVisit,
    ...withoutHabits,
    setUp: () =>
      Promise.all([following(), fail(VIDEO), fail('/habit-tracker/v3/habits/', { times: 1 })]),
  },
);

journey(
  'a fourth habit is the last, and is added once however often saving fails',
  async (page) => {
    await press(page, 'Choose your habit');
    await click(box(page, 'Read ten pages'));
    await press(page, 'For more info');
    await button(page, 'Get started!').waitFor();
    await browserBack(page);
    await click(box(page, 'Sleep eight hours'));
    await sees(page, '5th parallel habit');
    await seesCount(page.getByRole('checkbox', { checked: true }), 1);
    await press(page, 'Next');
    await setTime(page, 'AM', 1);

    for (const spoil of [
      () => fail(`POST ${USER_HABITS}`, { times: 1 }),
      () => Promise.all([loseReply(`POST ${USER_HABITS}`), fail(TIMES, { times: 1 })]),
    ]) {
      await spoil();
      await press(page, 'Next');
      await press(page, 'OK');
      await sees(page, '08:30 am');
      await waitForReminders(page, 0);
    }
    await press(page, 'Next');
    await checkIn(page, 'Read ten pages').waitFor();
    await waitForReminders(page, 10);
    await seesCount(checkIns(page), 4);
    assert.equal((await requestsTo(`POST ${USER_HABITS}`)).length, 2);
    await seesNo(button(page, 'Choose your habit'));
  },
  {
    ...laterVisit,
    setUp: () => following(...['FLOSS', 'WATER', 'STRETCH'].map((name) => ({ name, streak: 2 }))),
  },
);

journey(
  'a slow save can be begun again and adds the habit once; whoever has gone back to the habits sees it come',
  async (page) => {
    const end = await hang(`POST ${USER_HABITS}`);
    await press(page, 'Choose your habit');
    await click(box(page, 'Read ten pages'));
    await press(page, 'Next');
    await arrivesAt(page, 'HabitReminder');
    await press(page, 'Next');
    await waitForRequests(`POST ${USER_HABITS}`);

    await press(page, 'Back');
    await arrivesAt(page, 'HabitSelector');
    await press(page, 'Next');
    await arrivesAt(page, 'HabitReminder');
    await press(page, 'Next');
    await page.getByRole('progressbar', { name: 'Loading' }).waitFor();
    await end();
    await checkIn(page, 'Read ten pages').waitFor();
    assert.equal((await requestsTo(`POST ${USER_HABITS}`)).length, 1);

    const endNext = await hang(`POST ${USER_HABITS}`);
    await press(page, 'Choose your habit');
    await click(box(page, 'Sleep eight hours'));
    await press(page, 'Next');
    await arrivesAt(page, 'HabitReminder');
    await press(page, 'Next');
    await waitForRequests(`POST ${USER_HABITS}`, 2);
    await browserBack(page);
    await arrivesAt(page, 'HabitSelector');
    await browserBack(page);
    await arrivesAt(page, 'MyHabits');
    await endNext();
    await checkIn(page, 'Sleep eight hours').waitFor();
  },
  { ...laterVisit, setUp: () => following({ name: 'FLOSS', streak: 2 }) },
);

journey(
  'sleep, chosen a second time, is still the only habit and keeps its own reminders',
  async (page) => {
    await press(page, 'Choose your habit');
    await click(box(page, 'Sleep eight hours'));
    await press(page, 'Next');
    await arrivesAt(page, 'HabitReminder');
    await press(page, 'Next');
    await arrivesAt(page, 'MyHabits');
    await waitForReminders(page, 8);
    assert.deepEqual(await requestsTo(`POST ${USER_HABITS}`), []);
  },
  { ...laterVisit, setUp: () => following({ name: 'SLEEP', streak: 2 }) },
);

journey(
  'a reminder comes at the edited time, and none at the old one',
  async (page) => {
    await press(page, 'Edit');
    await press(page, 'Next');
    await waitForReminders(page, 9);

    await press(page, 'Edit');
    await turnHours(page, 'AM', 2);
    await checkAccessibility(page);
    await press(page, 'Close');
    await setTime(page, 'PM', 1);
    await press(page, 'Next');
    await checkIns(page).first().waitFor();
    await untilTrue(page, `localStorage.scheduled_notifications.includes('T14:15')`);
    await waitForReminders(page, 9);
    assert.deepEqual((await requestsTo(TIMES))[1]?.body, {
      habitReminderTimeAM: '07:30',
      habitReminderTimePM: '22:15',
    });

    await passTime(page, { until: '21:30' });
    await waitForReminders(page, 9);
    await passTime(page, { until: '22:15' });
    await page.getByRole('alert').getByText('Update progress').waitFor();
    await waitForReminders(page, 8);
  },
  laterVisit,
);

journey(
  'new reminder times hold although their answer is lost, or the profile does not come',
  async (page) => {
    const isSetTo = (time: string) =>
      untilTrue(page, `localStorage.scheduled_notifications?.includes('T${time}')`);
    await press(page, 'Edit');
    await setTime(page, 'PM', 1);
    await loseReply(TIMES);
    await press(page, 'Next');
    await isSetTo('14:15');

    await press(page, 'Edit');
    await setTime(page, 'PM', 1);
    await loseReply(TIMES);
    const reconnect = await fail('GET /ums/v1/users/profile');
    await press(page, 'Next');
    await dismissAlert(page);
    await reconnect();
    await goBack(page);
    await isSetTo('15:15');

    await fail('GET /ums/v1/users/profile');
    await press(page, 'Edit');
    await setTime(page, 'PM', 1);
    await press(page, 'Next');
    await isSetTo('04:15');
    await waitForReminders(page, 9);
    await click(checkIn(page, 'Floss every day'));
    await waitForReminders(page, 10);
    await isSetTo('04:15');
  },
  laterVisit,
);

journey(
  'the reminders of a new habit begin tomorrow, also where its connection broke off',
  async (page) => {
    await press(page, 'Skip');
    await press(page, 'Get started!');
    await click(box(page, 'Floss every day'));
    await press(page, 'Next');
    await setTime(page, 'AM');
    await setTime(page, 'PM');
    await loseReply(TIMES);
    const reconnect = await fail('GET /ums/v1/users/profile');
    await press(page, 'Next');
    await dismissAlert(page);
    await reconnect();
    await openRoute(page, { name: 'MyHabits' });
    await waitForReminders(page, 10);
  },
  { ...laterVisit, ...withoutHabits, signedInAs: 'mei' },
);

journey(
  'a video that never comes can be skipped, and the explainer leads back to the habits',
  async (page) => {
    const end = await hang(VIDEO);
    await press(page, 'How it works');
    await arrivesAt(page, 'OnBoardingWithMedia');
    await press(page, 'Skip');
    await sees(page, 'What is habit hacking?');
    await browserBack(page);
    await arrivesAt(page, 'MyHabits');
    await end();
  },
  laterVisit,
);
