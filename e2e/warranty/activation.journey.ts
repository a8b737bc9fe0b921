import assert from 'node:assert/strict';

import { journey } from '../app';
import {
  answerLoosely,
  fail,
  hang,
  loseReply,
  requestsTo,
  waitForEvents,
  waitForRequests,
} from '../requests';
import { arrivesAt, browserBack, button, press, seesExactly, seesNo } from '../steps';
import {
  ACTIVATE,
  activate,
  seesScreen,
  byLink,
  dismissPopUp,
  DEVICES,
  serialField,
} from './steps';

const TOAST = 'Warranty activated! Check your inbox for an email confirmation.';

journey(
  'a customer activates, watches the pop-up, follows its offer and comes back to the device',
  async (page) => {
    await activate(page, 'DW123457');
    await button(page, 'Learn more').waitFor();
    await page.clock.runFor(1000);
    await seesScreen(page, 'DeviceDetails', /Device warranty will expire on \d\d\/\d\d\/\d{4}/);
    await press(page, 'Learn more');
    await arrivesAt(page, 'InvisibleBraces');
    await browserBack(page);
    await seesScreen(page, 'DeviceDetails', 'Serial number: DW123457');
    await button(page, 'Back Icon').waitFor();
    await seesNo(button(page, 'Shop similar products'));
    await press(page, /^Aligner Story Banner/);
    await arrivesAt(page, 'InvisibleBraces');

    await waitForEvents('Cross Sell Pop Up Clicked');
    const [viewed] = await waitForEvents('Warranty Activated Success Viewed');
    assert.deepEqual(
      [viewed?.product_type, viewed?.channel, viewed?.serial_number],
      ['Dorvik Waterflosser Pro', 'Shopee', 'DW123457'],
    );
  },
  { ...byLink('aisyah'), device: { reducedMotion: 'no-preference' }, setUp: answerLoosely },
);

journey(
  'a lost reply is no failure; with less motion the pop-up is complete, and closes onto the device',
  async (page) => {
    await loseReply(ACTIVATE);
    await activate(page, 'DS123456');
    await button(page, 'Learn more').waitFor();
    const opacities = await page
      .getByRole('dialog')
      .locator('[style*="opacity"]')
      .evaluateAll((parts) =>
        parts.map((part) => part.getAttribute('style')?.match(/opacity: ([\d.]+)/)?.[1]),
      );
    assert.deepEqual([...new Set(opacities)], ['1']);
    await press(page, 'Close');
    await press(page, 'Shop similar products');
    await seesScreen(page, 'DeviceDetails', 'Back to My Warranty');
    await press(page, 'Back to My Warranty');
    await seesScreen(page, 'MyWarranty', 'DS123456');
    await waitForEvents('Cross Sell Pop Up Closed');
    await waitForEvents('Warranty Activation View Similar Products Clicked');
  },
  byLink('aisyah'),
);

journey(
  'a patient meets a used serial number and failing requests, and gets the toast',
  async (page) => {
    await activate(page, 'DS900000');
    await seesExactly(page, 'Invalid serial number. Try again');
    await serialField(page).fill('DS123456');
    await fail(ACTIVATE, { times: 1 });
    await press(page, 'Activate');
    await dismissPopUp(page, 'Something went wrong');

    // Ids may be numbers.
    await fail(ACTIVATE, { times: 1, afterWork: true, status: 201, body: { id: 7 } });
    await fail(DEVICES, { times: 2 });
    await press(page, 'Activate');
    await seesExactly(page, /Your warranty is active/);
    const sent = (await requestsTo(ACTIVATE)).length;
    await press(page, 'Try again');
    await dismissPopUp(page, 'Something went wrong');
    await fail(DEVICES, { status: 200, body: { data: [{ id: 7, serialNumber: 'DS123456' }] } });
    await press(page, 'Try again');
    await seesExactly(page, TOAST);
    await seesScreen(page, 'DeviceDetails', 'Serial number: DS123456');
    assert.equal((await requestsTo(ACTIVATE)).length, sent);
    await seesNo(button(page, /^Aligner Story Banner/));
    // This device came without dates.
    await seesNo(page.getByText(/Warranty expired|Date of activation|Eligible coverage/));

    await press(page, 'What can I claim');
    await page.getByText(TOAST).waitFor({ state: 'hidden' });
    await browserBack(page);
    await arrivesAt(page, 'DeviceDetails');
    await button(page, 'Back Icon').waitFor();
  },
  byLink('wira'),
);

journey(
  'whoever steps back meanwhile stays there, and hears that the warranty is active',
  async (page) => {
    const answer = await hang(ACTIVATE);
    await activate(page, 'DS123456');
    await waitForRequests(ACTIVATE);
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
    await answer();
    await dismissPopUp(page, 'Warranty activated');
    await arrivesAt(page, 'NewHome');
  },
  byLink('wira'),
);

journey(
  'a device that could not be loaded after its activation is in the list that Back leads to',
  async (page) => {
    await press(page, 'Activate warranty');
    await fail(DEVICES, { times: 1 });
    await activate(page, 'DS123456');
    await seesExactly(page, /Your warranty is active/);
    await browserBack(page);
    await arrivesAt(page, 'MyWarranty');
    await button(page, 'Device detail, DS123456').waitFor();
  },
  byLink('meiling'),
);
