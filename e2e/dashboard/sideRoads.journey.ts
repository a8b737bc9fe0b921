import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import sharp from 'sharp';

import { askBackend, journey, notStarted, openRoute } from '../app';
import { hoursFromNow } from '../appointments/steps';
import { fail, requestsTo } from '../requests';
import { arrivesAt, boxOf, button, press, sees, seesNo } from '../steps';
import { goToScene, inScene, onDashboard, sendPhoto, swipe } from './dashboardSteps';
import { changeTreatment } from './startSteps';

const bookInApp = (enabled: boolean) => askBackend('POST', '/dev/appointment-revamp', { enabled });

const topOf = async (page: Page, name: string | RegExp) => (await boxOf(button(page, name))).y;

journey(
  'the referral card stands where the server puts it',
  async (page) => {
    for (const [position, order] of [
      ['TOP', [/^Give /, 'Remind me later', 'Progress']],
      ['MIDDLE', ['Remind me later', /^Give /, 'Progress']],
    ] as const) {
      const banner = { title: 'Give S$100', position: { TREATMENT_DASHBOARD: position } };
      const mend = await fail('GET */banners-ads/*', {
        status: 200,
        body: { REFERRAL_BANNER: banner },
      });
      await openRoute(page, { name: 'TMHome' });
      await Promise.all(order.map((name) => button(page, name).waitFor()));
      const [first = NaN, second = NaN, third = NaN] = await Promise.all(
        order.map((name) => topOf(page, name)),
      );
      assert.ok(first < second && second < third, `${position}: ${first}, ${second}, ${third}`);
      await mend();
    }
  },
  { ...onDashboard, ...notStarted },
);

journey(
  'a LumPlus patient has the FAQ in place of appointments that cannot be booked in the app',
  async (page) => {
    await press(page, 'FAQ');
    await arrivesAt(page, 'TMFaq');
    await bookInApp(true);
    await openRoute(page, { name: 'TMHome' });
    await button(page, 'Appointments').waitFor();
    await seesNo(button(page, 'FAQ'));
  },
  {
    ...onDashboard,
    setUp: () => Promise.all([bookInApp(false), changeTreatment('wira', { is_lum_plus: true })]),
  },
);

journey(
  'a refinement waits for its fitting, and once that is over asks how it went',
  async (page) => {
    const swipeWithFittingIn = async (hours: number) => {
      const fitting = {
        appointment_id: 'fitting',
        appointment_type: 'FITTING',
        appointment_status: 'CONFIRMED_BY_CLINIC',
        actual_appointment_date: await hoursFromNow(hours),
      };
      const mend = await fail('GET */treatment/appointments', { status: 200, body: [fitting] });
      await openRoute(page, { name: 'TMHome' });
      await swipe(page, 'Swipe to start refinements');
      await mend();
    };
    await swipeWithFittingIn(2);
    await arrivesAt(page, 'StatusScreen');
    await sees(page, 'We’re on it!');
    await swipeWithFittingIn(-1);
    await arrivesAt(page, 'AppointmentAttendance');
  },
  { ...inScene('refinement arrived'), ...notStarted },
);

const withoutCamera = {
  'without a camera': `
    navigator.permissions.query = async () => ({ state: 'prompt' });
    navigator.mediaDevices.enumerateDevices = async () => [];
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotFoundError'));`,
  'where the browser inside another app refuses the camera,': `
    delete Navigator.prototype.permissions;
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));`,
};

for (const [where, script] of Object.entries(withoutCamera))
  journey(
    `${where} the switch photo is picked from the library, and shows before it is sent`,
    async (page) => {
      await swipe(page, 'Swipe to switch!');
      await page.evaluate(`${script} undefined`);
      await press(page, 'Take photo now');
      const chooser = page.waitForEvent('filechooser');
      await press(page, 'Upload');
      const create = { width: 40, height: 30, channels: 3, background: 'pink' } as const;
      const buffer = await sharp({ create }).jpeg().toBuffer();
      await (await chooser).setFiles({ name: 'smile.jpeg', mimeType: 'image/jpeg', buffer });
      await page.getByRole('img', { name: 'Photos' }).waitFor();
      await press(page, 'Confirm');
      await sees(page, 'Photo upload successful!');
    },
    onDashboard,
  );

journey(
  'a camera that is blocked says how to allow it, and the card can be swiped again',
  async (page) => {
    await page.evaluate(`
      navigator.permissions.query = async () => ({ state: 'denied' });
      navigator.mediaDevices.getUserMedia = () =>
        Promise.reject(new DOMException('Blocked', 'NotAllowedError'));
      undefined`);
    await swipe(page, 'Swipe to take a photo');
    await sees(page, 'Give access to camera');
    await sees(page, 'Swipe to take a photo');
    await seesNo(page.getByText('Face forward'));
  },
  {
    ...onDashboard,
    setUp: async () => {
      await goToScene('four days to the switch');
      await changeTreatment('wira', { switch_photo_upload_skipped: true });
    },
  },
);

journey(
  'a last photo sent after the session has ended completes nothing',
  async (page) => {
    await press(page, 'Wrap up now');
    await press(page, 'Retake');
    await askBackend('POST', '/dev/forget-refresh-tokens');
    await askBackend('POST', '/dev/expire-sessions');
    await sendPhoto(page);
    await page.waitForURL(({ pathname }) => pathname !== '/TMCapturePhoto');
    assert.doesNotMatch(page.url(), /TMMyProgress/);
    assert.deepEqual(await requestsTo('*/v2/complete'), []);
  },
  inScene('ready to wrap up'),
);
