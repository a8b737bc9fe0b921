import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute } from '../app';
import { fail, hang, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  boxOf,
  browserBack,
  button,
  click,
  dismissAlert,
  eventually,
  goBack,
  press,
  sees,
  seesNo,
  tapTwice,
} from '../steps';
import { guided, loaded } from './steps';

const PHOTOS = 'GET */treatment/v2/images';
const AVERAGE = 'GET */avg-time';
const route = { name: 'TMMyProgress' } as const;

const photoOf = (page: Page, aligner: number) => button(page, new RegExp(`^Aligner #${aligner} `));
const tabBar = (page: Page) => page.getByText('Profile', { exact: true }).filter({ visible: true });
const chooseRefinement = async (page: Page, number: number) => {
  await press(page, 'Refinement');
  await press(page, `Refinement ${number}`);
};

journey(
  'wira is shown around once, and goes through his photos, figures and simulation',
  async (page) => {
    await sees(page, 'Slide to browse the tabs');
    await seesNo(tabBar(page));
    await seesNo(button(page, 'Summary'));
    await page.keyboard.press('Tab');
    await button(page, 'OK, I got it!').and(page.locator(':focus')).waitFor();
    await checkAccessibility(page);
    await browserBack(page);
    await tabBar(page).first().waitFor();

    await openRoute(page, route);
    await press(page, 'Skip');
    await tabBar(page).waitFor();
    await sees(page, /^\d\d \w+ \d{4} - \d\d \w+ \d{4}$/);
    await seesNo(button(page, 'Before & after'));

    await press(page, 'Next photo');
    await click(photoOf(page, 2));
    await arrivesAt(page, 'ImageZoomViewer');
    await press(page, 'Next photo');
    await sees(page, /^3 ?\/ ?7$/);
    await goBack(page);
    await photoOf(page, 3).waitFor();
    await loaded(page);
    await checkAccessibility(page);

    await press(page, 'Summary');
    await sees(page, /^2\d(\.\d)?\shours$/);
    await sees(page, '81 / 201 days');
    await checkAccessibility(page);

    await press(page, 'Teeth simulation');
    await press(page, 'Play');
    await checkAccessibility(page);
    await press(page, 'Show 3D Viewer');
    await page.frameLocator('iframe').getByText('Aligner 1 of 20').waitFor();

    await waitForEvents('3D Viewer Opened');
    for (const [name, count] of [
      ['Photo Journal Swiped', 2],
      ['Summary Viewed', 1],
      ['Teeth Simulation Played', 1],
    ] as const) {
      const sent = await waitForEvents(name, count);
      assert.deepEqual(
        sent.map((event) => event.treatment_selected),
        Array(count).fill('Aligner Treatment'),
      );
    }

    await openRoute(page, { ...route, params: { alignerNumber: 5 } });
    await photoOf(page, 5).waitFor();
    await press(page, 'Add image');
    await arrivesAt(page, 'TMAddImage');
  },
  { signedInAs: 'wira', route },
);

journey(
  'with the largest texts of Android on a small phone, the guide can still be put away',
  async (page) => {
    const { y, height } = await boxOf(button(page, 'Skip'));
    assert.ok(y + height < 667, 'it lies below the screen');
    await press(page, 'OK, I got it!');
    await button(page, 'My photo journal').waitFor();
  },
  { signedInAs: 'meiling', route, textSize: 2, device: { viewport: { width: 375, height: 667 } } },
);

journey(
  'each refinement shows its own photos and figures, and never those of another',
  async (page) => {
    await button(page, 'Retake').waitFor();
    await button(page, 'Add image').waitFor();
    await loaded(page);

    const mend = await fail(PHOTOS);
    await chooseRefinement(page, 1);
    await dismissAlert(page);
    await seesNo(button(page, /^Aligner #|Retake|Add image/));
    await mend();
    await press(page, 'Try again');
    await photoOf(page, 3).waitFor();
    await seesNo(button(page, /Retake|Add image/));

    await press(page, 'Summary');
    await sees(page, '51 / 51 days');
    await sees(page, /hours$/);
    const release = await hang(AVERAGE);
    await chooseRefinement(page, 2);
    await waitForRequests(AVERAGE, 2);
    await sees(page, '34 / 61 days');
    await seesNo(page.getByText(/hours$/));
    await page.getByRole('button', { name: 'Back' }).click({ trial: true });
    await release();
    await sees(page, /hours$/);

    await press(page, 'Refinement');
    await checkAccessibility(page);
    await page.mouse.click(300, 650);
    await press(page, 'Aligner treatment');
    await page.getByRole('slider').waitFor();
    await seesNo(button(page, 'Share your picture'));

    await press(page, 'Refinement progress');
    await press(page, 'Retake');
    await arrivesAt(page, 'TMAddImage');
  },
  {
    signedInAs: 'meiling',
    route: { ...route, params: { alignerNumber: 3 } },
    stored: guided,
    setUp: () =>
      askBackend('POST', '/dev/treatment', {
        person: 'meiling',
        treatment: { aligner_in_effect: 3 },
      }),
  },
);

journey(
  'without the treatments there is a way back and another try',
  async (page) => {
    // The start has asked for them too. A double tap leaves its alert to be read.
    await tapTwice(page, button(page, 'OK'));
    await dismissAlert(page);
    await page.getByRole('button', { name: 'Back' }).waitFor();
    await checkAccessibility(page);
    await askBackend('DELETE', '/dev/fail');
    await press(page, 'Try again');
    await photoOf(page, 1).waitFor();

    await fail(AVERAGE, { times: 1 });
    await press(page, 'Summary');
    await dismissAlert(page);
    await sees(page, '--');
    await press(page, 'Try again');
    await sees(page, /hours$/);
  },
  { signedInAs: 'wira', route, stored: guided, setUp: () => fail('GET */treatment/v2/my/all') },
);

journey(
  'days are counted by the calendar across a change of the clocks',
  async (page) => {
    await press(page, 'Summary');
    await sees(page, '32 / 32 days');
  },
  {
    signedInAs: 'wira',
    route,
    stored: guided,
    device: { timezoneId: 'Europe/Berlin' },
    setUp: () =>
      askBackend('POST', '/dev/treatment', {
        person: 'wira',
        treatment: {
          treatment_status: 'COMPLETED',
          onboarding_date: '2024-03-01T23:30:00+01:00',
          offboarding_date: '2024-04-01T00:10:00+02:00',
        },
      }),
  },
);

journey(
  'with a mouse, large chips that lie out of sight can be reached',
  async (page) => {
    const { y, height } = await boxOf(button(page, 'My photo journal'));
    await page.mouse.click(300, y + height + 24);
    await eventually(async () => assert.ok((await boxOf(button(page, 'Summary'))).x < 300));
  },
  {
    signedInAs: 'wira',
    route,
    stored: guided,
    textSize: 2,
    device: { hasTouch: false, isMobile: false },
  },
);
