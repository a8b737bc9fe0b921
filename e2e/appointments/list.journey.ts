import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, leaveFor, openRoute, passTime } from '../app';
import { fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  button,
  click,
  dismissAlert,
  goBack,
  press,
  sees,
  seesCount,
  seesNo,
} from '../steps';
import {
  assertUpdates,
  card,
  changeVisit,
  guided,
  hoursFromNow,
  introduced,
  LIST,
  tapPush,
  UPDATE,
} from './steps';

const REMINDER = 'CONFIRM_APPOINTMENT_REMINDER_TWO_DAYS_BEFORE';
const route = { name: 'TMAppointments' } as const;

journey(
  'wira walks the guide, opens a visit and adds it to the calendar, west of UTC',
  async (page) => {
    await sees(page, 'Dorvik Dental Care');
    await checkAccessibility(page);
    await page.keyboard.press('Escape');
    await press(page, 'OK, I got it!');

    await sees(card(page, 'To be scheduled'), /^Suggested date: \d\d \w{3} \d{4}$/);
    await sees(card(page, 'Booked'), '4 Mar 2099, 11:45 PM');
    await seesCount(page.getByTestId('appointment-card'), 2);
    await checkAccessibility(page);
    await click(page.getByRole('tab', { name: 'Past' }));
    for (const status of ['Completed', 'No show', 'Cancelled']) await card(page, status).waitFor();
    assert.doesNotMatch(await card(page, 'Cancelled').innerText(), /\d/, 'it never had a date');
    await checkAccessibility(page);

    await click(page.getByRole('tab', { name: 'Upcoming' }));
    await fail('GET /control-panel/v1/treatment/appointments/*', { times: 1 });
    await press(page, 'View appointment');
    await dismissAlert(page);
    await seesNo(button(page, /Your Calendar/));
    await press(page, 'Try again');
    await sees(page, 'Mid-treatment review');
    await sees(page, 'Wednesday, 4 March, 11:45 PM');
    await checkAccessibility(page);
    const downloading = page.waitForEvent('download');
    await press(page, /Your Calendar/);
    const event = await readFile(await (await downloading).path(), 'utf8');
    assert.match(event, /DTSTART:20990305T094500Z\r\nDTEND:20990305T101500Z/);
    assert.match(event, /LOCATION:Smile Studio Orchard/);

    await openRoute(page, route);
    await card(page, 'Booked').waitFor();
    await seesNo(page.getByText('Dorvik Dental Care'));
  },
  {
    signedInAs: 'wira',
    stored: introduced,
    route,
    device: { timezoneId: 'Pacific/Honolulu' },
    setUp: () => changeVisit('visit-wira-2', { actual_appointment_date: '2099-03-05T09:45:00Z' }),
  },
);

journey(
  'a list that could not be loaded is not shown as an empty one',
  async (page) => {
    await arrivesAt(page, 'NewHome');
    const recover = await fail(LIST);
    await askBackend('POST', '/dev/push-tap', { type: 'LUM_CLEAR_APPOINTMENT_REMINDER' });
    await arrivesAt(page, 'TMAppointments');
    // One alert is of the start, which could not load them either.
    await dismissAlert(page);
    await dismissAlert(page);
    await button(page, 'Try again').waitFor();
    await seesNo(page.getByText('There are no appointments'));
    await recover();
    await press(page, 'Try again');
    await sees(page, 'There are no appointments at the moment');
  },
  { signedInAs: 'winnie', stored: guided },
);

journey(
  'a reminder opens the confirmation; after a failure the visit is confirmed from its card',
  async (page) => {
    await arrivesAt(page, 'NewHome');
    await tapPush(REMINDER, 'visit-wira-2');
    await sees(page.getByRole('dialog'), 'Smile Studio Orchard');
    await checkAccessibility(page);
    await fail(UPDATE, { times: 1 });
    await press(page, 'Confirm');
    await dismissAlert(page);
    await seesNo(page.getByText('You’re all set'));

    await press(page, 'Confirm your appointment');
    // Not even a list that cannot be had asks for it again.
    const mend = await fail(LIST);
    await press(page, 'Confirm');
    await sees(page, 'You’re all set for your next appointment!');
    await button(page, 'View appointment').waitFor();
    await seesNo(page.getByRole('alertdialog'));
    await mend();
    const confirmed = { appointment_status: 'CONFIRMED_BY_PATIENT_AND_CLINIC' };
    await assertUpdates([
      ['visit-wira-2', confirmed],
      ['visit-wira-2', confirmed],
    ]);
    const [, event] = await waitForEvents('Appointment Confirmation Clicked', 2);
    assert.deepEqual([event?.booking_type, event?.confirmed], ['Review', 'yes']);

    await goBack(page);
    await arrivesAt(page, 'NewHome');
    await press(page, 'Profile');
    await arrivesAt(page, 'MyProfile');
  },
  {
    signedInAs: 'wira',
    stored: guided,
    setUp: async () =>
      changeVisit('visit-wira-2', { actual_appointment_date: await hoursFromNow(30) }),
  },
);

journey(
  'the reminder of a visit that is cancelled or over asks nothing; who cannot make it comes to the chat',
  async (page) => {
    await arrivesAt(page, 'NewHome');
    for (const visit of ['visit-wira-4', 'visit-wira-6']) {
      await tapPush(REMINDER, visit);
      await card(page, 'Booked').waitFor();
      await seesNo(page.getByText('Appointment confirmed'));
    }

    await tapPush(REMINDER, 'visit-wira-2');
    await press(page, 'Can’t make it?');
    await page.getByRole('dialog').getByRole('textbox').waitFor();
    await assertUpdates([['visit-wira-2', { appointment_status: 'COULD_NOT_MAKE_IT' }]]);
  },
  { signedInAs: 'wira', stored: guided },
);

journey(
  'where visits are not booked in the app, none can be booked or confirmed; back leads to the order',
  async (page) => {
    await button(page, 'View appointment').click({ trial: true });
    await seesNo(card(page, 'To be scheduled').getByRole('button'));
    await goBack(page);
    await arrivesAt(page, 'StatusScreen');
  },
  {
    signedInAs: 'wira',
    stored: guided,
    route: {
      ...route,
      params: { comingFrom: 'AlignersOrdered', alignerData: { type: 'ALIGNERS_ORDERED' } },
    },
    setUp: async () => {
      await askBackend('POST', '/dev/appointment-revamp', { enabled: false });
      await changeVisit('visit-wira-2', { actual_appointment_date: await hoursFromNow(30) });
    },
  },
);

journey(
  'whoever comes back after some minutes, or keeps the page open, finds the visits as they are now',
  async (page) => {
    const move = (day: number) =>
      changeVisit('visit-wira-2', { actual_appointment_date: `2099-03-0${day}T01:00:00Z` });
    const shows = (day: number) => card(page, `${day} Mar 2099, 9:00 AM`).waitFor();
    await shows(1);

    await move(2);
    const loads = (await requestsTo(LIST)).length;
    const arrive = await hang(LIST);
    await leaveFor(page, { minutes: 10 });
    await waitForRequests(LIST, loads + 1);
    await seesNo(page.getByRole('progressbar'));
    await shows(1);
    await arrive();
    await shows(2);

    await move(3);
    await press(page, 'Home');
    await passTime(page, { minutes: 10 });
    await press(page, 'Profile');
    await shows(3);

    await move(4);
    const mend = await fail(LIST);
    await leaveFor(page, { minutes: 10 });
    await seesNo(page.getByRole('alertdialog'));
    await shows(3);
    await mend();

    await passTime(page, { days: 1 });
    await shows(4);

    await press(page, 'View appointment');
    await sees(page, 'Wednesday, 4 March, 9:00 AM');
    await move(5);
    await leaveFor(page, { minutes: 10 });
    await sees(page, 'Thursday, 5 March, 9:00 AM');

    await changeVisit('visit-wira-2', { appointment_status: 'CANCELLED' });
    await leaveFor(page, { minutes: 10 });
    await arrivesAt(page, 'TMAppointments');
    await seesNo(card(page, '5 Mar 2099'));
    await changeVisit('visit-wira-2', { appointment_status: 'CONFIRMED_BY_CLINIC' });
    await leaveFor(page, { minutes: 10 });
    await press(page, 'View appointment');
    await sees(page, 'Thursday, 5 March, 9:00 AM');
    await changeVisit('visit-wira-2', { appointment_id: 'taken out', enabled: false });
    await leaveFor(page, { minutes: 10 });
    await arrivesAt(page, 'TMAppointments');
    await seesNo(card(page, '5 Mar 2099'));
  },
  {
    signedInAs: 'wira',
    stored: guided,
    route,
    setUp: () => changeVisit('visit-wira-2', { actual_appointment_date: '2099-03-01T01:00:00Z' }),
  },
);
