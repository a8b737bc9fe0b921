import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey } from '../app';
import { fail, waitForEvents, waitForRequests } from '../requests';
import { button, linkTo, sees, shows, stored } from './steps';

const path = linkTo('refill-purchase');
const UPDATE = 'PATCH /ums/v1/users/profile';

const followLink = (page: Page) => page.goto(`${process.env.APP_ADDRESS}${path}`);
const option = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const next = (page: Page) => button(page, 'Next').click();
const savedOn = async (page: Page, key: string) =>
  (await page.context().storageState()).origins[0]?.localStorage.find(({ name }) => name === key)
    ?.value;

const answer = async (page: Page, ...options: string[]) => {
  for (const name of options) await option(page, name).click();
  await next(page);
};

const profileOf = async (name: string) => {
  const people: { id: string; email: string }[] = await askBackend('GET', '/dev/people');
  const person = people.find(({ id, email }) => [id, email].includes(name))?.id;
  const { idToken } = await askBackend('POST', '/dev/sign-in', { person });
  return (await askBackend('GET', '/ums/v1/users/profile', undefined, idToken)).data;
};

journey(
  'a guest goes from the film to an account that holds all answers',
  async (page) => {
    await page.waitForFunction('document.querySelector("video")?.currentTime > 4');
    await checkAccessibility(page);
    // It begins again.
    await page.waitForFunction(
      '(({ currentTime, paused }) => currentTime < 4 && !paused)(document.querySelector("video"))',
    );
    await button(page, 'Let’s get started!').click();
    await next(page);
    await page.locator('[aria-valuenow="2"]').waitFor();
    await next(page);
    await page.getByRole('button', { name: /^Accept/ }).waitFor();
    await checkAccessibility(page);
    await page.getByRole('button', { name: /^Accept/ }).click();

    await sees(page, 'What’s your smile goal?');
    assert.ok(await button(page, 'Next').isDisabled());
    await option(page, 'Others.').click();
    await page.getByRole('textbox').fill('x'.repeat(99));
    await page.keyboard.type('yz');
    await checkAccessibility(page);
    await answer(page, 'I want better oral hygiene.');
    await answer(page, 'None of the above', 'Floss', 'Toothbrushes');
    await answer(page, 'Shopee');

    await sees(page, 'See your smile transform');
    await checkAccessibility(page);
    for (const caption of ['Shop oral care products', 'Activate your warranty']) {
      await page.mouse.move(300, 300);
      await page.mouse.down();
      await page.mouse.move(100, 300, { steps: 4 });
      await page.mouse.up();
      await page.getByRole('heading', { name: caption }).waitFor();
    }
    await button(page, 'Get started').click();
    await sees(page, 'Sign in or create an account');
    await checkAccessibility(page);
    await button(page, 'Register').click();
    await shows(page, 'CreateAccount');
    assert.equal(await page.locator('video').count(), 0);

    const form = {
      'First name': 'Mei',
      'Last name': 'Lin',
      Email: 'mei.lin@example.com',
      'Phone number': '81230000',
    };
    for (const [name, value] of Object.entries(form))
      await page.getByRole('textbox', { name, exact: true }).fill(value);
    await page.getByRole('checkbox').click();
    await button(page, 'Verify account via SMS').click();
    await shows(page, 'OTPVerification');
    const [{ code }] = await askBackend('GET', '/dev/codes');
    await page.getByRole('textbox', { name: 'Enter your OTP' }).fill(code);
    await button(page, 'Submit').click();
    await shows(page, 'NewHome');

    await waitForRequests(UPDATE);
    const { smileGoals, pastPurchases, stores } = await profileOf(form.Email);
    const freeText = `${'x'.repeat(99)}y`;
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
    await button(page, 'Let’s get started!').click();
    await next(page);
    await page.locator('[aria-valuenow="2"]').waitFor();
    await next(page);
    await answer(page, 'I want to whiten my teeth.');
    await option(page, 'Floss').click();

    await page.reload();
    await sees(page, 'What Dorvik products have you tried before?');
    assert.equal(await page.getByRole('checkbox', { checked: true }).count(), 0);
    await answer(page, 'Toothpastes');
    await answer(page, 'Not applicable');
    await button(page, 'Get started').click();
    await button(page, 'or continue as Guest').click();
    await button(page, 'Continue').click();
    await shows(page, 'NewHome');
    await page.waitForURL(({ search }) => search === '');
    assert.deepEqual(JSON.parse((await savedOn(page, 'rp_onboarding_data')) ?? ''), {
      smileGoals: [{ primaryAnswer: 'I want to whiten my teeth.' }],
      pastPurchases: ['Toothpastes'],
      stores: [{ primaryAnswer: 'Not applicable' }],
    });

    await followLink(page);
    await shows(page, 'AuthenticationScreen');
  },
  { path, stored },
);

journey(
  'going back from the sign-in leads home, and the flow stays finished',
  async (page) => {
    await button(page, 'Get started').click();
    await button(page, 'Sign in').click();
    await button(page, 'Send OTP to email address').waitFor();
    await page.goBack();
    await shows(page, 'NewHome');
    assert.equal(await savedOn(page, 'rp_onboarding_status'), 'rp_onboarding_completed');
  },
  { path, stored: { ...stored, rp_onboarding_status: 'onboarding' } },
);

journey(
  'a customer keeps her selection when the update fails, and is not asked to sign in',
  async (page) => {
    await option(page, 'Floss').waitFor();
    await fail(UPDATE, { times: 1 });
    await answer(page, 'Floss');
    await page.getByRole('alert').waitFor();
    assert.ok(await option(page, 'Floss').isChecked());
    await next(page);
    await answer(page, 'Lazada');
    await button(page, 'Get started').click();
    await shows(page, 'NewHome');

    const { pastPurchases, stores } = await profileOf('aisyah');
    assert.deepEqual([pastPurchases, stores], [['Floss'], [{ primaryAnswer: 'Lazada' }]]);
    assert.equal(await savedOn(page, 'rp_onboarding_data'), undefined);
  },
  { path, signedInAs: 'aisyah', stored: { ...stored, rp_onboarding_status: 'questionnaire_4' } },
);
