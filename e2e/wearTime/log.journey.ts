import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, leaveFor, passTime } from '../app';
import { fail, loseReply, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  atRest,
  browserBack,
  button,
  click,
  dismissAlert,
  eventually,
  press,
  seesDisabled,
  seesNo,
} from '../steps';
import { daysAgo, onDashboard, seeChoices, seeWear, timerPath, turn, wheel } from './wearScreens';

const logPath = '*/get-logs-in-range';
const edit = 'Edit Past Wear Time Icon';

const openLog = async (page: Page) => {
  await press(page, 'View Past Wear Time Icon');
  await arrivesAt(page, 'WearLogSummary');
};

/** Scrolls the calendar until it draws that day. */
const calendarDay = async (page: Page, ago: number) => {
  const day = page.getByTestId(`day-${await daysAgo(ago)}`);
  const list = page.getByTestId('month-list');
  await list.getByRole('button').first().waitFor();
  while (!(await day.count())) {
    const first = await list.getByRole('button').first().getAttribute('data-testid');
    const way = `${first}` > `day-${await daysAgo(ago)}` ? -1 : 1;
    await list.evaluate((months, by) => months.scrollBy(0, by), way * 150);
  }
  await day.scrollIntoViewIfNeeded();
  return day;
};

/** Waits until the day's name ends with what its dots mean; with its year, where it has none. */
const seeDots = async (page: Page, ago: number, ending: string) =>
  (await calendarDay(page, ago)).and(page.getByLabel(new RegExp(`${ending}$`))).waitFor();

const chooseDay = async (page: Page, ago: number) => click(await calendarDay(page, ago));

journey(
  'the guide shows once, and back steps through it',
  async (page) => {
    const step = (name: string) =>
      page.getByRole('dialog').getByRole('heading', { name }).waitFor();
    await openLog(page);
    await step('Weekly view');
    await seesNo(button(page, 'Home'));
    await browserBack(page);
    await checkAccessibility(page);
    await press(page, 'Next');
    await page.getByText('13h 53m 20s').waitFor();
    await press(page, 'Next');
    await step('Calendar');
    await page.getByText('14 Jul 2022').waitFor();
    await browserBack(page);
    await step('View your wear-time history');
    await seesNo(page.getByTestId('month-list'));
    await press(page, 'Next');
    await step('Calendar');
    await press(page, 'Next');
    await seeWear(page, '22h 21m 00s');
    await button(page, 'Home').waitFor();

    await press(page, 'Back Icon');
    await openLog(page);
    await press(page, 'Calendar');
  },
  { ...onDashboard, stored: { ...onDashboard.stored, wear_log_guided: 'false' } },
);

journey(
  'the calendar marks switches and days of 22 hours, and leads to any day and its week',
  async (page) => {
    await openLog(page);
    await seeWear(page, '22h 21m 00s');
    await page.getByRole('heading', { name: /^Yesterday, \d\d \w{3} \d{4}$/ }).waitFor();
    await page.getByText('22.4 hours / day').waitFor();
    await checkAccessibility(page);
    const [first] = await requestsTo(logPath);
    assert.match(JSON.stringify(first), new RegExp(`${await daysAgo(2)}T16:00:00Z`));

    await press(page, 'Calendar');
    await waitForRequests(logPath, 2);
    await checkAccessibility(page);
    await seeDots(page, 2, '22 hours');
    await seeDots(page, 3, '\\d{4}');
    await seeDots(page, 10, '22 hours, Switched');
    await seesDisabled(await calendarDay(page, 0));
    await seesDisabled(await calendarDay(page, 81));

    // The treatment began at noon, and two meals followed.
    await chooseDay(page, 80);
    await seeWear(page, '11h 09m 00s');
    await page.getByText('1/10 days').waitFor();
    await page.getByText('1/20 sets').waitFor();
    await waitForEvents('Past Wear Date Clicked');

    await press(page, 'Calendar');
    await chooseDay(page, 45);
    await page.getByText('4/20 sets').waitFor();
    const neighbours = [44, 46].map(async (ago) =>
      page.getByTestId(`week-day-${await daysAgo(ago)}`),
    );
    const [later, earlier] = await Promise.all(neighbours);
    const isLaterInWeek = Boolean(await later?.count());
    await (isLaterInWeek ? later : earlier)?.click();
    await page.getByText(isLaterInWeek ? '7/10 days' : '5/10 days').waitFor();

    await press(page, 'Calendar');
    await browserBack(page);
    await page.getByText('Your summary').waitFor();
  },
  onDashboard,
);

journey(
  'an earlier day is corrected, and its card, week row and dot follow',
  async (page) => {
    await openLog(page);
    await press(page, edit);
    await seeChoices(page, 'Hr', 2);
    await checkAccessibility(page);
    await click(page.getByRole('radio', { name: 'Minus wear-time' }));
    await seeChoices(page, 'Hr', 23);
    await turn(page, 'Min', 'ArrowDown', 'ArrowDown', 'ArrowDown', 'ArrowDown');
    await turn(page, 'Hr', 'ArrowDown');
    await seeChoices(page, 'Min', 60);

    await fail(`POST ${timerPath}`, { times: 1 });
    await press(page, 'Save changes');
    await dismissAlert(page);
    await seeWear(page, '22h 21m');
    await press(page, edit);
    await eventually(async () =>
      assert.equal(await wheel(page, 'Min').getAttribute('aria-valuetext'), '05'),
    );
    await press(page, 'Save changes');
    await seeWear(page, '21h 16m');
    await page.getByRole('button', { name: /21h 16m 00s$/, pressed: true }).waitFor();
    assert.deepEqual((await requestsTo(`POST ${timerPath}`))[1]?.body, {
      type: 'CUSTOM_PAST',
      custom_past_search_date: await daysAgo(1),
      custom_pause_duration_in_seconds: 3900,
      user_time_zone: 'UTC+08:00',
    });

    await press(page, 'Calendar');
    await chooseDay(page, 3);
    await seeWear(page, '21h 42m');
    await press(page, edit);
    await turn(page, 'Hr', 'End');
    await seeChoices(page, 'Min', 19);
    await press(page, 'Save changes');
    await seeWear(page, '23h 43m');

    await press(page, 'Calendar');
    await seeDots(page, 1, '\\d{4}');
    await chooseDay(page, 2);
    await press(page, 'Calendar');
    await seeDots(page, 3, '22 hours');
  },
  onDashboard,
);

journey(
  'a correction of an earlier day whose reply was lost counts once, and the same again counts too',
  async (page) => {
    const save = async () => {
      await press(page, edit);
      await press(page, 'Save changes');
    };
    await openLog(page);
    await loseReply(`POST ${timerPath}`);
    await save();
    await seeWear(page, '22h 22m');

    // Where the day does not load either, it tells later.
    await loseReply(`POST ${timerPath}`);
    await fail(logPath, { times: 1 });
    await save();
    await dismissAlert(page);
    await press(page, 'Try again');
    await seeWear(page, '22h 23m');
    await fail(logPath, { times: 1 });
    await save();
    await dismissAlert(page, 'Not sent');
    await press(page, 'Try again');
    await seeWear(page, '22h 23m');
    await save();
    await seeWear(page, '22h 24m');
    assert.equal((await requestsTo(`POST ${timerPath}`)).length, 3);
  },
  onDashboard,
);

journey(
  'a day that was corrected on another device is not corrected by its old figure',
  async (page) => {
    await openLog(page);
    await seeWear(page, '22h 21m');
    const { idToken } = await askBackend('POST', '/dev/sign-in', { person: 'wira' });
    const correction = {
      type: 'CUSTOM_PAST',
      custom_past_search_date: await daysAgo(1),
      custom_pause_duration_in_seconds: 3600,
      user_time_zone: 'UTC+08:00',
    };
    const log = '/control-panel/v1/treatment/v3/treatment-wira/wear-time-log';
    await askBackend('POST', log, correction, idToken);
    await leaveFor(page, { hours: 1 });
    await seeWear(page, '21h 21m');
  },
  onDashboard,
);

journey(
  'a day on which the timer stayed paused has no wear, and can be given all of it',
  async (page) => {
    await press(page, 'Wear Time Pause Button');
    await button(page, 'Wear Time Play Button').waitFor();
    await passTime(page, { days: 2 });
    await openLog(page);
    await page.getByText('Add some wear time.').waitFor();
    await press(page, edit);
    await click(page.getByRole('radio', { name: 'Minus wear-time' }));
    await seesDisabled(button(page, 'Save changes'));
    await click(page.getByRole('radio', { name: 'Add wear-time' }));
    await turn(page, 'Hr', 'End');
    await press(page, 'Save changes');
    await seeWear(page, '24h 00m 00s');
  },
  onDashboard,
);

journey(
  'what did not arrive is not shown as no wear, cannot be corrected, and is tried again',
  async (page) => {
    await fail(logPath, { times: 1 });
    await openLog(page);
    await button(page, 'Try again').waitFor();
    await seeWear(page, '--h --m --s');
    await page.getByText('-- hours / day').waitFor();
    await seesNo(page.getByText('Add some wear time.'));
    await seesNo(button(page, edit));
    await checkAccessibility(page);

    // Without the aligners it is not known to which treatment the day belongs.
    await press(page, 'Back Icon');
    await fail('*/tl/aligners', { times: 1 });
    await openLog(page);
    await dismissAlert(page);
    await seeWear(page, '22h 21m');
    await seesNo(button(page, edit));
    await press(page, 'Try again');
    await button(page, edit).waitFor();

    const mend = await fail(logPath);
    await press(page, 'Calendar');
    await button(page, 'Try again').waitFor();
    // The calendar asks once more as soon as it has stopped moving.
    await passTime(page, { seconds: 1 });
    await atRest();
    await mend();
    await press(page, 'Try again');
    await page.getByText('Something went wrong').waitFor({ state: 'hidden' });
  },
  onDashboard,
);
