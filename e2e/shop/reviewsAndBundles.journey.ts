import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { journey } from '../app';
import { fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  addPieces,
  atToothbrush,
  brush,
  button,
  colour,
  hasQuantity,
  holdPopups,
  isChosen,
  popup,
  shows,
} from './productPage';

const reviewPages = 'GET /ims/v1/reviews';
const reviews = (page: Page) => page.getByTestId('review');
const toggle = (page: Page) => page.getByRole('button', { name: /^Reviews \(/ });
const showsReview = (page: Page, age: string) =>
  reviews(page).getByText(age, { exact: true }).waitFor();
const ratingsShown = async (page: Page) => {
  await reviews(page).first().waitFor();
  const stars = await reviews(page).getByRole('img', { name: 'out of 5' }).all();
  return Promise.all(stars.map(async (each) => (await each.getAttribute('aria-label'))?.[0]));
};
const openFilter = (page: Page) => page.getByRole('button', { name: /Filter$/ }).click();
const filterBy = async (page: Page, stars: number) => {
  await openFilter(page);
  await page.getByRole('radio', { name: `${stars} out of 5` }).click();
  await button(page, 'Confirm').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
};

journey(
  'reviews are opened, paged, filtered and reset, and are still there after a photo',
  async (page) => {
    await page.getByRole('button', { name: '27 reviews' }).click();
    await toggle(page).click();
    await showsReview(page, 'yesterday');
    assert.equal(await reviews(page).count(), 3);
    await button(page, 'See more').click();
    await button(page, 'See less').waitFor();
    assert.equal(await button(page, 'See more').count(), 0);

    await button(page, 'Show more').click();
    await showsReview(page, '6 weeks ago');
    await button(page, 'Next page').click();
    await showsReview(page, '7 weeks ago');
    await button(page, 'Last page').click();
    await showsReview(page, '27 weeks ago');
    await checkAccessibility(page);
    await button(page, 'First page').click();
    await showsReview(page, 'yesterday');
    assert.equal((await requestsTo(reviewPages)).length, 3);

    await filterBy(page, 5);
    assert.deepEqual(await ratingsShown(page), Array(6).fill('5'));
    await button(page, '2').click();
    await showsReview(page, '27 weeks ago');
    assert.deepEqual(await ratingsShown(page), Array(6).fill('5'));
    await openFilter(page);
    assert.ok(await page.getByRole('radio', { name: '5 out of 5 stars (12)' }).isChecked());
    await checkAccessibility(page);
    await button(page, 'Reset').click();
    await button(page, 'Next page').click();
    await showsReview(page, '7 weeks ago');

    await button(page, 'Review photo').click();
    await shows(page, 'ImagePreview');
    await page.getByRole('img', { name: 'Review photo' }).waitFor();
    await page.getByRole('progressbar').waitFor({ state: 'hidden' });
    await checkAccessibility(page);
    await button(page, 'Back Icon').click();
    await showsReview(page, '7 weeks ago');
    await page.getByRole('button', { name: '27 reviews' }).waitFor();
  },
  atToothbrush,
);

journey(
  'reviews that fail can be asked for again, and a late reply does not spoil a filter',
  async (page) => {
    await page.getByRole('button', { name: '0 review' }).waitFor();
    assert.ok(await toggle(page).isDisabled());
    await button(page, 'Try again').click();
    await toggle(page).click();
    await button(page, 'Show more').click();

    await fail(reviewPages, { times: 1 });
    await button(page, '2').click();
    await button(page, 'Try again').click();
    await showsReview(page, '7 weeks ago');

    const answer = await hang(reviewPages, { times: 1, afterWork: true });
    await filterBy(page, 1);
    await waitForRequests(reviewPages, 5);
    await filterBy(page, 4);
    await reviews(page).first().waitFor();
    const late = page.waitForResponse(/minRating=1/);
    await answer();
    await (await late).finished();
    await toggle(page).click();
    await toggle(page).click();
    assert.deepEqual(await ratingsShown(page), Array(6).fill('4'));
  },
  {
    ...atToothbrush,
    setUp: () =>
      Promise.all([fail(reviewPages, { times: 1 }), fail('/ims/v1/reviews/filters', { times: 1 })]),
  },
);

const sheet = (page: Page) => page.getByRole('dialog').filter({ hasText: 'More smiles' });
const openBundle = async (page: Page) => {
  await sheet(page).waitFor({ state: 'detached' });
  await page.getByTestId('Shop Product Image grin-routine').filter({ visible: true }).click();
};

journey(
  'a bundle is opened, given another colour, added and followed to the cart',
  async (page) => {
    await openBundle(page);
    await addPieces(sheet(page), 1);
    await fail('POST /ims/v1/carts', { times: 1 });
    await button(sheet(page), 'Buy now').click();
    await button(page, 'OK').click();

    await openBundle(page);
    await addPieces(sheet(page), 2);
    await colour(brush(sheet(page)), 'WHITE').click();
    assert.equal(
      await sheet(page).getByTestId('totals').textContent(),
      'Total: S$458.00-11% S$515.60',
    );
    await checkAccessibility(page);
    const { timeUp } = await holdPopups(page);
    await button(sheet(page), 'Add to cart').click();
    await popup(page).getByText('White').waitFor();
    await timeUp();
    await hasQuantity(sheet(page), 0);
    await isChosen(colour(brush(sheet(page)), 'BLACK'));

    // The timer of a pop-up that was left by Back must not wipe the next choice.
    await addPieces(sheet(page), 1);
    await button(sheet(page), 'Add to cart').click();
    await popup(page).waitFor();
    await page.goBack();
    await popup(page).waitFor({ state: 'detached' });
    await button(sheet(page), 'Close').hover();
    await page.mouse.down();
    await page.mouse.move(195, 500, { steps: 8 });
    await page.mouse.up();
    await openBundle(page);
    await addPieces(sheet(page), 1);
    await timeUp();
    await button(sheet(page), 'Add to cart').click();

    await button(popup(page), 'View cart (4)').click();
    await shows(page, 'Cart');
    assert.equal((await waitForEvents('Bundle Clicked'))[0]?.bundle_type, 'The Grin Routine');
    await page.goBack();
    await shows(page, 'ProductListing');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  },
  { ...atToothbrush, signedInAs: 'wira' },
);

journey(
  "a guest is asked to sign in once the bundle's sheet has gone",
  async (page) => {
    await openBundle(page);
    await addPieces(sheet(page), 1);
    await button(sheet(page), 'Add to cart').click();
    await button(page, 'Cancel').waitFor();
    assert.equal(await page.getByText('More smiles').count(), 0);
  },
  { ...atToothbrush, device: { reducedMotion: 'no-preference' } },
);
