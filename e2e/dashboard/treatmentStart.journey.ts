import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, leaveFor, openRoute, passTime } from '../app';
import { dayCell } from '../appointments/calendar';
import { eventsNamed, fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  button,
  click,
  dismissAlert,
  press,
  seesDisabled,
  seesNo,
  takePhoto,
} from '../steps';
import { changeTreatment, confirmStart, dayFromToday, lastBodyOf, returning } from './startSteps';

const ploy = { signedInAs: 'ploy', stored: returning };
const atTheDate = {
  ...ploy,
  route: { name: 'PickDateAndTime', params: { treatmentType: 'SET' } },
} as const;

const guideHeadings = [
  'Start and pause timer',
  'History of wear time',
  'Aligner switch alert',
  'Aligner switch overdue',
  'Upload progress photo',
];

const turn = (page: Page, wheel: string, key: string) =>
  page.getByRole('slider', { name: wheel, exact: true }).press(key);

const pickDay = async (page: Page, day: string) => click(await dayCell(page, day));

journey(
  'ploy starts her treatment: date and time, reminders, a first photo, the dashboard and its guide',
  async (page) => {
    await press(page, 'Start now');
    await press(page, /Start date/);
    await seesNo(button(page, 'Next'));
    await checkAccessibility(page);
    const yesterday = await dayFromToday(-1);
    await pickDay(page, yesterday);
    await press(page, /Select time/);
    await turn(page, 'Hr', 'End');
    await turn(page, 'Min', 'End');
    await turn(page, 'am/pm', 'End');
    await button(page, /11:59 pm/).waitFor();
    await checkAccessibility(page);
    await press(page, 'Next');
    await click(page.getByRole('checkbox').first());
    await seesDisabled(button(page, 'Start now'));
    await checkAccessibility(page);
    await click(page.getByRole('checkbox').last());
    await press(page, 'Start now');

    await arrivesAt(page, 'SetReminders');
    assert.deepEqual(await lastBodyOf('PUT */accept-condition'), {
      accept: true,
      selectedStartDate: `${yesterday}T15:59:00Z`,
    });
    await seesDisabled(button(page, 'Next'));
    await click(page.getByRole('checkbox', { name: 'Day before' }));
    await click(page.getByRole('checkbox', { name: 'Same day' }));
    await checkAccessibility(page);
    await press(page, 'Next');

    await button(page, 'Take a picture now').waitFor();
    assert.deepEqual(await lastBodyOf('PUT */notification-setting'), {
      is_set_remainder: true,
      remind_on: 'BOTH',
      time: `${await dayFromToday(0)}T10:00:00Z`,
    });
    await checkAccessibility(page);
    await press(page, 'Take a picture now');
    await page.getByText('Please wear your aligners').waitFor();
    await checkAccessibility(page);
    await takePhoto(page);
    await press(page, 'Retake');
    await takePhoto(page);
    await checkAccessibility(page);
    await press(page, 'Confirm');

    await arrivesAt(page, 'TMHome');
    for (const heading of guideHeadings) {
      await page.getByRole('heading', { name: heading, exact: true }).waitFor();
      await checkAccessibility(page);
      await press(page, 'Next');
    }
    await button(page, 'Wear Time Pause Button').click({ trial: true });
    await page.getByText('1/18 sets').waitFor();
    const [started] = await waitForEvents('Treatment Started');
    assert.equal(started?.treatment_type, 'aftersales');
    assert.equal((await requestsTo('POST /ums/v1/users/ploy/image')).length, 1);
    assert.deepEqual(await requestsTo('*/end-dangling-pause'), []);

    // Nothing of the start lies under the dashboard.
    await press(page, 'Back Icon');
    await arrivesAt(page, 'NewHome');
  },
  { ...ploy, route: { name: 'StatusScreen', params: { type: 'TREATMENT_ONBOARDING' } } },
);

journey(
  'past midnight the new day can be picked, and each moment of it that has come',
  async (page) => {
    await press(page, /Start date/);
    await passTime(page, { hours: 15 });
    await pickDay(page, await dayFromToday(0));
    await press(page, /Select time/);
    await turn(page, 'Hr', 'End');
    await turn(page, 'Min', 'Home');
    await confirmStart(page);
    await arrivesAt(page, 'SetReminders');
    assert.deepEqual(await lastBodyOf('PUT */accept-condition'), {
      accept: true,
      selectedStartDate: `${await dayFromToday(-1)}T17:00:00Z`,
    });
  },
  atTheDate,
);

journey(
  'a start is never still to come, and is sent once however slow the server is',
  async (page) => {
    await press(page, /Start date/);
    await press(page, /Select time/);
    await turn(page, 'am/pm', 'Home');
    await turn(page, 'Hr', 'End');
    await button(page, /11:\d\d am/).waitFor();
    await turn(page, 'am/pm', 'End');
    await button(page, /03:2\d pm/).waitFor();

    await fail('PUT */accept-condition', { times: 1 });
    await confirmStart(page);
    await dismissAlert(page);
    assert.deepEqual(await requestsTo('*/app-onboarding-status'), []);

    const answer = await hang('PUT */app-onboarding-status');
    await confirmStart(page);
    await waitForRequests('*/app-onboarding-status');
    await page.getByRole('progressbar').waitFor();
    await answer();
    await arrivesAt(page, 'SetReminders');
  },
  { ...atTheDate, at: '15:20' },
);

journey(
  'a day that was chosen earlier does not arrive after the one chosen last',
  async (page) => {
    const letGo = await hang('PUT */accept-condition', { times: 1 });
    await press(page, /Start date/);
    await press(page, /Select time/);
    await confirmStart(page);
    await waitForRequests('*/accept-condition');
    await passTime(page, { seconds: 31 });
    await dismissAlert(page);

    const yesterday = await dayFromToday(-1);
    await press(page, /Start date/);
    await pickDay(page, yesterday);
    await confirmStart(page);
    await dismissAlert(page, 'Not sent');
    await letGo();
    await passTime(page, { minutes: 5 });
    await confirmStart(page);
    await arrivesAt(page, 'SetReminders');
    const { start_date: start } = await changeTreatment('ploy', {});
    assert.equal(start.slice(0, 10), yesterday);
  },
  atTheDate,
);

journey(
  'in stream 2 the start leads to the guide for the photos',
  async (page) => {
    await press(page, /Start date/);
    await press(page, /Select time/);
    await confirmStart(page);
    await arrivesAt(page, 'LumSmartCameraGuide');
  },
  {
    ...atTheDate,
    setUp: () =>
      changeTreatment('ploy', {
        photo_upload_specifications: {
          number_of_photos_required: 3,
          instruction_type: 'LUM_SMART_FLOW',
        },
      }),
  },
);

journey(
  'back from a start that followed the fitting leads to the profile menu',
  async (page) => {
    await press(page, 'Back Icon');
    await arrivesAt(page, 'MyProfile');
    await page.getByText('Sign out').waitFor();
  },
  {
    ...ploy,
    route: {
      name: 'PickDateAndTime',
      params: { treatmentType: 'SET', comingFrom: 'AppointmentAttendance' },
    },
  },
);

journey(
  'the treatment starts only with its photo, and only once the server has it in progress',
  async (page) => {
    await press(page, 'Take a picture now');
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Upload');
    await (await chooser).setFiles('app/assets/images/global_images/step1_jp.jpg');

    await fail('PUT /photos/*', { times: 1 });
    await press(page, 'Confirm');
    await dismissAlert(page);
    await waitForRequests('PUT */failed-image');
    assert.deepEqual(await requestsTo('*/inprogess'), []);

    await fail('PUT */inprogess', { times: 1 });
    await press(page, 'Confirm');
    await dismissAlert(page);

    // The profile image is no part of the treatment.
    await fail('POST /ums/v1/users/ploy/image', { times: 1 });
    await press(page, 'Confirm');
    await dismissAlert(page);
    await arrivesAt(page, 'TMHome');
    await waitForEvents('Treatment Adherence');
    assert.equal((await eventsNamed('Treatment Started')).length, 1);
  },
  { ...ploy, route: { name: 'TMCapturePhoto', params: { comingFrom: 'onBoarding' } } },
);

journey(
  'where the website has the dashboard, the start ends on the home tab',
  async (page) => {
    await press(page, 'Take a picture now');
    await takePhoto(page);
    await press(page, 'Confirm');
    await waitForEvents('Treatment Started');
    await arrivesAt(page, 'NewHome');
  },
  {
    ...ploy,
    route: { name: 'TMCapturePhoto', params: { comingFrom: 'onBoarding' } },
    setUp: () => askBackend('POST', '/dev/web-application', { person: 'ploy', enabled: true }),
  },
);

journey(
  'the reminders are changed from the inbox, and kept where saving fails',
  async (page) => {
    await click(page.getByRole('checkbox', { name: 'Same day', checked: true }));
    await turn(page, 'Min', 'ArrowDown');
    await fail('PUT */notification-setting', { times: 1 });
    await press(page, 'Next');
    await dismissAlert(page);
    // Accepted without a word is accepted.
    await fail('PUT */notification-setting', { times: 1, status: 204 });
    await press(page, 'Next');
    await arrivesAt(page, 'Notifications');
    assert.deepEqual(await lastBodyOf('PUT */notification-setting'), {
      is_set_remainder: true,
      remind_on: 'BEFORE',
      time: `${await dayFromToday(0)}T20:31:00Z`,
    });
  },
  {
    signedInAs: 'wira',
    stored: returning,
    route: {
      name: 'SetReminders',
      params: { comingFrom: 'Notifications', reminderDay: 'BOTH', reminderTime: '08:30 pm' },
    },
  },
);

journey(
  'no page of a start stays open once that was made on another device',
  async (page) => {
    await changeTreatment('ploy', { treatment_status: 'INPROGRESS' });
    await leaveFor(page, { minutes: 1 });
    await arrivesAt(page, 'NewHome');
  },
  { ...ploy, route: { name: 'TMCapturePhoto', params: { comingFrom: 'onBoarding' } } },
);

journey(
  'in view on two devices at once, a treatment is started on one of them',
  async (page) => {
    const startElsewhere = () => changeTreatment('ploy', { treatment_status: 'INPROGRESS' });
    await press(page, /Start date/);
    await press(page, /Select time/);
    await startElsewhere();
    await confirmStart(page);
    await arrivesAt(page, 'NewHome');
    assert.deepEqual(await requestsTo('*/accept-condition'), []);

    await changeTreatment('ploy', { treatment_status: 'PENDING' });
    await openRoute(page, { name: 'TMCapturePhoto', params: { comingFrom: 'onBoarding' } });
    await press(page, 'Take a picture now');
    await takePhoto(page);
    await startElsewhere();
    await press(page, 'Confirm');
    await arrivesAt(page, 'NewHome');
    assert.deepEqual(await requestsTo('POST /ums/v1/users/ploy/image'), []);
  },
  atTheDate,
);
