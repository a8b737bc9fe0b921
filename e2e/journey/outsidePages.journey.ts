import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { journey } from '../app';
import { fail, requestsTo, waitForEvents, waitForRequests } from '../requests';
import { arrivesAt, button, click, dismissAlert, goBack, press, sees, seesNo } from '../steps';
import { closeOutsidePage, LEAD, nadia, openRouter, outsidePage, OWNER, setLead } from './prospect';

const BOOKING = 'GET /call-booking/*';

journey(
  'a call is booked: cancelling opens nothing, closing the page leads to the new state',
  async (page) => {
    await press(page, 'Schedule a call');
    await checkAccessibility(page);
    await press(page, 'Cancel');
    await press(page, 'Schedule a call');
    assert.deepEqual(await requestsTo(BOOKING), []);
    await press(page, 'Open');
    await click(outsidePage(page).getByText('Tomorrow at 14:00'));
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
    await press(page, 'OK');
    await arrivesAt(page, 'NewHome');
    await waitForEvents('ZUZ Council Accepted LumCal Clicked', 2);
  },
  nadia('accepted'),
);

journey(
  'without a calendar to book in, that is said, and it can be tried again',
  async (page) => {
    await press(page, 'Schedule a call');
    await press(page, 'Open');
    await sees(page, 'Something went wrong');
    await dismissAlert(page);
    await press(page, 'Schedule a call');
    await press(page, 'Open');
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
    await press(page, 'Book my appointment now');
    await closeOutsidePage(page);
    await waitForRequests(LEAD, 2);
    await arrivesAt(page, 'AlignerStatusScreen');
    await press(page, 'Book my appointment now');
    await click(outsidePage(page).getByText('Smile Studio Orchard'));
    await outsidePage(page).getByText('We have your request').waitFor();
    await closeOutsidePage(page);
    await arrivesAt(page, 'NewHome');

    await openRouter(page);
    await sees(page, '290 Orchard Road');
    await sees(page, /^\d\d\/\d\d\/\d{4}, 09:00 AM - 11:00 AM$/);
    await seesNo(button(page, /Confirm|Back Icon/));
    await checkAccessibility(page);
    await click(page.getByRole('link', { name: 'Contact us' }));
    await press(page, 'Open');
    await click(outsidePage(page).getByText('Tomorrow at 10:30'));
    await outsidePage(page).getByText('Your call is booked').waitFor();
    await closeOutsidePage(page);

    await button(page, 'View my preferred slots').waitFor();
    await goBack(page);
    await arrivesAt(page, 'NewHome');
    await openRouter(page);
    await press(page, 'View my preferred slots');
    await sees(page, 'Preferred slot 1');
  },
  nadia('choosesClinic'),
);
