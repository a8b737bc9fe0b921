import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openApp, openRoute, passTime, shiftClock, turnTo } from '../app';
import { fail, hang, loseReply, requestsTo, waitForEvents, waitForRequests } from '../requests';
import { button, click, dismissAlert, press, seesDisabled, seesNo, tapTwice } from '../steps';
import {
  daysAgo,
  onDashboard,
  seeChoices,
  seeWear,
  shownWear,
  timerPath,
  turn,
} from './wearScreens';

const reminder = 'You will be reminded in 1 hour';

journey(
  'the timer is paused and resumed, and is right after a restart',
  async (page) => {
    await seeWear(page, '09h 4');
    await fail(`POST ${timerPath}`, { times: 1 });
    await press(page, 'Wear Time Pause Button');
    await button(page, 'OK').waitFor();
    await seesNo(page.getByText(reminder));
    await dismissAlert(page);

    await press(page, 'Wear Time Pause Button');
    await page.getByText(reminder).waitFor();
    const atPause = await shownWear(page);
    assert.equal((await waitForEvents('Pause Clicked'))[0]?.widget, 'No');
    await passTime(page, { hours: 1 });
    await openRoute(page, { name: 'TMHome' });
    await button(page, 'Wear Time Play Button').waitFor();
    assert.equal(await shownWear(page), atPause);
    await checkAccessibility(page);

    await press(page, 'Wear Time Play Button');
    await button(page, 'Wear Time Pause Button').waitFor();
    await passTime(page, { hours: 2 });
    await seeWear(page, '11h 4');
    await openRoute(page, { name: 'TMHome' });
    await seeWear(page, '11h 4');

    // After a flight the day is the one of the place.
    const inTokyo = await openApp({ ...onDashboard, device: { timezoneId: 'Asia/Tokyo' } });
    await seeWear(inTokyo, '12h 4');
    await inTokyo.context().close();
  },
  onDashboard,
);

journey(
  'the second tap on the "OK" of an alert does not pause the timer that lies beneath',
  async (page) => {
    await fail(`POST ${timerPath}`, { times: 1 });
    await press(page, 'Wear Time Pause Button');
    await tapTwice(page, button(page.getByRole('alertdialog'), 'OK'));
    await button(page, 'Wear Time Pause Button').click({ trial: true });
    assert.equal((await requestsTo(`POST ${timerPath}`)).length, 1);
  },
  { ...onDashboard, device: { viewport: { width: 390, height: 812 } } },
);

journey(
  'a pause that began while the phone’s clock was fast can be ended once that is right',
  async (page) => {
    await shiftClock(page, 10);
    await press(page, 'Wear Time Pause Button');
    await button(page, 'Wear Time Play Button').waitFor();
    await shiftClock(page, -10);
    await press(page, 'Wear Time Play Button');
    await button(page, 'Wear Time Pause Button').waitFor();
  },
  onDashboard,
);

journey(
  'a pause that arrives after the play which ended it does not run on',
  async (page) => {
    const arrive = await hang(`POST ${timerPath}`, { times: 1 });
    await press(page, 'Wear Time Pause Button');
    await waitForRequests(`POST ${timerPath}`);
    await passTime(page, { seconds: 31 });
    await dismissAlert(page, 'Not confirmed yet');
    await press(page, 'Wear Time Pause Button');
    await press(page, 'Wear Time Play Button');
    await button(page, 'Wear Time Pause Button').waitFor();

    await arrive();
    await passTime(page, { seconds: 15 });
    await waitForRequests(`POST ${timerPath}`, 4);
    await openRoute(page, { name: 'TMHome' });
    await button(page, 'Wear Time Pause Button').waitFor();
  },
  onDashboard,
);

journey(
  'the timer shows the true time after an hour in the background, and begins anew at midnight',
  async (page) => {
    await seeWear(page, '21h 1');
    const loads = (await requestsTo(`GET ${timerPath}`)).length;
    await turnTo(page, 'hidden');
    await passTime(page, { hours: 1 });
    await turnTo(page, 'visible');
    await waitForRequests(`GET ${timerPath}`, loads + 1);
    await seeWear(page, '22h 1');

    await button(page, 'Wear Time Pause Button').click({ trial: true });
    await passTime(page, { until: '00:20' });
    await seeWear(page, '00h 2');

    // Paused through a whole night, it runs on from zero.
    await press(page, 'Wear Time Pause Button');
    await button(page, 'Wear Time Play Button').waitFor();
    await passTime(page, { hours: 30 });
    await seeWear(page, '00h 00m 00s');
    await press(page, 'Wear Time Play Button');
    await seeWear(page, '00h 00m (0[3-9]|[1-5])');
  },
  { ...onDashboard, at: '22:25' },
);

journey(
  'a dashboard that could not be loaded offers no play, and one "Try again" brings all of it',
  async (page) => {
    await dismissAlert(page);
    await seeWear(page, '--h --m --s');
    await seesDisabled(button(page, 'Wear Time Plus Button'));
    // Play would end a pause that she may have begun.
    await seesNo(button(page, 'Wear Time Play Button'));
    await checkAccessibility(page);
    await askBackend('DELETE', '/dev/fail');
    await click(button(page, 'Try again').first());
    await seeWear(page, '09h 4');
    await button(page, 'Wear Time Pause Button').waitFor();
    await seesNo(button(page, 'Try again'));
  },
  {
    ...onDashboard,
    setUp: async () => {
      await onDashboard.setUp();
      await fail(`GET ${timerPath}`);
      await fail('GET */treatment/v2/my');
    },
  },
);

journey(
  'today’s wear is corrected within what was worn and paused by now',
  async (page) => {
    await seeWear(page, '09h 4');
    await passTime(page, { hours: 2 });
    await press(page, 'Wear Time Minus Button');
    await seeChoices(page, 'Hr', 12);
    await checkAccessibility(page);
    await turn(page, 'Hr', 'ArrowDown', 'ArrowDown');
    await seeChoices(page, 'Min', 60);
    await turn(page, 'Min', 'PageDown');
    await press(page, 'Save');
    await seeWear(page, '09h 3');

    // 2 h 24 min are paused now. A minute beyond them is not sent, however quick the finger.
    await fail(`POST ${timerPath}`, { times: 1 });
    await press(page, 'Wear Time Plus Button');
    await seeChoices(page, 'Hr', 3);
    await turn(page, 'Min', 'End');
    await turn(page, 'Hr', 'End');
    await press(page, 'Save');
    await dismissAlert(page);
    await seeWear(page, '09h 3');

    await press(page, 'Wear Time Plus Button');
    await turn(page, 'Hr', 'End');
    await seeChoices(page, 'Min', 25);
    await turn(page, 'Min', 'End');
    await press(page, 'Save');
    await seeWear(page, '12h 0');
    const sent = await requestsTo(`POST ${timerPath}`);
    assert.deepEqual(
      sent.map(({ body }) => Object(body).custom_pause_duration_in_seconds),
      [7560, -7200, -8640],
    );
    const [{ hours, minute } = {}] = await waitForEvents('Subtract Wear Time');
    assert.deepEqual([hours, minute], ['02', '06']);

    await press(page, 'Wear Time Plus Button');
    await seesDisabled(button(page, 'Save'));
    await press(page, 'Close');

    // A sheet left open on a phone that slept over midnight offers the new day's bounds instead of saving.
    await press(page, 'Wear Time Minus Button');
    await turn(page, 'Hr', 'PageDown');
    await page.clock.setSystemTime(`${await daysAgo(-1)}T01:30:00+08:00`);
    await press(page, 'Save');
    await seeChoices(page, 'Hr', 2);
    assert.equal((await requestsTo(`POST ${timerPath}`)).length, sent.length);
  },
  onDashboard,
);

journey(
  'a correction of today whose reply was lost counts once, and the same again counts too',
  async (page) => {
    // After a failure the wheels stand where they stood.
    const takeAnHour = async (...keys: string[]) => {
      await press(page, 'Wear Time Minus Button');
      await turn(page, 'Hr', ...keys);
      await press(page, 'Save');
    };
    await seeWear(page, '09h 4');
    await loseReply(`POST ${timerPath}`);
    await takeAnHour('ArrowDown');
    await seeWear(page, '08h 4');

    await loseReply(`POST ${timerPath}`);
    await fail(`GET ${timerPath}`, { times: 1 });
    await takeAnHour('ArrowDown');
    await dismissAlert(page);
    await takeAnHour();
    await seeWear(page, '07h 4');
    assert.equal((await requestsTo(`POST ${timerPath}`)).length, 2);

    // One that is still on its way holds up another, also after a restart.
    const arrive = await hang(`POST ${timerPath}`);
    await takeAnHour('ArrowDown');
    await waitForRequests(`POST ${timerPath}`, 3);
    await openRoute(page, { name: 'TMHome' });
    await seeWear(page, '07h 4');
    await takeAnHour('ArrowDown');
    await dismissAlert(page, 'Not sent');
    await arrive();
    await takeAnHour();
    await seeWear(page, '06h 3');
    assert.equal((await requestsTo(`POST ${timerPath}`)).length, 3);
  },
  onDashboard,
);
