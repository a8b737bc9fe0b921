import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { journey } from '../app';
import { button, dismissAlert, goBack, sees, shows } from '../appointments/steps';
import { fail, requestsTo, waitForEvents, waitForRequests } from '../requests';
import { closeOutsidePage, LEAD, nadia, openRouter, outsidePage, OWNER, setLead } from './prospect';

const BOOKING = 'GET /call-booking/*';

journey(
  'a call is booked: cancelling opens nothing, closing the page leads to the new state',
  async (page) => {
    await button(page, 'Schedule a call').click();
    await checkAccessibility(page);
    await button(page, 'Cancel').click();
    await button(page, 'Schedule a call').click();
    assert.deepEqual(await requestsTo(BOOKING), []);
    await button(page, 'Open').click();
    await outsidePage(page).getByText('Tomorrow at 14:00').click();
    await outsidePage(page).getByText('Your call is booked').waitFor();
    await closeOutsidePage(page);

    await sees(page, /Farah Aziz will call you on \d\d\/\d\d\/\d{4} at 2:00 pm/);
    const [opened] = await requestsTo(BOOKING);
    assert.equal(opened?.path, '/call-booking/sg-en/farah.aziz/collect-consult-slots');
    assert.deepEqual(opened.query, {
      name: 'Nadia Ong',
      email: 'nadia@example.com',
      phone: '+6583571246',
      source: 'AppAcceptedLumCal',
    });
    await button(page, 'OK').click();
    await shows(page, 'NewHome');
    await waitForEvents('ZUZ Council Accepted LumCal Clicked', 2);
  },
  nadia('accepted'),
);

journey(
  'without a calendar to book in, that is said, and it can be tried again',
  async (page) => {
    await button(page, 'Schedule a call').click();
    await button(page, 'Open').click();
    await sees(page, 'Something went wrong');
    await dismissAlert(page);
    await button(page, 'Schedule a call').click();
    await button(page, 'Open').click();
    const [opened] = await waitForRequests(BOOKING);
    assert.equal(opened?.query.source, 'AppPendingLumCalOthers');
  },
  {
    ...nadia('questionsOpen'),
    setUp: () => Promise.all([setLead('questionsOpen'), fail(OWNER, { times: 2 })]),
  },
);

journey(
  'a clinic is chosen, its slots are summed up, and a call is booked from there',
  async (page) => {
    await button(page, 'Book my appointment now').click();
    await closeOutsidePage(page);
    await waitForRequests(LEAD, 2);
    await shows(page, 'AlignerStatusScreen');
    await button(page, 'Book my appointment now').click();
    await outsidePage(page).getByText('Smile Studio Orchard').click();
    await outsidePage(page).getByText('We have your request').waitFor();
    await closeOutsidePage(page);
    await shows(page, 'NewHome');

    await openRouter(page);
    await sees(page, '290 Orchard Road');
    await sees(page, /^\d\d\/\d\d\/\d{4}, 09:00 AM - 11:00 AM$/);
    assert.equal(await button(page, /Confirm|Back Icon/).count(), 0);
    await checkAccessibility(page);
    await page.getByRole('link', { name: 'Contact us' }).click();
    await button(page, 'Open').click();
    await outsidePage(page).getByText('Tomorrow at 10:30').click();
    await outsidePage(page).getByText('Your call is booked').waitFor();
    await closeOutsidePage(page);

    await button(page, 'View my preferred slots').waitFor();
    await goBack(page);
    await shows(page, 'NewHome');
    await openRouter(page);
    await button(page, 'View my preferred slots').click();
    await sees(page, 'Preferred slot 1');
  },
  nadia('choosesClinic'),
);
