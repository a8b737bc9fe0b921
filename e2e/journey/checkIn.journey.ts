import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { journey, leaveFor, passTime } from '../app';
import { dayCell, daysAfter, todayOf } from '../appointments/calendar';
import { answerSurvey, hoursFromNow } from '../appointments/steps';
import { swipe } from '../dashboard/dashboardSteps';
import { fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  button,
  click,
  dismissAlert,
  goBack,
  press,
  sees,
  seesDisabled,
  seesNo,
  storedItem,
} from '../steps';
import { LEAD, nadia, openRouter, setLead, UPDATE } from './prospect';

const SWIPE = 'Swipe to check in';
const checkIn = { clinic_checkin: true, action: 'CLINIC_CHECKED_IN' };

const rail = (page: Page, state: string) => page.getByRole('slider').and(page.locator(state));
const updates = async () => (await requestsTo(UPDATE)).map(({ body }) => body);

const untilEvening = async (page: Page) => {
  await sees(page, SWIPE);
  await passTime(page, { until: '20:00' });
  await sees(page, 'Did you make it to your appointment?');
};

journey(
  'the swipe unlocks a quarter of an hour before the visit, and goes back after a failure',
  async (page) => {
    await sees(page, '290 Orchard Road');
    await checkAccessibility(page);
    await passTime(page, { until: '14:43' });
    await rail(page, '[aria-disabled="true"]').waitFor();
    await passTime(page, { until: '14:45' });
    await rail(page, '[tabindex="0"]').waitFor();

    await fail(UPDATE, { times: 1 });
    await swipe(page, SWIPE);
    await dismissAlert(page);
    await rail(page, '[aria-valuenow="0"]:not([aria-disabled="true"])').waitFor();
    await swipe(page, SWIPE);
    await sees(page, /^Checked in$/);
    assert.deepEqual(await updates(), [checkIn, checkIn]);
    assert.equal(await storedItem(page, 'showClinicFeedbackSurvey'), null);
    await goBack(page);
    await arrivesAt(page, 'NewHome');
    await waitForEvents('Check in Slided', 2);
  },
  nadia('visitToday'),
);

journey(
  'in the evening, "I showed up" leads to the survey and to thanks, also after being offline',
  async (page) => {
    await untilEvening(page);
    await checkAccessibility(page);
    const refuse = await hang(UPDATE, { times: 1, status: 500 });
    await press(page, 'I showed up');
    await waitForRequests(UPDATE);
    const reconnect = await fail(LEAD);
    await refuse();
    await dismissAlert(page, 'Not confirmed yet');
    await button(page, 'Try again').waitFor();
    assert.equal(await storedItem(page, 'showClinicFeedbackSurvey'), null);
    await reconnect();
    await press(page, 'Try again');

    await press(page, 'I showed up');
    await sees(page, 'How satisfied are you with your visit');
    assert.equal(await storedItem(page, 'showClinicFeedbackSurvey'), 'true');
    await answerSurvey(page);
    await sees(page, 'Thanks for sharing, Nadia!');
    assert.deepEqual(await updates(), [checkIn, checkIn, { feedback_submitted: true }]);
    assert.equal(await storedItem(page, 'showClinicFeedbackSurvey'), null);
  },
  nadia('visitToday'),
);

journey(
  'a missed visit is explained in own words, which a failure keeps, and is rescheduled',
  async (page) => {
    await untilEvening(page);
    await press(page, 'I couldn’t make it');
    await click(page.getByRole('radio', { name: 'Others' }));
    await checkAccessibility(page);
    await press(page, 'Submit');
    await seesDisabled(button(page, 'Submit'));
    await page.getByPlaceholder('Tell us more').fill('My train did not run');
    const refuse = await hang(UPDATE, { times: 1, status: 500 });
    await press(page, 'Submit');
    await waitForRequests(UPDATE);
    const reconnect = await fail(LEAD);
    await refuse();
    await dismissAlert(page, 'Not confirmed yet');
    await button(page, 'Try again').waitFor();
    await reconnect();
    await press(page, 'Try again');
    await press(page, 'I couldn’t make it');
    await press(page, 'Submit');

    await press(page, 'Reschedule appointment');
    await arrivesAt(page, 'RescheduleAppointment');
    const noShow = {
      action: 'APPOINTMENT_NO_SHOW',
      appt_no_show_reason: 'Others',
      appt_no_show_other_reasons: 'My train did not run',
    };
    assert.deepEqual(await updates(), [noShow, noShow]);
    const [answer] = await waitForEvents('Did Not Check In');
    assert.deepEqual([answer?.booking_type, answer?.show_up], ['ZUZ', 'no']);
    for (const view of ['ZUZ Check In', 'ZUZ Show Up or No Show', 'ZUZ Invite Reschedule'])
      assert.ok((await waitForEvents(view))[0]?.time_spent, view);

    const day = daysAfter(await todayOf(page), 3);
    await click(await dayCell(page, day));
    await press(page, 'Save');
    await page.getByRole('dialog').waitFor({ state: 'hidden' });
    await press(page, 'Submit');
    await press(page, 'Confirm');
    await sees(page, 'We’ve received your preferred slots!');
    const slots = Object((await updates()).at(-1)).reschedule_appt_slots;
    assert.ok(slots.startsWith(`${day.split('-').reverse().join('/')} - `), slots);
    await openRouter(page);
    await sees(page, 'We’ve received your preferred slots!');
  },
  nadia('visitToday'),
);

journey(
  'skipping reports the missed visit without the reason that was chosen',
  async (page) => {
    await untilEvening(page);
    await press(page, 'I couldn’t make it');
    await click(page.getByRole('radio', { name: 'Clinic location' }));
    await press(page, 'Skip');
    await button(page, 'Reschedule appointment').waitFor();
    assert.deepEqual(await updates(), [{ action: 'APPOINTMENT_NO_SHOW' }]);

    // There was no visit to ask about.
    await openRouter(page);
    await button(page, 'Reschedule appointment').waitFor();
    await checkAccessibility(page);
  },
  nadia('visitToday'),
);

journey(
  'a visit that the clinic has taken out leads on to what comes next, when its check-in is refused',
  async (page) => {
    await sees(page, SWIPE);
    await passTime(page, { until: '14:50' });
    await setLead('accepted');
    await swipe(page, SWIPE);
    await dismissAlert(page, 'Your appointment has changed');
    await button(page, 'Schedule a call').waitFor();
    assert.deepEqual(await updates(), []);
  },
  nadia('visitToday'),
);

journey(
  'why a visit was missed is not asked of the next one, which the clinic has booked meanwhile',
  async (page) => {
    const skip = button(page, 'Skip');
    await untilEvening(page);
    await press(page, 'I couldn’t make it');
    await fail(UPDATE, { noAnswer: true, times: 1 });
    await click(skip);
    await dismissAlert(page, 'Not confirmed yet');
    await press(page, 'I couldn’t make it');
    await skip.waitFor();
    const appointment = { appt_date: await hoursFromNow(18) };
    await setLead('visitToday', { opportunity: { appointment } });
    // It is looked whether the first answer has arrived.
    await passTime(page, { seconds: 16 });
    await sees(page, SWIPE);
    await seesNo(skip);

    await passTime(page, { days: 1 });
    await sees(page, 'Did you make it to your appointment?');
    await seesNo(skip);
    assert.equal((await updates()).length, 1);
    await setLead('accepted');
    await leaveFor(page, { minutes: 10 });
    await button(page, 'Schedule a call').waitFor();
  },
  nadia('visitToday'),
);
