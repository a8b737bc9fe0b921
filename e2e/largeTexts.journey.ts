import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { askBackend, journey, openRoute } from './app';
import { checkLayout } from './layout/layoutFaults';
import { fail } from './requests';
import { saveAddress, shopper } from './shop/buying';
import { arrivesAt, atRest, boxOf, button, eventually, press, sees, text } from './steps';

/** The words that go on in the next line for want of room. */
const brokenWords = (page: Page): Promise<string[]> =>
  page.evaluate(`(() => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const range = document.createRange();
    const broken = [];
    while (texts.nextNode()) {
      const text = texts.currentNode;
      if (!text.parentElement.checkVisibility()) continue;
      for (const { 0: word, index } of text.data.matchAll(/\\p{L}+/gu)) {
        range.setStart(text, index);
        range.setEnd(text, index + word.length);
        if (new Set([...range.getClientRects()].map(({ top }) => top)).size > 1) broken.push(word);
      }
    }
    return broken;
  })()`);

const seesWholeWords = async (page: Page) => {
  await atRest();
  assert.deepEqual(await brokenWords(page), []);
};

const width = 360;

journey(
  'in Indonesian, with the largest texts of Android, words stay whole and buttons on the screen',
  async (page) => {
    const guide = page.getByRole('dialog');
    const heading = await boxOf(guide.getByRole('heading').first());
    const dots = await boxOf(guide.getByTestId('dots'));
    assert.ok(dots.x > heading.x - 10, 'the dots lie beside their bubble');
    await press(page, 'Lewati');

    await press(page, 'Wear Time Plus Button');
    const save = await boxOf(button(page, 'Simpan'));
    assert.ok(save.x + save.width <= width, 'it lies beside the screen');
    await seesWholeWords(page);
    await page.keyboard.press('Escape');

    await press(page, 'View Past Wear Time Icon');
    await arrivesAt(page, 'WearLogSummary');
    await press(page, 'Edit Past Wear Time Icon');
    await button(page, 'Simpan perubahan').waitFor();
    await seesWholeWords(page);

    await openRoute(page, { name: 'TMAppointments' });
    await page.getByRole('tab', { name: 'Mendatang' }).waitFor();
    await seesWholeWords(page);

    await openRoute(page, { name: 'Notifications' });
    await sees(page, '10 jam yang lalu');
    await checkLayout(page);

    await openRoute(page, { name: 'NewHome' });
    const timer = page.getByRole('timer');
    await timer.waitFor();
    await checkLayout(page);
    const isCut = await timer.evaluate((count) => count.scrollWidth > count.clientWidth);
    assert.ok(!isCut, 'the end of the time is cut off');
  },
  {
    signedInAs: 'wira',
    stored: {
      '@language': 'id',
      isOnboardingDisplayed: 'true',
      privacy_policy_accepted: 'true',
      referral_campaign_guide_shown: 'true',
      wear_log_guided: 'true',
      tm_appointment_guided: 'true',
    },
    route: { name: 'TMHome' },
    textSize: 2,
    device: { viewport: { width, height: 800 } },
  },
);

/** By scrolling what lies in the middle of the screen. */
const reaches = async (page: Page, place: Locator) => {
  const screen = page.viewportSize() ?? { width: 0, height: 0 };
  await place.waitFor();
  await page.mouse.move(screen.width / 2, screen.height / 2);
  await eventually(async () => {
    await page.mouse.wheel(0, 5000);
    const { y, height } = await boxOf(place);
    assert.ok(y + height <= screen.height, `${place} lies below the screen`);
  });
};

journey(
  'with the largest texts of Android, the tips for photos are read to their end',
  async (page) => {
    await press(page, 'Butuh bantuan?');
    await reaches(page, page.getByText('Kami siap membantu. Hubungi kami kapan saja.'));
  },
  {
    signedInAs: 'hana',
    stored: { '@language': 'id' },
    route: { name: 'TMCamera', params: { aligner: 'currentAligner' } },
    textSize: 2,
    device: { viewport: { width, height: 800 } },
  },
);

/** Of two limits that exclude each other a phone keeps the largest width, and a browser the smallest. */
const limitWidthsAsPhones = (page: Page) =>
  page.evaluate(`for (const each of document.querySelectorAll('*')) {
    const { minWidth, maxWidth } = getComputedStyle(each);
    const areShares = minWidth.endsWith('%') && maxWidth.endsWith('%');
    if (areShares && parseFloat(minWidth) > parseFloat(maxWidth)) each.style.minWidth = maxWidth;
  }`);

journey(
  'with large texts, the way on stands below the total of the shop, over the whole width',
  async (page) => {
    const total = text(page, 'Total: S$1,039.00');
    await total.waitFor();
    await checkLayout(page);
    await limitWidthsAsPhones(page);
    const { y, height } = await boxOf(total);
    const next = await boxOf(button(page, 'Proceed to payment'));
    assert.ok(next.y >= y + height, 'the button lies beside the total');
    assert.ok(next.width > width * 0.8, 'the button is narrow');
  },
  {
    ...shopper('wira', 'SG', 'Checkout', { sonic: 10, pen: 1 }, saveAddress('wira', 'SG')),
    textSize: 2,
    device: { viewport: { width, height: 800 } },
  },
);

journey(
  'with large texts, a button that stands by itself is as high as its words',
  async (page) => {
    await button(page, 'Try again').waitFor();
    await checkLayout(page);
    await askBackend('DELETE', '/dev/fail');
    await press(page, 'Try again');
    await press(page, /#100393/);
    await button(page, 'Buy again').first().waitFor();
    await checkLayout(page);
  },
  {
    ...shopper('wira', 'SG', 'MyOrders', {}, () => fail('GET /ims/v1/orders')),
    textSize: 1.5,
    device: { viewport: { width, height: 800 } },
  },
);

/** A small iPhone with the largest texts that it has. */
const largest = { textSize: 3.1, device: { viewport: { width: 375, height: 667 } } };

journey(
  'with the largest texts of iPhones, what comes by itself can be closed, and "Try again" is in reach',
  async (page) => {
    await sees(page, 'Your photos live here now!');
    await reaches(page, button(page, 'Go now'));
    await press(page, 'Close');

    await openRoute(page, { name: 'WearLogSummary', params: { treatmentStartDate: '2026-01-01' } });
    for (const heading of ['Weekly view', 'View your wear-time history', 'Calendar']) {
      await sees(page, heading);
      await reaches(page, button(page, 'Skip'));
      await press(page, 'Next');
    }

    await page.context().setOffline(true);
    await sees(page, /^Could not connect/);
    await reaches(page, button(page, 'Try again'));
  },
  {
    signedInAs: 'wira',
    stored: { camera_feature_popup_shown: 'false', referral_campaign_guide_shown: 'true' },
    route: { name: 'NewHome' },
    setUp: () => askBackend('POST', '/dev/web-application', { enabled: true }),
    ...largest,
  },
);

journey(
  'with the largest texts of iPhones, a guided camera shows its picture and its shutter',
  async (page) => {
    const { height } = await boxOf(page.locator('video'));
    assert.ok(height > 150, 'the picture is low');
    await reaches(page, button(page, 'Take photo'));
  },
  {
    signedInAs: 'hana',
    route: { name: 'TMCamera', params: { aligner: 'currentAligner' } },
    ...largest,
  },
);
