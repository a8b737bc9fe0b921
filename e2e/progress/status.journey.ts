import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, leaveFor, openRoute } from '../app';
import { changeTreatment, confirmStart, dayFromToday } from '../dashboard/startSteps';
import { fail, hang, waitForEvents } from '../requests';
import { arrivesAt, button, goBack, press, sees, seesNo } from '../steps';
import { guided, loaded } from './steps';

journey(
  'dewi sees when her aligners arrive, without the chat, and finds her appointments',
  async (page) => {
    await sees(page, 'Your aligners are being made');
    await sees(page, /^\d\d\/\d\d\/\d{4} - \d\d\/\d\d\/\d{4}$/);
    await button(page, 'View appointments').waitFor();
    await loaded(page);
    await seesNo(page.getByText(/chat with us/i));
    await checkAccessibility(page);

    await press(page, 'View appointments');
    await arrivesAt(page, 'TMAppointments');
    await waitForEvents('Appointment Clicked');
    const [viewed] = await waitForEvents('Waiting for Aligners');
    assert.equal(viewed?.treatment_type, 'After Sales');
  },
  { signedInAs: 'dewi', path: '/?deep_link_value=treatment-monitoring', stored: guided },
);

journey(
  'whoever comes back to the page of her aligners reads when they arrive by now',
  async (page) => {
    const estimated_delivery_date = { from: '2099-03-02T04:00:00Z', to: '2099-03-09T04:00:00Z' };
    await sees(page, 'Your aligners are being made');
    await changeTreatment('dewi', { estimated_delivery_date });
    await leaveFor(page, { hours: 1 });
    await sees(page, '02/03/2099 - 09/03/2099');
  },
  { signedInAs: 'dewi', path: '/?deep_link_value=treatment-monitoring', stored: guided },
);

journey(
  'every state has its page and leads on, also when nothing can be loaded',
  async (page) => {
    await arrivesAt(page, 'StatusScreen');
    await press(page, /^Give /);
    await arrivesAt(page, 'ReferAFriend');

    const pages = [
      ['ALIGNERS_BEING_MADE', 'ship them to you'],
      ['MULTIPLE_AFTERSALES_ALIGNERS_ORDERED', 'send them to your clinic'],
      ['INITIATED', 'Your new smile is on its way!'],
      ['REFINEMENTS_NEEDED', 'Review outcome'],
      ['MULTIPLE_AFTERSALES_INITIATED', 'Review outcome'],
    ] as const;
    await fail('GET */treatment/v2/my');
    await fail('GET */users/feature');
    for (const [type, text] of pages) {
      await openRoute(page, { name: 'StatusScreen', params: { type } });
      await sees(page, text);
      await loaded(page);
      await seesNo(button(page, 'View appointments'));
    }
    await checkAccessibility(page);
    await press(page, 'Chat with us');
    await arrivesAt(page, 'IntercomChatInfo');
    await goBack(page);
    await press(page, /^Back to home$/i);
    await arrivesAt(page, 'NewHome');
  },
  {
    signedInAs: 'wira',
    route: { name: 'StatusScreen', params: { type: 'REFINEMENT_AND_ADDITIONAL_OC_BEING_MADE' } },
  },
);

journey(
  'a start that was broken off goes on with the reminders',
  async (page) => {
    await press(page, 'Start now');
    await arrivesAt(page, 'SetReminders');
  },
  {
    signedInAs: 'ploy',
    route: { name: 'StatusScreen', params: { type: 'TREATMENT_ONBOARDING' } },
    setUp: () =>
      askBackend('POST', '/dev/treatment', {
        person: 'ploy',
        treatment: { app_on_boarding_status: 'START_DATE_SELECTED' },
      }),
  },
);

journey(
  'a treatment that was started on another device is not started once more',
  async (page) => {
    await button(page, 'Start now').waitFor();
    await changeTreatment('ploy', { treatment_status: 'INPROGRESS' });
    const answer = await hang('GET */treatment/v2/my');
    await leaveFor(page, { hours: 1 });
    await press(page, 'Start now');
    await button(page, /Start date/).waitFor();
    await answer();
    await arrivesAt(page, 'NewHome');
  },
  {
    signedInAs: 'ploy',
    stored: guided,
    route: { name: 'StatusScreen', params: { type: 'TREATMENT_ONBOARDING' } },
  },
);

journey(
  'arjun starts his refinement, beginning with its own start date',
  async (page) => {
    await sees(page, 'Got your refinement aligners?');
    await press(page, 'Continue');
    await arrivesAt(page, 'PickDateAndTime');
    await press(page, /Start date/);
    await press(page, /Select time/);
    await confirmStart(page);
    await page.getByRole('img', { name: 'From previous treatment' }).waitFor();
    await press(page, 'Continue');
    await arrivesAt(page, 'TMHome');
    await waitForEvents('Dentist Review Refinements');
  },
  {
    signedInAs: 'arjun',
    setUp: async () =>
      changeTreatment('arjun', {
        upcoming_treatment: {
          treatment_status: 'PENDING',
          start_date: `${await dayFromToday(-2)}T04:00:00.000Z`,
        },
      }),
    route: { name: 'StatusScreen', params: { type: 'REFINEMENT_TREATMENT_ONBOARDING' } },
  },
);
