import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey, passTime } from '../app';
import { fail, hang, requestsTo, waitForRequests } from '../requests';
import { arrivesAt, browserBack, dismissAlert, press, reload, seesNo, seesValue } from '../steps';
import { ACTIVATE, activate, byLink, loseActivation, seesScreen, serialField } from './steps';

const anyAlert = (page: Page) => page.getByRole('alertdialog');

journey(
  'an activation whose answer was lost is told once, after the first message, and leaves no number behind',
  async (page) => {
    await loseActivation();
    await activate(page, 'DS123456');
    await anyAlert(page).filter({ hasText: 'Not confirmed yet' }).waitFor();
    await askBackend('DELETE', '/dev/fail');
    await passTime(page, { seconds: 15 });
    await dismissAlert(page, 'Not confirmed yet');
    await dismissAlert(page, 'Warranty activatedSerial number: DS123456');
    await seesNo(anyAlert(page));
    await seesValue(serialField(page), '');
    assert.equal((await requestsTo(ACTIVATE)).length, 1);
  },
  byLink('wira'),
);

journey(
  'whoever tries again, also after a restart, lands on the device',
  async (page) => {
    await loseActivation();
    await activate(page, 'DS123456');
    await dismissAlert(page, 'Not confirmed yet');
    await press(page, 'Activate');
    await dismissAlert(page, 'Not confirmed yet');
    await reload(page);
    await arrivesAt(page, 'NewHome');
    await press(page, 'My warranty');
    await arrivesAt(page, 'ActivateWarranty');
    await askBackend('DELETE', '/dev/fail');
    await activate(page, 'ds123456');
    await seesScreen(page, 'DeviceDetails', 'Serial number: DS123456');
  },
  byLink('wira'),
);

journey(
  'after reading the help meanwhile, the form is empty; a profile that fails to load is no failure',
  async (page) => {
    // The start asks for the profile, too, and tells of a failure.
    await arrivesAt(page, 'ActivateWarranty');
    const answer = await hang(ACTIVATE);
    await fail('GET /ums/v1/users/profile');
    await activate(page, 'DS123456');
    await waitForRequests(ACTIVATE);
    await press(page, 'How to find a serial number');
    await arrivesAt(page, 'FindSerialNo');
    await answer();
    await dismissAlert(page, 'Warranty activated');
    await seesNo(anyAlert(page));
    await browserBack(page);
    await seesValue(serialField(page), '');
    await activate(page, 'DS123457');
    await seesScreen(page, 'DeviceDetails', 'Serial number: DS123457');
    await seesNo(anyAlert(page));
  },
  byLink('wira'),
);
