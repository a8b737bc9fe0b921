import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey } from '../app';
import { fail, waitForEvents, waitForRequests } from '../requests';
import {
  answerSurvey,
  assertUpdates,
  button,
  changeVisit,
  dismissAlert,
  guided,
  hoursFromNow,
  sees,
  shows,
  SURVEYS,
  UPDATE,
} from './steps';

const asked = {
  signedInAs: 'ploy',
  stored: guided,
  route: { name: 'AppointmentAttendance' },
} as const;

const completed = { appointment_status: 'COMPLETED' };

journey(
  'ploy was at her fitting: the survey, the offer to start, and the congratulation once she has',
  async (page) => {
    const showedUp = button(page, 'I showed up');
    await sees(page, 'Dr. Anan Chaiyasit');
    await checkAccessibility(page);
    await fail(UPDATE, { times: 1 });
    await showedUp.click();
    await dismissAlert(page);
    await fail(SURVEYS, { times: 1 });
    await showedUp.click();
    await dismissAlert(page);
    await showedUp.click();
    await answerSurvey(page);
    await sees(page, 'Got your aligners?');
    await checkAccessibility(page);
    await assertUpdates([
      ['visit-ploy-1', completed],
      ['visit-ploy-1', completed],
    ]);

    await button(page, 'Start my treatment').click();
    await shows(page, 'PickDateAndTime');
    assert.equal(await page.getByText('successfully started').count(), 0);
    for (const name of [/Start date/, /Select time/, 'Next']) await button(page, name).click();
    await page.getByRole('checkbox').first().click();
    await page.getByRole('checkbox').last().click();
    await button(page, 'Start now').click();
    await sees(page, 'Congrats! You have successfully started your treatment.');
  },
  asked,
);

journey(
  'once one fitting is reported, no press marks the next one',
  async (page) => {
    await button(page, 'I showed up').click();
    await button(page, 'Close').click();
    await sees(page, 'Got your aligners?');
    await button(page, 'Close').click();
    await shows(page, 'StatusScreen');
    await page.evaluate(() => history.back());
    await shows(page, 'AppointmentAttendance');

    assert.ok(await button(page, 'I couldn’t make it').isDisabled());
    await button(page, 'I showed up').click();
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
  'ploy could not make it: the chat opens over the page of her order',
  async (page) => {
    await button(page, 'I couldn’t make it').click();
    await page.getByRole('dialog').getByRole('textbox').waitFor();
    await shows(page, 'StatusScreen');
    await assertUpdates([['visit-ploy-1', { appointment_status: 'NO_SHOW' }]]);
    const [event] = await waitForEvents('Appointment Show Up');
    assert.deepEqual([event?.booking_type, event?.show_up], ['Fitting', 'no']);
  },
  asked,
);

journey(
  'before a refinement, and where the chat is not offered, "Chat with us" only leads to its start',
  async (page) => {
    await button(page, 'I showed up').click();
    await button(page, 'Close').click();
    await button(page, 'Chat with us').click();
    await shows(page, 'StatusScreen');
    await waitForEvents('Chat with CC Clicked');
    await sees(page, 'Got your refinement aligners?');
    assert.equal(await page.getByRole('textbox').count(), 0);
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
    await button(page, 'I couldn’t make it').click();
    await dismissAlert(page);
    await shows(page, 'StatusScreen');
  },
  asked,
);

journey(
  'without a booked fitting there is nothing to report',
  async (page) => {
    await sees(page, '--');
    assert.ok(await button(page, 'I showed up').isDisabled());
    assert.ok(await button(page, 'I couldn’t make it').isDisabled());
  },
  { ...asked, signedInAs: 'wira' },
);
