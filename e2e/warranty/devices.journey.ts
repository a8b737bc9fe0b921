import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { journey } from '../app';
import { untilTrue } from '../eventually';
import { fail, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  dismissAlert,
  press,
  seesDisabled,
  seesExactly,
  seesNo,
} from '../steps';
import { ACTIVATE, seesScreen, byLink, DEVICES, serialField } from './steps';

const SOURCE = 'POST /ims/v1/warranty/warranty-DW900001';

const openDevice = (page: Page, serial: string) => press(page, `Device detail, ${serial}`);

journey(
  'an owner looks through the devices, goes back, and finds the menu in the profile tab',
  async (page) => {
    await seesScreen(page, 'MyWarranty', 'DS900000');
    assert.deepEqual((await waitForRequests(DEVICES))[0]?.query, { locale: 'sg-en' });
    await press(page, 'Activate warranty');
    await arrivesAt(page, 'ActivateWarranty');
    await serialField(page).waitFor();
    await browserBack(page);
    await press(page, 'See all');
    await seesScreen(page, 'MyDevices', 'My devices');
    await press(page, /DS900003/);
    await seesScreen(page, 'DeviceDetails', 'Purchased from: Shopee');
    await seesExactly(page, 'Warranty expired');

    await browserBack(page);
    await arrivesAt(page, 'MyWarranty');
    await press(page, 'Back Icon');
    await arrivesAt(page, 'NewHome');
    await press(page, 'Profile');
    await arrivesAt(page, 'MyProfile');
    await press(page, 'Warranty');
    await seesScreen(page, 'MyWarranty', 'DS900000');

    for (const screen of ['My Warranty', 'Warranty Device List'])
      assert.equal((await waitForEvents(screen))[0]?.total_devices, 3, screen);
    assert.equal((await waitForEvents('Warranty Activation'))[0]?.is_first_warranty, false);
  },
  byLink('meiling'),
);

journey(
  'a missing source is set at the second try, and the device stays although its reload fails',
  async (page) => {
    await openDevice(page, 'DW900001');
    await seesScreen(page, 'DeviceDetails', 'Where did you buy it from?');
    await press(page, 'Select');
    await seesDisabled(button(page, 'Confirm'));
    await click(page.getByRole('radio', { name: 'Zalora' }));
    await seesScreen(page, 'DeviceDetails', 'Where did you purchase from?');
    await fail(SOURCE, { times: 1 });
    await press(page, 'Confirm');
    await dismissAlert(page, 'Told to fail');

    await press(page, 'Select');
    await fail(DEVICES);
    await press(page, 'Confirm');
    await seesExactly(page, 'Purchased from: Zalora');
    await seesExactly(page, 'Warranty activated');
    assert.deepEqual((await waitForRequests(SOURCE, 2))[1]?.body, { source: 'Zalora' });
    assert.equal(
      (await waitForEvents('Warranty Activation Purchased Platform Selected')).length,
      1,
    );
    await press(page, 'Back Icon');
    await seesExactly(page, 'DS900000');
  },
  byLink('meiling'),
);

journey(
  'from a device through the policy and the video to the mail, and back page by page',
  async (page) => {
    await openDevice(page, 'DS900000');
    await press(page, 'What can I claim');
    await seesScreen(page, 'WarrantyPolicy', 'Warranty policy');
    await press(page, 'How to claim your warranty');
    await seesScreen(page, 'Troubleshooting', 'Still having trouble?');
    assert.ok(await page.evaluate(`document.querySelector('video').paused`));
    await press(page, /^Play/);
    await untilTrue(page, `document.querySelector('video').currentTime > 0.2`);
    await press(page, 'Get Help');
    await seesScreen(page, 'GetHelp', '1. Email us');
    await untilTrue(page, `document.querySelector('video').paused`);

    const browser = await page.context().newCDPSession(page);
    await browser.send('Page.enable');
    const link = new Promise((resolve) =>
      browser.once('Page.frameRequestedNavigation', ({ url }) => resolve(url)),
    );
    await press(page, 'Email us your warranty claim');
    assert.equal(await link, 'mailto:care@dorvik.example');

    for (const screen of ['Troubleshooting', 'WarrantyPolicy', 'DeviceDetails', 'MyWarranty']) {
      await browserBack(page);
      await arrivesAt(page, screen);
    }
    await waitForEvents('Warranty Coverage Policy', 2);
    await waitForEvents('Warranty Activated Troubleshoot Played');
    await waitForEvents('Warranty Activation Email Claim Clicked');
    assert.equal((await waitForEvents('Warranty Activation Claim Help Clicked')).length, 1);
  },
  byLink('meiling'),
);

journey(
  'where the devices cannot be loaded, the activation opens',
  (page) => seesScreen(page, 'ActivateWarranty', 'Activate warranty'),
  { ...byLink('meiling'), setUp: () => fail(DEVICES) },
);

journey(
  'a sign-in that has no serial number waiting leads to the devices, and activates nothing',
  async (page) => {
    await seesScreen(page, 'MyWarranty', 'DS900000');
    assert.deepEqual(await requestsTo(ACTIVATE), []);
  },
  {
    signedInAs: 'meiling',
    path: `/development/routes/WarrantyRedirection?params=${JSON.stringify({ fromSignInScreen: true })}`,
  },
);

journey(
  'a device that is not known has no status and no question',
  async (page) => {
    await seesScreen(page, 'DeviceDetails', 'What can I claim');
    await seesNo(page.getByText(/Warranty expired|Where did you buy/));
  },
  { signedInAs: 'meiling', route: { name: 'DeviceDetails', params: { deviceId: 'gone' } } },
);
