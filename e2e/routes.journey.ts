/*
 * Opens screens directly by address and checks that they work without a history. The first journey
 * goes back from such screens; the second uses the list of routes that appears for an unknown
 * name, first with broken params and then with good ones.
 */
import { journey, openRoute } from './app';
import { arrivesAt, click, seesValue } from './steps';

journey(
  'a route opens by its address for the person who is signed in, and leads back',
  async (page) => {
    // Looks at the current values of the fields: an address with @ shows up only when the person's
    // profile has been loaded.
    await page.waitForFunction(() =>
      [...document.querySelectorAll('input')].some(({ value }) => value.includes('@')),
    );
    await click(page.getByRole('button', { name: 'Back' }));
    await arrivesAt(page, 'MyProfile');

    await openRoute(page, { name: 'IntercomChatInfo' });
    await click(page.getByRole('button', { name: 'Back' }));
    // Where Back leads depends on the screen: the profile form returns to the profile, the chat to
    // the home screen.
    await arrivesAt(page, 'NewHome');
  },
  { signedInAs: 'wira', route: { name: 'EditProfile' } },
);

journey(
  'the list says what is wrong with an address, and opens a route with its params',
  async (page) => {
    await page.getByText('There is no route "SignInn".').waitFor();
    await page.getByLabel('Search').fill('signin');
    await page.getByLabel('Params as JSON').fill('{registeredEmailId');
    // The exact name is needed, as other routes may contain the same word.
    await click(page.getByRole('button', { name: 'SignIn', exact: true }));
    await page.getByText('The params are no JSON object.').waitFor();

    await page.getByLabel('Params as JSON').fill('{"registeredEmailId":"ann@example.com"}');
    await click(page.getByRole('button', { name: 'SignIn', exact: true }));
    await page.getByText('Open a route').waitFor({ state: 'detached' });
    // The param has reached the screen and fills its first field.
    await seesValue(page.getByRole('textbox').first(), 'ann@example.com');
  },
  { path: '/development/routes/SignInn' },
);
