import assert from 'node:assert/strict';
import sharp from 'sharp';

import { checkAccessibility } from '../accessibility';
import { journey, leaveFor, openRoute, passTime } from '../app';
import { fail, hang, loseReply, requestsTo, waitForEvents, waitForRequests } from '../requests';
import { click, dismissAlert, press, sees, seesNo } from '../steps';
import {
  goToScene,
  inScene,
  LOADS,
  onDashboard,
  pickEarliestDay,
  seesAligner,
  seesNoCard,
  seesNothingOver,
  sendPhoto,
  sendSwitchPhoto,
  swipe,
  SWITCHES,
  switchesSent,
} from './dashboardSteps';
import { changeTreatment, dayFromToday, lastBodyOf } from './startSteps';

journey(
  'on the switch day wira swipes and takes the photo; aligner and days move, once',
  async (page) => {
    await seesAligner(page, '8/20', '11/10');
    await checkAccessibility(page);

    const answer = await hang(SWITCHES);
    await swipe(page, 'Swipe to switch!');
    await waitForRequests(SWITCHES);
    await seesNo(page.getByRole('slider', { name: /Swi/ }));
    await answer();
    await sees(page, 'Flash your smile!');
    await checkAccessibility(page);
    await sendSwitchPhoto(page);

    await seesAligner(page, '9/20', '1/10');
    await seesNoCard(page);
    assert.deepEqual(await switchesSent(), [{ skip_switch: false }]);
    assert.match(
      JSON.stringify(await lastBodyOf('PUT */v4/image')),
      /^{"img_src":"SWITCH","skip":false,"aligner":9,"labels":\["FRONT"\],"image_urls":\["[^"]+\.jpeg"\]}$/,
    );
    assert.deepEqual(await waitForEvents('Aligner Switched'), [
      {
        missed_days: 0,
        current_aligner_set: 9,
        total_aligner_sets: 20,
        treatment_type: 'aftersales',
        aligner_completion_rate: 0.45,
        topic: null,
        retainer_purchased: false,
      },
    ]);

    // The dashboard stays open until the next switch.
    await passTime(page, { days: 9 });
    await seesAligner(page, '9/20', '10/10');
    await seesNoCard(page);
    await passTime(page, { until: '00:01' });
    await sees(page, 'Swipe to switch!');
  },
  onDashboard,
);

journey(
  'a refused switch can be tried again, and one whose answer is lost is not sent twice',
  async (page) => {
    await fail(SWITCHES, { times: 1 });
    await swipe(page, 'Swipe to switch!');
    await dismissAlert(page);
    await seesAligner(page, '8/20');

    // Neither the answer nor the treatment comes: the app cannot know that the switch was made.
    const lose = await hang(SWITCHES, { times: 1, afterWork: true, noAnswer: true });
    await swipe(page, 'Swipe to switch!');
    await waitForRequests(SWITCHES, 2);
    const mend = await fail(LOADS, { noAnswer: true });
    await lose();
    await dismissAlert(page);
    await sees(page, 'Try again');
    await checkAccessibility(page);
    await swipe(page, 'Swipe to switch!');
    await dismissAlert(page);
    await mend();
    await swipe(page, 'Swipe to switch!');
    await seesAligner(page, '9/20');
    await sendSwitchPhoto(page);
    await seesNoCard(page);
    assert.equal((await switchesSent()).length, 2);

    // Where the treatment tells of the switch, its photo follows.
    await passTime(page, { days: 10 });
    await loseReply(SWITCHES);
    await swipe(page, 'Swipe to switch!');
    await sees(page, 'Flash your smile!');
    await seesAligner(page, '10/20');
  },
  onDashboard,
);

journey(
  'a photo that does not arrive stays in the camera; away from Wi-Fi it goes out small',
  async (page) => {
    await swipe(page, 'Swipe to switch!');
    await press(page, 'Take photo now');
    await fail('PUT /photos/*', { times: 1 });
    await sendPhoto(page);
    await dismissAlert(page);
    const [report] = await waitForRequests('*/failed-image');
    assert.deepEqual(report?.query, { id: 'treatment-wira', photo_from: 'SWITCH' });
    assert.deepEqual(await requestsTo('PUT */v4/image'), []);

    await fail('PUT */v4/image', { times: 1 });
    await press(page, 'Confirm');
    await dismissAlert(page);
    const upload = page.waitForRequest(
      (sent) => sent.method() === 'PUT' && sent.url().includes('/photos/'),
    );
    await press(page, 'Confirm');
    await sees(page, 'Photo upload successful!');
    const { width = 0 } = await sharp((await upload).postDataBuffer() ?? undefined).metadata();
    assert.ok(width > 0 && width <= 600, `${width} wide`);
    assert.equal((await waitForEvents('Aligner Switched Done')).length, 1);
  },
  { ...onDashboard, setUp: () => changeTreatment('wira', { patient: { upload_on_wifi: true } }) },
);

journey(
  'an overdue switch is dated back, and the next one is not',
  async (page) => {
    await sees(page, 'Switch overdue!');
    await swipe(page, 'Swipe to switch!');
    await pickEarliestDay(page);
    await checkAccessibility(page);
    await page.keyboard.press('Escape');
    await swipe(page, 'Swipe to switch!');
    await pickEarliestDay(page);

    await fail(SWITCHES, { times: 1 });
    await press(page, 'Switch now');
    await dismissAlert(page);
    await press(page, 'Switch now');
    await sendSwitchPhoto(page);
    await seesAligner(page, '6/12', '4/10');
    const backDated = { skip_switch: false, switch_date: await dayFromToday(-3) };
    const [offline] = await waitForEvents('Aligner Switched Offline Done');
    assert.equal(offline?.date_selected, backDated.switch_date);
    assert.equal(offline?.offline_update_delay, 3);

    await passTime(page, { days: 7 });
    await swipe(page, 'Swipe to switch!');
    await sees(page, 'Flash your smile!');
    assert.deepEqual(await switchesSent(), [backDated, backDated, { skip_switch: false }]);
    const missed = (await waitForEvents('Aligner Switched', 2)).map((each) => each.missed_days);
    assert.deepEqual(missed, [3, 0]);
  },
  inScene('switch overdue'),
);

journey(
  'a card that is out of date switches nothing: the aligner was switched elsewhere, or its day moved',
  async (page) => {
    await sees(page, 'Swipe to switch!');
    await changeTreatment('wira', { next_aligner_date: await dayFromToday(1) });
    await swipe(page, 'Swipe to switch!');
    await dismissAlert(page, 'Not time to switch yet');
    await seesAligner(page, '8/20', '11/11');
    await seesNoCard(page);

    await passTime(page, { days: 1 });
    await sees(page, 'Swipe to switch!');
    await changeTreatment('wira', { current_aligner: 9, aligner_in_effect: 9 });
    await swipe(page, 'Swipe to switch!');
    await seesAligner(page, '9/20');
    assert.deepEqual(await switchesSent(), []);
  },
  onDashboard,
);

journey(
  'a pop-up left open overnight does not switch again what was switched elsewhere',
  async (page) => {
    await sees(page, 'Time for your next aligner set');
    await goToScene('four days to the switch');
    await passTime(page, { days: 1 });
    await seesAligner(page, '5/12');
    await press(page, 'Switch now & upload');
    await dismissAlert(page, 'Not time to switch yet');
    await seesNothingOver(page);
    assert.deepEqual(await switchesSent(), []);
  },
  {
    ...onDashboard,
    route: { name: 'TMHome', params: { notificationType: 'SWITCH-LATER-REMINDER' } },
    setUp: () => changeTreatment('wira', { is_skip_aligner: true }),
  },
);

journey(
  'wira puts the switch off, the reminder fires, and it leads to the switch',
  async (page) => {
    await press(page, 'Remind me later');
    await checkAccessibility(page);
    await fail(SWITCHES, { times: 1 });
    await press(page, 'Save');
    await dismissAlert(page);
    await press(page, 'Save');
    await page.getByText('Remind me in').waitFor({ state: 'hidden' });
    assert.match(
      JSON.stringify(await lastBodyOf(SWITCHES)),
      /^{"skip_switch":true,"switch_skipped_to":"[\d-]+T03:0\d:\d\dZ"}$/,
    );
    await press(page, 'Remind me later');
    await sees(page, /You have already set a reminder at \d\d\/\d\d 11:0\d/);

    // Once it has fired, the bell sets another.
    await passTime(page, { minutes: 61 });
    const reminder = page.getByText('are you ready to proceed?');
    await click(page.getByRole('alert').getByRole('button', { name: 'Close' }));
    await press(page, 'Remind me later');
    await loseReply(SWITCHES);
    await press(page, 'Save');
    await dismissAlert(page);
    // The server has this one alone, until the bell tells of it.
    await openRoute(page, { name: 'TMHome' });
    await press(page, 'Remind me later');
    await sees(page, /You have already set a reminder/);
    await seesAligner(page, '8/20');
    await passTime(page, { minutes: 61 });
    await click(reminder);

    await sees(page, 'Time for your next aligner set');
    await press(page, 'Switch now & upload');
    await sees(page, 'Flash your smile!');
    assert.deepEqual(await switchesSent(), [{ skip_switch: false }]);
  },
  onDashboard,
);

journey(
  'a switch cancels its reminder; its photo is put off, asked for again and sent',
  async (page) => {
    await press(page, 'Remind me later');
    await press(page, 'Save');
    await swipe(page, 'Swipe to switch!');
    await sees(page, 'Flash your smile!');
    await press(page, 'Remind me later');
    await fail('PUT */v4/image', { times: 1 });
    await press(page, 'Save');
    await dismissAlert(page);
    await press(page, 'Save');
    await sees(page, 'Swipe to take a photo');

    await passTime(page, { minutes: 61 });
    const reminder = page.getByText('are you ready to take a photo');
    await reminder.waitFor();
    await seesNo(page.getByText('are you ready to proceed?'));
    await click(reminder);
    await press(page, 'Take photo now');
    await press(page, 'Back Icon');

    await swipe(page, 'Swipe to take a photo');
    await sendPhoto(page);
    await press(page, 'Continue');
    await seesNoCard(page);

    // With the photo there, a late reminder asks for nothing.
    await openRoute(page, { name: 'TMHome', params: { notificationType: 'PHOTO-LATER-REMINDER' } });
    await waitForRequests('GET */9/SWITCH', 2);
    await seesNothingOver(page);
  },
  onDashboard,
);

journey(
  'a dashboard that is returned to shows what was changed elsewhere, without a loader',
  async (page) => {
    await seesAligner(page, '8/20');
    await press(page, 'Home');
    await changeTreatment('wira', { current_aligner: 9, aligner_in_effect: 9 });
    await passTime(page, { minutes: 10 });
    const arrive = await hang(LOADS);
    await press(page, 'Profile');
    await seesAligner(page, '8/20');
    await seesNo(page.getByRole('progressbar', { name: 'Loading' }));
    await arrive();
    await seesAligner(page, '9/20');

    // All that goes by the treatment hears of a return to the app, and one request is enough for it.
    const asked = (await requestsTo(LOADS)).length;
    await changeTreatment('wira', { current_aligner: 10, aligner_in_effect: 10 });
    await leaveFor(page, { minutes: 10 });
    await seesAligner(page, '10/20');
    assert.equal((await requestsTo(LOADS)).length, asked + 1);
  },
  onDashboard,
);
