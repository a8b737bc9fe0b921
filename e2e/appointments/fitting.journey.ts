import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, leaveFor, passTime } from '../app';
import { changeTreatment } from '../dashboard/startSteps';
import { fail, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  dismissAlert,
  hitAtOnce,
  press,
  sees,
  seesDisabled,
  seesNo,
} from '../steps';
import {
  answerSurvey,
  assertUpdates,
  card,
  changeVisit,
  guided,
  hoursFromNow,
  SURVEYS,
  UPDATE,
} from './steps';

const asked = {
  signedInAs: 'ploy',
  stored: guided,
  route: { name: 'AppointmentAttendance' },
} as const;

const completed = { appointment_status: 'COMPLETED' };
const tile = 'My DorvikClear™ journey';

journey(
  'ploy was at her fitting: the survey, the offer to start, and the congratulation once she has',
  async (page) => {
    const showedUp = button(page, 'I showed up');
    await sees(page, 'Dr. Anan Chaiyasit');
    await checkAccessibility(page);
    await fail(UPDATE, { times: 1 });
    await click(showedUp);
    await dismissAlert(page);
    await fail(SURVEYS, { times: 1 });
    await click(showedUp);
    await dismissAlert(page);
    await click(showedUp);
    await answerSurvey(page);
    await sees(page, 'Got your aligners?');
    await checkAccessibility(page);
    await assertUpdates([
      ['visit-ploy-1', completed],
      ['visit-ploy-1', completed],
    ]);

    await press(page, 'Start my treatment');
    await arrivesAt(page, 'PickDateAndTime');
    await seesNo(page.getByText('successfully started'));
    for (const name of [/Start date/, /Select time/, 'Next']) await press(page, name);
    await click(page.getByRole('checkbox').first());
    await click(page.getByRole('checkbox').last());
    await press(page, 'Start now');
    await sees(page, 'Congrats! You have successfully started your treatment.');
  },
  asked,
);

journey(
  'once one fitting is reported, no press marks the next one',
  async (page) => {
    await press(page, 'I showed up');
    await press(page, 'Close');
    await sees(page, 'Got your aligners?');
    await press(page, 'Close');
    await arrivesAt(page, 'StatusScreen');
    await browserBack(page);
    await arrivesAt(page, 'AppointmentAttendance');

    await seesDisabled(button(page, 'I couldn’t make it'));
    await press(page, 'I showed up');
    await waitForRequests(SURVEYS, 2);
    await assertUpdates([['visit-wira-4', completed]]);
  },
  {
    ...asked,
    signedInAs: 'wira',
    setUp: async () => {
      await changeVisit('visit-wira-4', { appointment_type: 'FITTING' });
      await changeVisit('visit-wira-8', { appointment_status: 'CONFIRMED_BY_CLINIC' });
    },
  },
);

journey(
  'the second tap on the tile reports nothing, and a fitting that the clinic has closed leads on to the start',
  async (page) => {
    await press(page, tile);
    await hitAtOnce(page, button(page, 'I couldn’t make it'));
    await arrivesAt(page, 'AppointmentAttendance');
    assert.deepEqual(await requestsTo(UPDATE), []);

    await changeVisit('visit-ploy-1', completed);
    await leaveFor(page, { minutes: 10 });
    await press(page, 'I showed up');
    await sees(page, 'Got your aligners?');
    await card(page, 'Dr. Anan Chaiyasit').waitFor();
    await press(page, 'Start my treatment');
    await arrivesAt(page, 'PickDateAndTime');
    const [event] = await waitForEvents('Appointment Show Up');
    assert.equal(event?.show_up, 'yes');
  },
  { ...asked, route: { name: 'NewHome' } },
);

journey(
  'a fitting that the clinic books and closes while the app is in the background leads on from Home',
  async (page) => {
    await changeVisit('visit-ploy-1', {
      appointment_status: 'CONFIRMED_BY_CLINIC',
      actual_appointment_date: await hoursFromNow(-2),
    });
    await leaveFor(page, { minutes: 10 });
    await press(page, tile);
    await arrivesAt(page, 'AppointmentAttendance');
    await press(page, 'Home');

    await changeVisit('visit-ploy-1', completed);
    await leaveFor(page, { minutes: 10 });
    await press(page, tile);
    await arrivesAt(page, 'StatusScreen');
    await sees(page, 'Got your aligners?');
  },
  {
    ...asked,
    route: { name: 'NewHome' },
    setUp: () =>
      changeVisit('visit-ploy-1', { appointment_status: 'NONE', actual_appointment_date: null }),
  },
);

journey(
  'before a refinement too, a fitting that was closed meanwhile leads to the start',
  async (page) => {
    await changeVisit('visit-wira-1', completed);
    await leaveFor(page, { minutes: 10 });
    await press(page, 'Profile');
    await press(page, 'DorvikClear™ journey');
    await arrivesAt(page, 'StatusScreen');
    await sees(page, 'Got your refinement aligners?');
  },
  {
    ...asked,
    signedInAs: 'wira',
    route: { name: 'NewHome' },
    setUp: async () => {
      const refinement = { opportunity_type: 'REFINEMENT', refinement_type: 'REFINEMENT' };
      const start = { treatment_status: 'PENDING', start_date: await hoursFromNow(-24) };
      await changeTreatment('wira', { upcoming_treatment: { ...refinement, ...start } });
      await changeVisit('visit-wira-1', { appointment_status: 'NO_SHOW' });
    },
  },
);

journey(
  'a fitting that the clinic has moved is asked about when its new time has come',
  async (page) => {
    await changeVisit('visit-ploy-1', { actual_appointment_date: await hoursFromNow(24) });
    await leaveFor(page, { minutes: 10 });
    await card(page, '10:00 AM').waitFor();
    await seesDisabled(button(page, 'I showed up'));
    await seesDisabled(button(page, 'I couldn’t make it'));
    await passTime(page, { hours: 24 });
    await press(page, 'I showed up');
    await answerSurvey(page);
    await assertUpdates([['visit-ploy-1', completed]]);
  },
  asked,
);

journey(
  'a fitting that was missed is asked about no more once another one has taken place',
  async (page) => {
    await sees(page, 'I showed up');
    await changeVisit('visit-wira-4', { appointment_status: 'NO_SHOW' });
    await changeVisit('visit-wira-8', {
      appointment_type: 'FITTING',
      appointment_status: 'CONFIRMED_BY_CLINIC',
      actual_appointment_date: await hoursFromNow(48),
    });
    await leaveFor(page, { hours: 51 });
    await press(page, 'I showed up');
    await answerSurvey(page);
    await assertUpdates([['visit-wira-8', completed]]);
  },
  {
    ...asked,
    signedInAs: 'wira',
    setUp: () => changeVisit('visit-wira-4', { appointment_type: 'FITTING' }),
  },
);

journey(
  'ploy could not make it: the chat opens over the page of her order',
  async (page) => {
    await press(page, 'I couldn’t make it');
    await page.getByRole('dialog').getByRole('textbox').waitFor();
    await arrivesAt(page, 'StatusScreen');
    await assertUpdates([['visit-ploy-1', { appointment_status: 'NO_SHOW' }]]);
    const [event] = await waitForEvents('Appointment Show Up');
    assert.deepEqual([event?.booking_type, event?.show_up], ['Fitting', 'no']);
  },
  asked,
);

journey(
  'before a refinement, and where the chat is not offered, the offer to start can only be put off',
  async (page) => {
    await press(page, 'I showed up');
    await press(page, 'Close');
    await sees(page, 'Got your aligners?');
    await click(button(page, 'Close').last());
    await arrivesAt(page, 'StatusScreen');
    await waitForEvents('Chat with CC Clicked');
    await sees(page, 'Got your refinement aligners?');
    await seesNo(page.getByRole('textbox'));
  },
  {
    ...asked,
    signedInAs: 'dewi',
    setUp: async () => {
      const upcoming_treatment = { id: 'refinement-dewi', opportunity_type: 'REFINEMENT' };
      await askBackend('POST', '/dev/treatment', {
        person: 'dewi',
        treatment: { upcoming_treatment },
      });
      await changeVisit('visit-dewi-1', {
        appointment_status: 'CONFIRMED_BY_CLINIC',
        actual_appointment_date: await hoursFromNow(-2),
      });
    },
  },
);

journey(
  'a no-show that could not be saved says so, and still leads on',
  async (page) => {
    await fail(UPDATE);
    await press(page, 'I couldn’t make it');
    await dismissAlert(page);
    await arrivesAt(page, 'StatusScreen');
  },
  asked,
);

journey(
  'without a booked fitting there is nothing to report',
  async (page) => {
    await sees(page, '--');
    await seesDisabled(button(page, 'I showed up'));
    await seesDisabled(button(page, 'I couldn’t make it'));
  },
  { ...asked, signedInAs: 'wira' },
);
