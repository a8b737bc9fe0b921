/*
 * Walks through the onboarding questions that a refill link opens: as a guest who registers, a
 * guest who stays one, somebody who turns back at the sign-in, and a signed-in customer. The
 * journeys start from the same link, answer screen by screen, and then compare what was kept. For
 * an account that is the profile in the back-end, for a guest it is the browser's storage. A
 * status put into the storage beforehand lets a journey begin further on in the flow.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey } from '../app';
import { untilTrue } from '../eventually';
import { fail, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  press,
  reload,
  sees,
  seesChecked,
  seesDisabled,
  seesNo,
  storedItem,
} from '../steps';
import { linkTo, stored } from './steps';

const path = linkTo('refill-purchase');
/**
 * The method is part of it, so that reading the profile at the same path is neither counted nor
 * made to fail.
 */
const UPDATE = 'PATCH /ums/v1/users/profile';

const followLink = (page: Page) => page.goto(`${process.env.APP_ADDRESS}${path}`);
/**
 * The exact name matters: a part of a longer label would match otherwise.
 */
const option = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const next = (page: Page) => press(page, 'Next');

/**
 * Clicks toggle, so an option that is already ticked must not be named again. The order of the
 * names is the order in which the answers are expected later.
 */
const answer = async (page: Page, ...options: string[]) => {
  for (const name of options) await click(option(page, name));
  await next(page);
};

/**
 * Takes an id or an email address, because an account that was just registered is known by its
 * email alone. It signs in anew for a token of its own, so the result is what the back-end holds
 * and not what the page believes.
 */
const profileOf = async (name: string) => {
  const people: { id: string; email: string }[] = await askBackend('GET', '/dev/people');
  const person = people.find(({ id, email }) => [id, email].includes(name))?.id;
  const { idToken } = await askBackend('POST', '/dev/sign-in', { person });
  return (await askBackend('GET', '/ums/v1/users/profile', undefined, idToken)).data;
};

journey(
  'a guest goes from the film to an account that holds all answers',
  async (page) => {
    // First past four seconds, then below four and still playing: only a film that starts over can
    // meet both in turn.
    await untilTrue(page, 'document.querySelector("video")?.currentTime > 4');
    await checkAccessibility(page);
    // It begins again.
    await untilTrue(
      page,
      '(({ currentTime, paused }) => currentTime < 4 && !paused)(document.querySelector("video"))',
    );
    await press(page, 'Let’s get started!');
    // The second tap answers no question that nobody has seen.
    await button(page, 'Next').dblclick();
    // A double tap must move on by one step. Had the second tap counted as well, the flow would
    // have left step 2 and the Accept button could be there already.
    await page.locator('[aria-valuenow="2"]').waitFor();
    await seesNo(page.getByRole('button', { name: /^Accept/ }));
    await next(page);
    await page.getByRole('button', { name: /^Accept/ }).waitFor();
    await checkAccessibility(page);
    await click(page.getByRole('button', { name: /^Accept/ }));

    // Until something is chosen there is no way on.
    await sees(page, 'What’s your smile goal?');
    await seesDisabled(button(page, 'Next'));
    await click(option(page, 'Others.'));
    // 99 letters are filled in and two more typed key by key. The field takes 100, so the y still
    // fits and the z is dropped, which the free text further down expects.
    await page.getByRole('textbox').fill('x'.repeat(99));
    await page.keyboard.type('yz');
    await checkAccessibility(page);
    // Others. is still ticked from before, so this step sends two goals, in the order in which
    // they were chosen.
    await answer(page, 'I want better oral hygiene.');
    // None of the above excludes the rest: choosing Floss after it has to clear it, and the
    // profile ends up with Floss and Toothbrushes alone.
    await answer(page, 'None of the above', 'Floss', 'Toothbrushes');
    await answer(page, 'Shopee');

    // The slides take no touch in the moment of a double tap.
    await page.getByRole('heading', { name: 'See your smile transform' }).click({ trial: true });
    await checkAccessibility(page);
    // Each drag goes 200 pixels to the left in four moves, by way of 250, 200 and 150, since a
    // single jump would hardly look like a swipe. The caption has to be there before the next drag
    // begins.
    for (const caption of ['Shop oral care products', 'Activate your warranty']) {
      await page.mouse.move(300, 300);
      await page.mouse.down();
      await page.mouse.move(100, 300, { steps: 4 });
      await page.mouse.up();
      await page.getByRole('heading', { name: caption }).waitFor();
    }
    await press(page, 'Get started');
    await sees(page, 'Sign in or create an account');
    await checkAccessibility(page);
    await press(page, 'Register');
    await arrivesAt(page, 'CreateAccount');
    // The film must not play on behind the registration.
    await seesNo(page.locator('video'));

    // The keys are the accessible names of the fields, by which the loop finds them.
    const form = {
      'First name': 'Mei',
      'Last name': 'Lin',
      Email: 'mei.lin@example.com',
      'Phone number': '81230000',
    };
    for (const [name, value] of Object.entries(form))
      await page.getByRole('textbox', { name, exact: true }).fill(value);
    await click(page.getByRole('checkbox'));
    await press(page, 'Verify account via SMS');
    await arrivesAt(page, 'OTPVerification');
    const [{ code }] = await askBackend('GET', '/dev/codes');
    await page.getByRole('textbox', { name: 'Enter your OTP' }).fill(code);
    await press(page, 'Submit');
    await arrivesAt(page, 'NewHome');

    // The home screen can appear before the answers have left the phone, so the profile is read
    // only after the update has reached the back-end.
    await waitForRequests(UPDATE);
    const { smileGoals, pastPurchases, stores } = await profileOf(form.Email);
    const freeText = `${'x'.repeat(99)}y`;
    // The comparison is strict: otherAnswer may appear only with the goal that has a free text.
    assert.deepEqual(smileGoals, [
      { primaryAnswer: 'Others.', otherAnswer: freeText },
      { primaryAnswer: 'I want better oral hygiene.' },
    ]);
    assert.deepEqual(pastPurchases, ['Floss', 'Toothbrushes']);
    assert.deepEqual(stores, [{ primaryAnswer: 'Shopee' }]);
    await waitForEvents('T&C Accepted');
    const [goals] = await waitForEvents('CP Onboarding Goals Selected');
    assert.deepEqual(
      [goals?.goal, goals?.others],
      [['Others.', 'I want better oral hygiene.'], freeText],
    );
  },
  { path },
);

journey(
  'a guest resumes after a restart and stays a guest; the link then leads to the sign-in',
  async (page) => {
    await press(page, 'Let’s get started!');
    await next(page);
    await page.locator('[aria-valuenow="2"]').waitFor();
    await next(page);
    await answer(page, 'I want to whiten my teeth.');
    await click(option(page, 'Floss'));

    await reload(page);
    await sees(page, 'What Dorvik products have you tried before?');
    // Floss was ticked but never confirmed with Next, so the restart forgets it. The confirmed
    // goal stays, and the flow resumes at the question after it.
    await seesNo(page.getByRole('checkbox', { checked: true }));
    await answer(page, 'Toothpastes');
    await answer(page, 'Not applicable');
    await press(page, 'Get started');
    await press(page, 'or continue as Guest');
    await press(page, 'Continue');
    await arrivesAt(page, 'NewHome');
    // The link is used up once its query has left the address; following it again below is then a
    // new arrival.
    await page.waitForURL(({ search }) => search === '');
    // Without an account the answers stay on the phone. Only Toothpastes is there, not the Floss
    // from before the restart.
    assert.deepEqual(JSON.parse((await storedItem(page, 'rp_onboarding_data')) ?? ''), {
      smileGoals: [{ primaryAnswer: 'I want to whiten my teeth.' }],
      pastPurchases: ['Toothpastes'],
      stores: [{ primaryAnswer: 'Not applicable' }],
    });

    await followLink(page);
    await arrivesAt(page, 'AuthenticationScreen');
  },
  { path, stored },
);

journey(
  'going back from the sign-in leads home, and the flow stays finished',
  async (page) => {
    // The stored status onboarding skips film and questions, and the journey begins at the slides.
    await press(page, 'Get started');
    await press(page, 'Sign in');
    await button(page, 'Send OTP to email address').waitFor();
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
    assert.equal(await storedItem(page, 'rp_onboarding_status'), 'rp_onboarding_completed');
  },
  { path, stored: { ...stored, rp_onboarding_status: 'onboarding' } },
);

journey(
  'a customer keeps her selection when the update fails, and is not asked to sign in',
  async (page) => {
    await option(page, 'Floss').waitFor();
    // Ordered only when the question is on the screen, so that the single failure is kept for the
    // answer.
    await fail(UPDATE, { times: 1 });
    await answer(page, 'Floss');
    await page.getByRole('alert').waitFor();
    await seesChecked(option(page, 'Floss'));
    // Accepted without a word.
    await fail(UPDATE, { times: 1, afterWork: true, status: 204 });
    // Only Next, without the option: Floss is still ticked, and another click would take it away.
    await next(page);
    await answer(page, 'Lazada');
    await press(page, 'Get started');
    await arrivesAt(page, 'NewHome');

    const { pastPurchases, stores } = await profileOf('aisyah');
    assert.deepEqual([pastPurchases, stores], [['Floss'], [{ primaryAnswer: 'Lazada' }]]);
    // What the account holds must not remain on the phone as well.
    assert.equal(await storedItem(page, 'rp_onboarding_data'), null);
  },
  { path, signedInAs: 'aisyah', stored: { ...stored, rp_onboarding_status: 'questionnaire_4' } },
);
