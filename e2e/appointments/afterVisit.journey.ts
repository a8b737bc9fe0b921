import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute } from '../app';
import { fail, hang, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  dismissAlert,
  goBack,
  press,
  sees,
  seesChecked,
  seesDisabled,
  seesNo,
  seesValue,
} from '../steps';
import {
  answerSurvey,
  assertUpdates,
  card,
  changeVisit,
  guided,
  hoursFromNow,
  UPDATE,
} from './steps';

const ANSWERS = 'POST /control-panel/v1/users/activity/progress';

const pastVisits = {
  signedInAs: 'wira',
  stored: guided,
  route: { name: 'TMAppointments', params: { currentAppointmentTab: '2' } },
} as const;

const unreported = async (id: string) =>
  changeVisit(id, {
    appointment_status: 'CONFIRMED_BY_CLINIC',
    actual_appointment_date: await hoursFromNow(-1.5),
  });

journey(
  '"I showed up" leads to the survey, and only a saved one to the thanks',
  async (page) => {
    await fail(UPDATE, { times: 1 });
    await press(page, 'I showed up');
    await dismissAlert(page);

    await press(page, 'I showed up');
    await sees(page, 'How satisfied are you with the staff?');
    // The rating is saved at its press, and once more with Submit.
    await click(page.getByRole('radio', { name: '8', exact: true }));
    await waitForRequests(ANSWERS);
    await fail(ANSWERS, { times: 1 });
    await press(page, 'Submit');
    await dismissAlert(page);
    await press(page, 'Rate your experience');
    await press(page, 'Submit');
    await sees(page, 'Thanks for sharing, Wira!');
    await seesNo(page.getByText('our dentists will review'));
    await checkAccessibility(page);

    await goBack(page);
    await button(page, 'Rate your experience').waitFor({ state: 'detached' });
    await sees(card(page, 'Re-check'), 'Completed');
    const completed = { appointment_status: 'COMPLETED' };
    await assertUpdates([
      ['visit-wira-4', completed],
      ['visit-wira-4', completed],
    ]);
  },
  pastVisits,
);

journey(
  'the survey of a link is asked for its own visit, and for no other',
  async (page) => {
    await press(card(page, 'Re-check'), 'I showed up');
    await sees(page, 'How satisfied are you with the staff?');

    const surveyId = 'visit-wira-4-dentist';
    const params = { ...pastVisits.route.params, surveyId, surveyType: 'DENTIST_CSAT_SURVEY' };
    await openRoute(page, { name: 'TMAppointments', params });
    await press(card(page, 'Interproximal'), 'I showed up');
    await sees(page, 'How satisfied are you with the staff?');
    await press(page, 'Close');
    await press(card(page, 'Re-check'), 'Rate your experience');
    await sees(page, 'How satisfied are you with your dentist?');
    await answerSurvey(page);
    await press(page, 'Continue');
    await arrivesAt(page, 'NewHome');
  },
  { ...pastVisits, setUp: () => unreported('visit-wira-5') },
);

const missed = (page: Page, type: string) => press(card(page, type), 'I could not make it');

journey(
  'no-shows with a text, with Skip and with a reason: each visit gets its own answer',
  async (page) => {
    const submit = button(page, 'Submit');
    await missed(page, 'Interproximal');
    await sees(page, 'Hi Wira Tan!');
    await seesDisabled(submit);
    await checkAccessibility(page);
    await click(page.getByRole('radio', { name: 'Others' }));
    await click(submit);
    const text = page.getByRole('textbox', { name: 'Tell us more' });
    await text.waitFor();
    await seesDisabled(submit);
    await text.fill('The train did not run');
    await checkAccessibility(page);
    await fail(UPDATE, { times: 1 });
    await click(submit);
    await dismissAlert(page);
    await seesValue(text, 'The train did not run');
    await click(submit);
    await sees(card(page, 'Interproximal'), 'No show');

    await missed(page, 'Re-check');
    await press(page, 'Skip');
    await sees(card(page, 'Re-check'), 'No show');

    await missed(page, 'Re-scan');
    await click(page.getByRole('radio', { name: 'I forgot' }));
    await click(submit);
    await sees(card(page, 'Re-scan'), 'No show');

    const noShow = { appointment_status: 'NO_SHOW' };
    const written = { ...noShow, decline_type: 'OTHERS', decline_reason: 'The train did not run' };
    await assertUpdates([
      ['visit-wira-5', written],
      ['visit-wira-5', written],
      ['visit-wira-4', noShow],
      ['visit-wira-6', { ...noShow, decline_type: 'FORGOT' }],
    ]);
    const [filled] = await waitForEvents('No Show Reason Others Filled');
    assert.equal(filled?.reason, 'The train did not run');
    assert.match(String(filled?.timediff_from_appt_date), /^1\.5\d$/);
  },
  { ...pastVisits, setUp: () => Promise.all(['visit-wira-5', 'visit-wira-6'].map(unreported)) },
);

const RATING = 'PUT /control-panel/v1/treatment/ratings';
const ratingLink = {
  signedInAs: 'wira',
  stored: guided,
  path: '/?deep_link_value=employee-rating',
};

const star = (page: Page, row: number, stars: number) =>
  page
    .getByRole('radiogroup')
    .nth(row)
    .getByRole('radio')
    .nth(stars - 1);

journey(
  'the link to the rating: it stays until the stars are stored',
  async (page) => {
    await click(star(page, 0, 5));
    await click(star(page, 0, 4));
    await seesDisabled(button(page, 'Submit'));
    await click(star(page, 1, 2));
    await checkAccessibility(page);
    await fail(RATING, { times: 1 });
    await press(page, 'Submit');
    await dismissAlert(page);
    await button(page, 'Back').waitFor();

    const answer = await hang(RATING);
    await press(page, 'Submit');
    await waitForRequests(RATING, 2);
    await seesChecked(star(page, 0, 4));
    await answer();
    await arrivesAt(page, 'NewHome');
    const { rating } = await askBackend('POST', '/dev/treatment', { person: 'wira' });
    const today = await page.evaluate(() => new Date().toLocaleDateString('sv'));
    assert.deepEqual(rating, { customer_rating: 4, dorvik_rating: 2, rating_date: today });
  },
  { ...ratingLink, at: '00:30' },
);

journey(
  'a rating can be left only once it is submitted, also while no answer comes',
  async (page) => {
    await click(star(page, 0, 3));
    await browserBack(page);
    await click(star(page, 1, 3));
    await hang(RATING);
    await press(page, 'Submit');
    await waitForRequests(RATING);
    await press(page, 'Back');
    await arrivesAt(page, 'NewHome');
  },
  ratingLink,
);
