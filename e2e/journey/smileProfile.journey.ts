import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import sharp from 'sharp';

import { checkAccessibility } from '../accessibility';
import { journey } from '../app';
import { untilTrue } from '../eventually';
import { fail } from '../requests';
import { arrivesAt, boxOf, button, press, pressEnter, seesNo } from '../steps';
import { LEAD } from './prospect';

const RESUBMISSION = 'PUT */salesforce/userdetails';

const takePhoto = async (page: Page) => {
  await untilTrue(page, 'document.querySelector("video")?.readyState >= 2');
  await press(page, 'Take photo');
};

/** Whether the large photo has any colour, away from its badge and its button, once it is there. */
const hasColour = async (page: Page, name: string): Promise<boolean> => {
  const shot = await page.getByRole('img', { name }).screenshot({ scale: 'css' });
  const part = sharp(shot).extract({ left: 20, top: 60, width: 250, height: 100 }).removeAlpha();
  const pixels = await part.raw().toBuffer();
  if (new Set(pixels).size < 10) return hasColour(page, name);
  return pixels.some(
    (red, index) => index % 3 === 0 && Math.abs(red - (pixels[index + 1] ?? 0)) > 20,
  );
};

journey(
  'of two rejected photos one is retaken and resubmitted, then the other, also after a failure',
  async (page) => {
    await press(page, 'Edit submission');
    await page.getByText('What went wrong?').waitFor();
    assert.equal(await hasColour(page, 'Front View, Needs a retake'), false);
    await seesNo(button(page, 'Resubmit'));
    await checkAccessibility(page);
    await press(page, 'Side View, Accepted');
    await button(page, 'Retake').waitFor({ state: 'detached' });
    assert.equal(await hasColour(page, 'Side View, Accepted'), true);

    // Whichever is chosen, the camera begins with the first that was rejected.
    await press(page, 'Top View, Needs a retake');
    await press(page, 'Retake');
    await takePhoto(page);
    await page.getByText('Photo 3 of 4').waitFor();
    await press(page, 'Back Icon');
    await page.getByRole('img', { name: 'Front View, Under review' }).waitFor();
    await press(page, 'Resubmit');
    await arrivesAt(page, 'AlignerStatusScreen');

    await press(page, 'Edit submission');
    await button(page, 'Front View, Accepted').waitFor();
    await press(page, 'Top View, Needs a retake');
    await press(page, 'Retake');
    await takePhoto(page);
    await button(page, 'Top View, Under review').waitFor();

    // Without a connection the lead is gone too, and the retake has to outlast both failures.
    await fail(RESUBMISSION, { times: 1 });
    await fail(LEAD, { times: 1 });
    await press(page, 'Resubmit');
    await press(page, 'OK');
    await arrivesAt(page, 'OBTAssessmentComplete');
    await press(page, 'Close');
    await press(page, 'Try again');
    await press(page, 'Resubmit');
    await press(page, 'View submitted photos');
    await button(page, 'Top View, Accepted').waitFor();
    await seesNo(page.getByText('What went wrong?'));

    await press(page, 'Back Icon');
    await button(page, 'View submitted photos').waitFor();
  },
  {
    signedInAs: 'ethan',
    route: { name: 'AlignerStatusScreen', params: { type: 'resubmission_required' } },
  },
);

journey(
  'a lead that cannot be loaded shows no photos as accepted; the summary follows a swipe',
  async (page) => {
    const mend = await fail(LEAD);
    await press(page, 'View submitted photos');
    await button(page, 'Try again').waitFor();
    await seesNo(page.getByRole('button', { name: 'Accepted' }));
    await mend();
    await press(page, 'Try again');
    await page.getByText('Hi Jia-Hao!').waitFor();
    await press(page, 'Back Icon');
    await press(page, 'View submitted photos');

    const header = page.getByRole('button', { name: 'Your submission summary' });
    const swipe = async (distance: number) => {
      await header.hover();
      const box = await boxOf(header);
      await page.mouse.down();
      await page.mouse.move(box.x + box.width / 2, box.y + box.height / 2 + distance);
      await page.mouse.up();
    };
    const details = page.getByText('Crowding teeth, Crooked teeth');
    await page.getByText(/^\w{3}, \d\d \w{3}$/).waitFor();
    await swipe(-80);
    await details.waitFor();
    await page.getByText(/^\w+day, \d\d \w{3}$/).waitFor();
    await checkAccessibility(page);
    await swipe(80);
    await details.waitFor({ state: 'detached' });
    await pressEnter(header);
    await details.waitFor();
  },
  {
    signedInAs: 'jiahao',
    route: { name: 'AlignerStatusScreen', params: { type: 'onboarding_review_progress' } },
  },
);
