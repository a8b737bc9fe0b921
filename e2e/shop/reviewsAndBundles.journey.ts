import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { journey } from '../app';
import { fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  eventually,
  press,
  seesChecked,
  seesCount,
  seesDisabled,
  seesNo,
} from '../steps';
import {
  addPieces,
  atToothbrush,
  brush,
  colour,
  hasQuantity,
  holdPopups,
  isChosen,
  popup,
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
const openFilter = (page: Page) => click(page.getByRole('button', { name: /Filter$/ }));
const filterBy = async (page: Page, stars: number) => {
  await openFilter(page);
  await click(page.getByRole('radio', { name: `${stars} out of 5` }));
  await press(page, 'Confirm');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
};

journey(
  'reviews are opened, paged, filtered and reset, and are still there after a photo',
  async (page) => {
    await click(page.getByRole('button', { name: '27 reviews' }));
    await click(toggle(page));
    await showsReview(page, 'yesterday');
    await seesCount(reviews(page), 3);
    await press(page, 'See more');
    await button(page, 'See less').waitFor();
    await seesNo(button(page, 'See more'));

    await press(page, 'Show more');
    await showsReview(page, '6 weeks ago');
    await press(page, 'Next page');
    await showsReview(page, '7 weeks ago');
    await press(page, 'Last page');
    await showsReview(page, '27 weeks ago');
    await checkAccessibility(page);
    await press(page, 'First page');
    await showsReview(page, 'yesterday');
    assert.equal((await requestsTo(reviewPages)).length, 3);

    await filterBy(page, 5);
    await eventually(async () => assert.deepEqual(await ratingsShown(page), Array(6).fill('5')));
    await press(page, '2');
    await showsReview(page, '27 weeks ago');
    await eventually(async () => assert.deepEqual(await ratingsShown(page), Array(6).fill('5')));
    await openFilter(page);
    await seesChecked(page.getByRole('radio', { name: '5 out of 5 stars (12)' }));
    await checkAccessibility(page);
    await press(page, 'Reset');
    await press(page, 'Next page');
    await showsReview(page, '7 weeks ago');

    await press(page, 'Review photo');
    await arrivesAt(page, 'ImagePreview');
    await page.getByRole('img', { name: 'Review photo' }).waitFor();
    await page.getByRole('progressbar').waitFor({ state: 'hidden' });
    await checkAccessibility(page);
    await press(page, 'Back Icon');
    await showsReview(page, '7 weeks ago');
    await page.getByRole('button', { name: '27 reviews' }).waitFor();
  },
  atToothbrush,
);

journey(
  'reviews that fail can be asked for again, and a late reply does not spoil a filter',
  async (page) => {
    await seesDisabled(button(page, 'Reviews').last());
    await seesNo(page.getByRole('img', { name: /^0 out of 5/ }));
    await press(page, 'Try again');
    await click(toggle(page));
    await press(page, 'Show more');

    await fail(reviewPages, { times: 1 });
    await press(page, '2');
    await press(page, 'Try again');
    await showsReview(page, '7 weeks ago');

    const answer = await hang(reviewPages, { times: 1, afterWork: true });
    await filterBy(page, 1);
    await waitForRequests(reviewPages, 5);
    await filterBy(page, 4);
    await reviews(page).first().waitFor();
    const late = page.waitForResponse(/minRating=1/);
    await answer();
    await (await late).finished();
    await click(toggle(page));
    await click(toggle(page));
    await eventually(async () => assert.deepEqual(await ratingsShown(page), Array(6).fill('4')));
  },
  {
    ...atToothbrush,
    setUp: () =>
      Promise.all([fail(reviewPages, { times: 1 }), fail('/ims/v1/reviews/filters', { times: 1 })]),
  },
);

const sheet = (page: Page) => page.getByRole('dialog').filter({ hasText: 'More smiles' });
const openBundle = async (page: Page) => {
  // The link comes by the shop's first page, which shows the bundle too.
  await arrivesAt(page, 'ProductListing');
  await sheet(page).waitFor({ state: 'detached' });
  await click(page.getByTestId('Shop Product Image grin-routine').filter({ visible: true }));
};

journey(
  'a bundle is opened, given another colour, added and followed to the cart',
  async (page) => {
    await openBundle(page);
    await addPieces(sheet(page), 1);
    await fail('POST /ims/v1/carts', { times: 1 });
    await press(sheet(page), 'Buy now');
    await press(page, 'OK');

    await openBundle(page);
    await addPieces(sheet(page), 2);
    await click(colour(brush(sheet(page)), 'WHITE'));
    await eventually(async () =>
      assert.equal(
        await sheet(page).getByTestId('totals').textContent(),
        'Total: S$458.00-11% S$515.60',
      ),
    );
    await checkAccessibility(page);
    const { timeUp } = await holdPopups(page);
    await press(sheet(page), 'Add to cart');
    await popup(page).getByText('White').waitFor();
    await timeUp();
    await hasQuantity(sheet(page), 0);
    await isChosen(colour(brush(sheet(page)), 'BLACK'));

    // The timer of a pop-up that was left by Back must not wipe the next choice.
    await addPieces(sheet(page), 1);
    await press(sheet(page), 'Add to cart');
    await popup(page).waitFor();
    await browserBack(page);
    await popup(page).waitFor({ state: 'detached' });
    await button(sheet(page), 'Close').hover();
    await page.mouse.down();
    await page.mouse.move(195, 500, { steps: 8 });
    await page.mouse.up();
    await openBundle(page);
    await addPieces(sheet(page), 1);
    await timeUp();
    await press(sheet(page), 'Add to cart');

    await press(popup(page), 'View cart (4)');
    await arrivesAt(page, 'Cart');
    assert.equal((await waitForEvents('Bundle Clicked'))[0]?.bundle_type, 'The Grin Routine');
    await browserBack(page);
    await arrivesAt(page, 'ProductListing');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  },
  { ...atToothbrush, signedInAs: 'wira' },
);

journey(
  "a guest is asked to sign in once the bundle's sheet has gone",
  async (page) => {
    await openBundle(page);
    await addPieces(sheet(page), 1);
    await press(sheet(page), 'Add to cart');
    await button(page, 'Cancel').waitFor();
    await seesNo(page.getByText('More smiles'));
  },
  { ...atToothbrush, device: { reducedMotion: 'no-preference' } },
);
