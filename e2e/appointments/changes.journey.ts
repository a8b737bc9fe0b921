import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { journey, notStarted, openRoute, passTime } from '../app';
import { fail, hang, loseReply, requestsTo, waitForRequests } from '../requests';
import { arrivesAt, button, click, dismissAlert, goBack, press, sees, seesNo } from '../steps';
import { daysAfter, freeMonday, save, turn } from './calendar';
import {
  assertUpdates,
  card,
  changeVisit,
  guided,
  hoursFromNow,
  LIST,
  tapPush,
  UPDATE,
} from './steps';

const REMINDER = 'CONFIRM_APPOINTMENT_REMINDER_TWO_DAYS_BEFORE';
const UPDATE_OF_NEXT = 'PUT /control-panel/v1/treatment/appointment/visit-wira-2';
const VISIT = 'GET /control-panel/v1/treatment/appointments/*';

const wira = { signedInAs: 'wira', stored: guided };

const tomorrow = async () =>
  changeVisit('visit-wira-2', { actual_appointment_date: await hoursFromNow(30) });

/** The limit of a request passes, and then the time after which it is looked whether it has arrived. */
const waitInVain = (page: Page) => passTime(page, { seconds: 31 });
const lookAgain = (page: Page) => passTime(page, { seconds: 16 });

const alerts = (page: Page) => page.getByRole('alertdialog');

/** Gives another answer while the first is on its way, and gives what lets that arrive. */
const answerTwice = async (page: Page, first: string, second: string) => {
  await arrivesAt(page, 'NewHome');
  await tapPush(REMINDER, 'visit-wira-2');
  const arrive = await hang(UPDATE, { times: 1 });
  await press(page, first);
  await waitForRequests(UPDATE);
  await goBack(page);
  await arrivesAt(page, 'NewHome');
  await tapPush(REMINDER, 'visit-wira-2');
  await press(page, second);
  return arrive;
};

journey(
  'who declines, turns back and confirms while the first is on its way, hears what the clinic has',
  async (page) => {
    const arrive = await answerTwice(page, 'Can’t make it?', 'Confirm');
    await waitInVain(page);
    await dismissAlert(page, 'An earlier change may still go through');
    await seesNo(alerts(page));
    await arrive();
    await lookAgain(page);
    await card(page, 'We will get back to you').waitFor();
    await assertUpdates([['visit-wira-2', { appointment_status: 'COULD_NOT_MAKE_IT' }]]);
  },
  { ...wira, setUp: tomorrow },
);

journey(
  'who confirms, turns back and declines before the answer comes, is not told that she is all set',
  async (page) => {
    const arrive = await answerTwice(page, 'Confirm', 'Can’t make it?');
    const decline = await hang(UPDATE_OF_NEXT, { times: 1 });
    await arrive();
    await waitForRequests(UPDATE, 2);
    assert.equal(await page.getByText('You’re all set').count(), 0);
    await decline();
    await card(page, 'We will get back to you').waitFor();
  },
  { ...wira, setUp: tomorrow },
);

journey(
  'a visit that the clinic has taken out is not asked for again and again',
  async (page) => {
    await arrivesAt(page, 'NewHome');
    await tapPush(REMINDER, 'visit-wira-2');
    await button(page, 'Confirm').waitFor();
    const gone = { status: 404, body: { message: 'Appointment not found' } };
    await fail(UPDATE, gone);
    await fail(VISIT, gone);
    await press(page, 'Confirm');
    await dismissAlert(page, 'Your appointment has changed');
    await seesNo(alerts(page));
    const asked = (await requestsTo(VISIT)).length;
    await lookAgain(page);
    assert.equal((await requestsTo(VISIT)).length, asked);
  },
  { ...wira, setUp: tomorrow },
);

const morning = {
  start: { hr: '09', min: '00', ampm: 'am' },
  end: { hr: '11', min: '00', ampm: 'am' },
} as const;

const submitSlots = async (page: Page) => {
  const monday = await freeMonday(page);
  const selectedSlots = [0, 1, 2].map((days) => ({ date: daysAfter(monday, days), ...morning }));
  const params = { type: 'TMA', appointmentId: 'visit-wira-3', selectedSlots } as const;
  await openRoute(page, { name: 'TMRescheduleAppointment', params });
  await press(page, 'Submit');
};

journey(
  'slots and confirmations whose answer is late or lost are sent once, and told when they are known',
  async (page) => {
    await submitSlots(page);
    const arrive = await hang(UPDATE, { times: 1 });
    await press(page, 'Confirm');
    await waitForRequests(UPDATE);
    await waitInVain(page);
    await dismissAlert(page, 'Not confirmed yet');
    await seesNo(alerts(page));
    await arrive();
    await lookAgain(page);
    await sees(page, 'We have received your appointment preferences');
    await arrivesAt(page, 'TMAppointments');
    await card(page, 'Pending confirmation').waitFor();

    await press(page, 'Confirm your appointment');
    await loseReply(UPDATE);
    await press(page, 'Confirm');
    await sees(page, 'You’re all set for your next appointment!');
    await seesNo(alerts(page));
    assert.equal((await requestsTo(UPDATE)).length, 2);
  },
  { ...wira, ...notStarted, setUp: tomorrow },
);

journey(
  'slots that are changed while the first are on their way reach the clinic after them',
  async (page) => {
    await submitSlots(page);
    const arrive = await hang(UPDATE, { times: 1 });
    await press(page, 'Confirm');
    await waitForRequests(UPDATE);
    await goBack(page);
    await press(page, /^Slot 1, /);
    await press(page, 'Edit, Slot 1');
    await turn(page, 'Hr', '10');
    await save(page);
    await press(page, 'Submit');
    await press(page, 'Confirm');
    await arrive();
    await press(page, 'View submitted slots');
    await sees(page, '10:00 AM - 12:00 PM');
    const sent = (await requestsTo(UPDATE)).map(({ body }) => JSON.stringify(body));
    assert.equal(sent.length, 2);
  },
  { ...wira, ...notStarted },
);

journey(
  'without a connection each change is told of once, and what was entered is closed when it has arrived',
  async (page) => {
    const disconnect = await hang(UPDATE, { times: 1, afterWork: true, noAnswer: true });
    await press(page, 'I could not make it');
    await click(page.getByRole('radio', { name: 'I forgot' }));
    await press(page, 'Submit');
    await waitForRequests(UPDATE);
    const reconnect = [await fail(LIST, { noAnswer: true }), await fail(VISIT, { noAnswer: true })];
    await disconnect();
    await dismissAlert(page, 'Not confirmed yet');
    await seesNo(alerts(page));
    await button(page, 'Submit').waitFor();
    for (const end of reconnect) await end();
    await fail(LIST, { times: 1 });
    await lookAgain(page);
    await card(page, 'Re-check').waitFor();
    await button(page, 'Submit').waitFor({ state: 'hidden' });
    await sees(card(page, 'Re-check'), 'No show');
    await seesNo(alerts(page));
  },
  { ...wira, route: { name: 'TMAppointments', params: { currentAppointmentTab: '2' } } },
);

journey(
  'who says again that she showed up, as the first answer was lost, comes to the survey',
  async (page) => {
    const disconnect = await hang(UPDATE, { times: 1, afterWork: true, noAnswer: true });
    await press(page, 'I showed up');
    await waitForRequests(UPDATE);
    const reconnect = [await fail(LIST, { noAnswer: true }), await fail(VISIT, { noAnswer: true })];
    await disconnect();
    await dismissAlert(page, 'Not confirmed yet');
    for (const end of reconnect) await end();
    await press(page, 'I showed up');
    await page.getByRole('radio', { name: '9', exact: true }).waitFor();
    await seesNo(alerts(page));
  },
  { ...wira, route: { name: 'TMAppointments', params: { currentAppointmentTab: '2' } } },
);

journey(
  'a visit that the clinic has moved is neither confirmed nor declined for the time that it had',
  async (page) => {
    await press(page, 'Confirm your appointment');
    for (const [answer, hours] of [
      ['Confirm', 34],
      ['Can’t make it?', 38],
    ] as const) {
      await changeVisit('visit-wira-2', { actual_appointment_date: await hoursFromNow(hours) });
      await press(page, answer);
      await dismissAlert(page, 'Your appointment has changed');
      await card(page, hours === 34 ? '8:00 PM' : '12:00 AM').waitFor();
      await press(page, 'Confirm your appointment');
    }
    await seesNo(page.getByRole('dialog').getByRole('textbox'));
    await press(page, 'Confirm');
    await sees(page, 'You’re all set for your next appointment!');
    await assertUpdates([
      ['visit-wira-2', { appointment_status: 'CONFIRMED_BY_PATIENT_AND_CLINIC' }],
    ]);
  },
  { ...wira, setUp: tomorrow, route: { name: 'TMAppointments' } },
);

journey(
  'slots are taken for each visit whose time is still to be found',
  async (page) => {
    for (const appointment_status of ['RESCHEDULED', 'NO_SHOW_RESCHEDULED', 'ONE_OF_TOMORROW']) {
      await changeVisit('visit-wira-3', { appointment_status });
      await submitSlots(page);
      await press(page, 'Confirm');
      await sees(page, 'We have received your appointment preferences');
    }
  },
  { ...wira, ...notStarted },
);

journey(
  'slots for a visit that the clinic has booked meanwhile are not sent, and lead to what it has booked',
  async (page) => {
    await submitSlots(page);
    await changeVisit('visit-wira-3', {
      appointment_status: 'CONFIRMED_BY_CLINIC',
      actual_appointment_date: '2099-03-05T01:00:00Z',
    });
    await press(page, 'Confirm');
    await dismissAlert(page, 'Your appointment has changed');
    await arrivesAt(page, 'TMAppointments');
    await card(page, '5 Mar 2099, 9:00 AM').waitFor();
    assert.deepEqual(await requestsTo(UPDATE), []);
  },
  { ...wira, ...notStarted },
);
