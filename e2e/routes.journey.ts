import assert from 'node:assert/strict';

import { journey, openRoute } from './app';

journey(
  'a route opens by its address for the person who is signed in, and leads back',
  async (page) => {
    await page.waitForFunction(() =>
      [...document.querySelectorAll('input')].some(({ value }) => value.includes('@')),
    );
    await page.getByRole('button', { name: 'Back' }).click();
    await page.waitForURL('**/MyProfile*');

    await openRoute(page, { name: 'IntercomChatInfo' });
    await page.getByRole('button', { name: 'Back' }).click();
    await page.waitForURL('**/NewHome*');
  },
  { signedInAs: 'wira', route: { name: 'EditProfile' } },
);

journey(
  'the list says what is wrong with an address, and opens a route with its params',
  async (page) => {
    await page.getByText('There is no route "SignInn".').waitFor();
    await page.getByLabel('Search').fill('signin');
    await page.getByLabel('Params as JSON').fill('{registeredEmailId');
    await page.getByRole('button', { name: 'SignIn', exact: true }).click();
    await page.getByText('The params are no JSON object.').waitFor();

    await page.getByLabel('Params as JSON').fill('{"registeredEmailId":"ann@example.com"}');
    await page.getByRole('button', { name: 'SignIn', exact: true }).click();
    await page.getByText('Open a route').waitFor({ state: 'detached' });
    assert.equal(await page.getByRole('textbox').first().inputValue(), 'ann@example.com');
  },
  { path: '/development/routes/SignInn' },
);
