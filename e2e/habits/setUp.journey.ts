import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { journey, passTime } from '../app';
import { fail, hang, loseReply, requestsTo, waitForRequests } from '../requests';
import {
  box,
  button,
  checkIn,
  checkIns,
  firstVisit,
  following,
  laterVisit,
  sees,
  setTime,
  shows,
  turnHours,
  USER_HABITS,
  waitForReminders,
} from './steps';

const TIMES = 'PATCH /ums/v1/users/*/habit-reminders';
const VIDEO = '/videos/habit-intro.mp4';
const video = `document.querySelector('video')`;

journey(
  'from the video to three habits with ten reminders, and the first check-in a day later',
  async (page) => {
    await shows(page, 'OnBoardingWithMedia');
    await page.waitForFunction(`${video}?.currentTime > 0 && ${video}.muted`);
    await button(page, 'Pause').click();
    await page.waitForFunction(`${video}.paused`);
    await button(page, 'Sound on').click();
    await checkAccessibility(page);
    await page.evaluate(`${video}.currentTime = ${video}.duration - 0.2`);
    await button(page, 'Play').click();
    await button(page, 'Next').waitFor();
    await button(page, 'Play again').click();
    await page.waitForFunction(`!${video}.paused && ${video}.currentTime < 7 && !${video}.muted`);
    await button(page, 'Skip').click();

    await sees(page, 'What is habit hacking?');
    await checkAccessibility(page);
    await button(page, 'Get started!').click();
    for (const name of ['Sleep eight hours', 'A habit of my own', 'Floss every day'])
      await box(page, name).click();
    assert.ok(await button(page, 'Next').isDisabled());
    await page.getByPlaceholder('Describe your habit').fill('Walk to work');
    await button(page, 'Drink more water').click();
    await sees(page, 'A glass after each brushing');
    await checkAccessibility(page);
    await button(page, 'Next').click();

    await setTime(page, 'AM');
    assert.ok(await button(page, 'Next').isDisabled());
    await setTime(page, 'PM');
    await checkAccessibility(page);
    await button(page, 'Next').dblclick();
    await checkIn(page, 'Walk to work').waitFor();
    assert.equal(await checkIns(page).count(), 3);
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

    await checkIn(page, 'Walk to work').click();
    await sees(page, 'Habit tracking begins tomorrow');
    await checkIn(page, 'Walk to work').waitFor();
    assert.deepEqual(await requestsTo(`POST ${USER_HABITS}/*/log`), []);
    await passTime(page, { until: '06:00' });
    await checkIn(page, 'Walk to work').click();
    await sees(page, '1/21 days');
  },
  { ...laterVisit, signedInAs: 'mei' },
);

journey(
  'with times but no habits, neither the guide nor a broken video keeps anybody from choosing one',
  async (page) => {
    await sees(page, 'This video is not available');
    await button(page, 'Skip').click();
    await button(page, 'Get started!').click();
    await button(page, 'OK').click();
    await button(page, 'Try again').click();
    await box(page, 'Floss every day').waitFor();
    await page.goBack();
    await shows(page, 'Habits');
    await page.goBack();
    await shows(page, 'MyProfile');
    await page.getByText('Blog', { exact: true }).waitFor();
  },
  {
    ...firstVisit,
    setUp: () =>
      Promise.all([following(), fail(VIDEO), fail('/habit-tracker/v3/habits/', { times: 1 })]),
  },
);

journey(
  'a fourth habit is the last, and is added once however often saving fails',
  async (page) => {
    await button(page, 'Choose your habit').click();
    await box(page, 'Read ten pages').click();
    await button(page, 'For more info').click();
    await button(page, 'Get started!').waitFor();
    await page.goBack();
    await box(page, 'Sleep eight hours').click();
    await sees(page, '5th parallel habit');
    assert.equal(await page.getByRole('checkbox', { checked: true }).count(), 1);
    await button(page, 'Next').click();
    await setTime(page, 'AM', 1);

    for (const spoil of [
      () => fail(`POST ${USER_HABITS}`, { times: 1 }),
      () => loseReply(`POST ${USER_HABITS}`),
      () => fail(TIMES, { times: 1 }),
    ]) {
      await spoil();
      await button(page, 'Next').click();
      await button(page, 'OK').click();
      await sees(page, '08:30 am');
      await waitForReminders(page, 0);
    }
    await button(page, 'Next').click();
    await checkIn(page, 'Read ten pages').waitFor();
    await waitForReminders(page, 10);
    assert.equal(await checkIns(page).count(), 4);
    assert.equal((await requestsTo(`POST ${USER_HABITS}`)).length, 2);
    assert.equal(await button(page, 'Choose your habit').count(), 0);
  },
  {
    ...laterVisit,
    setUp: () => following(...['FLOSS', 'WATER', 'STRETCH'].map((name) => ({ name, streak: 2 }))),
  },
);

journey(
  'a slow save can be left and begun again, and the habit is still added once',
  async (page) => {
    const end = await hang(`POST ${USER_HABITS}`);
    await button(page, 'Choose your habit').click();
    await box(page, 'Read ten pages').click();
    await button(page, 'Next').click();
    await shows(page, 'HabitReminder');
    await button(page, 'Next').click();
    await waitForRequests(`POST ${USER_HABITS}`);

    await button(page, 'Back').click();
    await shows(page, 'HabitSelector');
    await button(page, 'Next').click();
    await shows(page, 'HabitReminder');
    await button(page, 'Next').click();
    await page.getByRole('progressbar', { name: 'Loading' }).waitFor();
    await end();
    await checkIn(page, 'Read ten pages').waitFor();
    assert.equal((await requestsTo(`POST ${USER_HABITS}`)).length, 1);
  },
  { ...laterVisit, setUp: () => following({ name: 'FLOSS', streak: 2 }) },
);

journey(
  'sleep, chosen a second time, is still the only habit and keeps its own reminders',
  async (page) => {
    await button(page, 'Choose your habit').click();
    await box(page, 'Sleep eight hours').click();
    await button(page, 'Next').click();
    await shows(page, 'HabitReminder');
    await button(page, 'Next').click();
    await shows(page, 'MyHabits');
    await waitForReminders(page, 8);
    assert.deepEqual(await requestsTo(`POST ${USER_HABITS}`), []);
  },
  { ...laterVisit, setUp: () => following({ name: 'SLEEP', streak: 2 }) },
);

journey(
  'a reminder comes at the edited time, and none at the old one',
  async (page) => {
    await button(page, 'Edit').click();
    await button(page, 'Next').click();
    await waitForReminders(page, 9);

    await button(page, 'Edit').click();
    await turnHours(page, 'AM', 2);
    await checkAccessibility(page);
    await button(page, 'Close').click();
    await setTime(page, 'PM', 1);
    await button(page, 'Next').click();
    await checkIns(page).first().waitFor();
    await page.waitForFunction(`localStorage.scheduled_notifications.includes('T14:15')`);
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
  'a video that never comes can be skipped, and the explainer leads back to the habits',
  async (page) => {
    const end = await hang(VIDEO);
    await button(page, 'How it works').click();
    await shows(page, 'OnBoardingWithMedia');
    await button(page, 'Skip').click();
    await sees(page, 'What is habit hacking?');
    await page.goBack();
    await shows(page, 'MyHabits');
    await end();
  },
  laterVisit,
);
