import assert from 'node:assert/strict';

import { askBackend, journey, showToCamera } from '../app';
import { inEnglish } from '../photos/steps';
import { waitForEvents, waitForRequests } from '../requests';
import { arrivesAt, dismissAlert, press, seesNo } from '../steps';
import { filmQrCode, QR_FILM } from './qrFilm';
import { ACTIVATE, seesScreen, byLink, choose, serialField } from './steps';

showToCamera(QR_FILM);

const SCAN = 'scan your Dorvik device QR code';

const inIndonesia = async () => {
  await filmQrCode('DS246810\n');
  await inEnglish('dewi');
  await askBackend('POST', '/dev/country', { countryCode: 'ID' });
};

/** The browsers inside some apps have a reader that knows no kind of code. */
const noCodesKnown = `
  globalThis.BarcodeDetector = class {
    static getSupportedFormats = async () => [];
    detect = () => Promise.reject(new DOMException('', 'NotSupportedError'));
  };
  undefined
`;

journey(
  'somebody in Indonesia scans the code on a device, picks a source and activates',
  async (page) => {
    await press(page, 'Profile');
    await press(page, 'Warranty');
    await choose(page, 'Guardian');
    await page.evaluate(noCodesKnown);
    await page.route('**/zxing_reader*.wasm', (route) => route.abort());
    await press(page, SCAN);
    await seesScreen(page, 'QRCodeScanner', 'Something went wrong');
    await page.unrouteAll();
    await press(page, 'Try again');
    await page.locator('input[value="DS246810"]').waitFor();
    await arrivesAt(page, 'ActivateWarranty');
    await press(page, 'Activate');
    await seesScreen(page, 'DeviceDetails', 'Serial number: DS246810');

    const [activation] = await waitForRequests(ACTIVATE);
    assert.deepEqual(activation?.body, { serialNumber: 'DS246810', source: 'Guardian' });
    assert.equal(activation?.query.countrycode, 'ID');
    const [clicked] = await waitForEvents('Warranty Activation Initiated Clicked');
    assert.equal(clicked?.warranty_entry_point, 'Profile');
  },
  { ...byLink('dewi'), path: '/', setUp: inIndonesia },
);

journey(
  'a blocked camera says once what is needed, and the number can still be typed',
  async (page) => {
    await serialField(page).waitFor();
    await page.evaluate(`
      navigator.permissions.query = async () => ({ state: 'denied' });
      navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
      undefined
    `);
    await press(page, SCAN);
    await seesScreen(page, 'QRCodeScanner', 'We need your permission to use your camera');
    await seesNo(page.getByRole('alertdialog'));
    await press(page, 'Ok');
    await dismissAlert(page, 'Site settings');
    await press(page, 'Cancel');
    await serialField(page).fill('DS123456');
  },
  byLink(),
);
