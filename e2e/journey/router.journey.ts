import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute, passTime } from '../app';
import { introduced } from '../appointments/steps';
import { fail, waitForRequests } from '../requests';
import { arrivesAt, browserBack, goBack, press, sees, seesNo, storedItem } from '../steps';
import { closeOutsidePage, LEAD, nadia, openRouter, ROUTER, setLead } from './prospect';

journey(
  'each state of a lead has its status page, and back leads home',
  async (page) => {
    await sees(page, '2 – 3 working days from today');
    await sees(page, 'What are they reviewing?');
    await checkAccessibility(page);

    await setLead('rejected');
    await openRouter(page);
    await sees(page, 'Your teeth appear to have a few gaps');
    await sees(page, 'Use the code SMILE20');
    await seesNo(page.getByText('overcrowded'));
    await checkAccessibility(page);
    await goBack(page);
    await arrivesAt(page, 'NewHome');

    await setLead('rejected', { opportunity: { opp_rejection_reason: 'Too young;Gaps' } });
    await openRouter(page);
    await sees(page, /^Too young$/);

    await setLead('photosRejected');
    await openRouter(page);
    await press(page, 'Edit submission');
    await arrivesAt(page, 'SmileProfile');

    await openRoute(page, { name: 'BehindTheScenes' });
    await sees(page, 'Your plan is being reviewed');
    await checkAccessibility(page);
    await press(page, 'Back to home');
    await arrivesAt(page, 'NewHome');
  },
  nadia('underReview'),
);

journey(
  'nobody is left under the loader: not without a status, a reply, or a lead',
  async (page) => {
    await waitForRequests(LEAD);
    await arrivesAt(page, 'NewHome');

    const mend = await fail(LEAD);
    await openRouter(page);
    await sees(page, 'Something went wrong');
    await arrivesAt(page, 'NewHome');
    await mend();

    await askBackend('POST', '/dev/lead', { person: 'nadia', lead: null });
    await page.evaluate(() => localStorage.setItem('OBT_stage', 'Summary page'));
    await openRouter(page);
    await page.locator('iframe[src*="/website/assessment/sg-en"]').waitFor();
    assert.equal(await storedItem(page, 'OBT_stage'), null);
    await closeOutsidePage(page);
    await page.waitForURL(({ pathname }) => pathname !== '/AlignerAcquisition');
  },
  nadia('underReview', { status: '' }),
);

journey(
  'a survey that has expired is told of, and the way goes on',
  async (page) => {
    await sees(page, 'Swipe to check in');
    await setLead('visitToday', { opportunity: { appointment: { clinic_checkin: true } } });
    await askBackend('POST', '/dev/survey', { person: 'nadia', type: 'CLINIC_CSAT_SURVEY' });
    // It ran out between the list of pending ones and its own loading.
    await page.route('**/users/activity?*', (route) =>
      route.fulfill({
        json: { expired: true, complete: false, details: [] },
        headers: { 'access-control-allow-origin': '*' },
      }),
    );
    await passTime(page, { until: '16:05' });
    await openRouter(page);
    await sees(page, 'This survey has expired');
    await press(page, 'OK');
    await sees(page, /^Checked in$/);
  },
  nadia('visitToday'),
);

journey(
  'a guest is offered the assessment, and after it an account',
  async (page) => {
    await page.locator('iframe[src*="/website/assessment/"]').waitFor();
    await page.evaluate(() => localStorage.setItem('OBT_completed', 'true'));
    await openRouter(page);
    await sees(page, 'It’s good to see you again!');
    await press(page, 'Continue');
    await arrivesAt(page, 'CreateAccount');
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
  },
  { path: ROUTER, stored: introduced },
);
