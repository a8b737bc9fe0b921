import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey, turnTo } from './app';
import { waitForEvents } from './requests';
import {
  arrivesAt,
  atRest,
  boxOf,
  browserBack,
  click,
  eventually,
  reload,
  sees,
  seesNo,
} from './steps';

/** Somebody who has been through the introduction and the consent. */
const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };

/** What the app had saved of its state; the session comes from its own safe place. */
const savedState = JSON.stringify({ auth: '{}', _persist: '{"version":-1,"rehydrated":true}' });

const tab = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

journey(
  'a first start leads through the introduction and the consent to the home tab',
  async (page) => {
    const next = page.getByRole('button', { name: 'Next' });
    await page.getByRole('heading', { name: 'Your smile journey, made simple' }).waitFor();
    await click(next);
    await click(next);
    await click(next);
    await click(page.getByRole('button', { name: 'Got it!' }));

    await click(page.getByRole('link', { name: 'Terms & Conditions' }));
    await page.frameLocator('iframe').getByText('website-terms-and-conditions').waitFor();
    await click(page.getByRole('button', { name: 'Back' }));

    await click(page.getByRole('button', { name: 'Accept & proceed' }));
    await tab(page, 'Home').waitFor();

    const [opened] = await waitForEvents('Application Opened');
    assert.equal(opened?.from_background, false);

    await reload(page);
    await tab(page, 'Home').waitFor();
  },
);

journey(
  'the tabs follow the country, the person and the features',
  async (page) => {
    await click(tab(page, 'Blog'));
    await page.frameLocator('iframe').getByText('grin-school').waitFor();
    await browserBack(page);
    await page.locator('iframe').waitFor({ state: 'detached' });
    await eventually(async () =>
      assert.equal(await tab(page, 'Home').getAttribute('aria-current'), 'true'),
    );

    // The page's own way back leaves nothing for the browser's to undo.
    await click(tab(page, 'Profile'));
    await arrivesAt(page, 'MyProfile');
    await click(tab(page, 'Blog'));
    await page.getByRole('heading', { name: 'Back to app' }).waitFor();
    await click(page.getByRole('button', { name: 'Back', exact: true }));
    await page.locator('iframe').waitFor({ state: 'detached' });
    await browserBack(page);
    await arrivesAt(page, 'NewHome');

    // The website's own shop gives way to the app.
    await click(tab(page, 'Blog'));
    const blog = page.frameLocator('iframe').locator('body');
    await sees(blog, 'grin-school');
    await blog.evaluate(`location.assign('/website/sg-en/shopall')`).catch(() => {});
    await page.locator('iframe').waitFor({ state: 'detached' });

    // The features come after the first screen, and a tab with them.
    const shopFlag = { name: 'shopify_integration_enabled', isOn: 'true' };
    await askBackend('POST', '/dev/feature-flag', shopFlag);
    await reload(page);
    await tab(page, 'Shop').waitFor();
    await askBackend('POST', '/dev/feature-flag', { ...shopFlag, isOn: 'false' });

    // Not yet seen: the referral page behind the profile tab.
    await page.getByTestId('profile-dot').waitFor();
    await seesNo(tab(page, 'Photos'));

    await askBackend('POST', '/dev/web-application', { enabled: true });
    await askBackend('POST', '/dev/country', { countryCode: 'JP' });
    await reload(page);
    await tab(page, 'Photos').waitFor();
    await tab(page, 'Shop').waitFor();
    await seesNo(tab(page, 'Blog'));
  },
  { signedInAs: 'wira', stored: { ...stored, root: savedState } },
);

journey(
  'the network is lost and comes back',
  async (page) => {
    const notice = page.getByText('Could not connect to the internet');
    await notice.waitFor({ state: 'attached' });

    await page.context().setOffline(true);
    await notice.waitFor();
    const browser = await page.context().newCDPSession(page);
    await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: 48 } });
    await click(page.getByRole('button', { name: 'Try again' }));
    const toast = page.getByRole('alert').filter({ hasText: /^Please check your network.$/ });
    const { y, height } = await boxOf(toast);
    assert.ok(y + height < 844 - 48, 'it lies under the buttons of Android');

    await page.context().setOffline(false);
    await notice.waitFor({ state: 'hidden' });

    // Whoever reads a page of the website reads on.
    await click(tab(page, 'Blog'));
    await sees(page.frameLocator('iframe').locator('body'), 'grin-school');
    await page.context().setOffline(true);
    await click(page.getByRole('button', { name: 'Back', exact: true }));
    await notice.waitFor();
    await page.context().setOffline(false);
    await click(tab(page, 'Profile'));
  },
  { stored },
);

/** The browser tells the app that people look at it again; what lies over the screens listens. */
const comeBack = async (page: Page) => {
  await page.getByText('Could not connect to the internet').waitFor({ state: 'attached' });
  await atRest();
  await page.evaluate(`document.dispatchEvent(new Event('visibilitychange'))`);
};

journey(
  'a build that is too old is covered until the back-end takes it again',
  async (page) => {
    await askBackend('POST', '/dev/force-update', {});
    await comeBack(page);
    await page.getByText('Please update the app to go on.').waitFor();
    const store = page.context().waitForEvent('page');
    await click(page.getByRole('button', { name: 'Update' }));
    await (await store).waitForURL(/-store$/);

    await askBackend('POST', '/dev/force-update', { oldestBuild: 0 });
    await comeBack(page);
    await page.getByText('Update Available').waitFor({ state: 'detached' });
  },
  { stored },
);

journey(
  'a treatment page hands a file to the app, and leads on to its screens',
  async (page) => {
    await tab(page, 'Home').waitFor();
    await askBackend('POST', '/dev/web-application', { enabled: true });
    await askBackend('POST', '/dev/push-tap', { type: 'IPR_APPOINTMENT' });

    const website = page.frameLocator('iframe');
    await website.getByText('You are signed in.').waitFor();
    const download = page.waitForEvent('download');
    await click(website.getByRole('button', { name: 'Save the treatment plan' }));
    assert.match((await download).suggestedFilename(), /^treatment\.plan_\d+\.pdf$/);

    await click(website.getByRole('button', { name: 'Retainers' }));
    await arrivesAt(page, 'RetainerJourney');
    await browserBack(page);
    await arrivesAt(page, 'MyProfile');
  },
  { signedInAs: 'wira', stored },
);

journey(
  'a session that ends while a screen is open leads back to the start, signed out',
  async (page) => {
    await click(tab(page, 'Profile'));
    await arrivesAt(page, 'MyProfile');
    await click(tab(page, 'Home'));
    // In this order, or a request under way could renew the session in between.
    await askBackend('POST', '/dev/forget-refresh-tokens');
    await askBackend('POST', '/dev/expire-sessions');
    // Home asks again on return. A press would not do: one of its requests may have raised the alert.
    await turnTo(page, 'hidden');
    await turnTo(page, 'visible');

    await click(page.getByRole('alertdialog').getByRole('button', { name: 'OK' }));
    await arrivesAt(page, 'NewHome');
    await click(tab(page, 'Profile'));
    await arrivesAt(page, 'AuthenticationScreen');
  },
  { signedInAs: 'wira', stored },
);

journey(
  'a report that is begun before photos of teeth takes no picture of them unasked',
  async (page) => {
    await eventually(async () => {
      await page.keyboard.press('Alt+Shift+KeyR');
      await page.getByLabel('What went wrong?').waitFor({ timeout: 2000 });
    });
    await tab(page, 'Add a screenshot').waitFor();
    await seesNo(page.getByLabel('Picture 1', { exact: true }));
  },
  { signedInAs: 'yuting', route: { name: 'Camera' }, stored },
);

journey(
  'a report of a problem carries a picture of what the app showed',
  async (page) => {
    await tab(page, 'Home').waitFor();
    // The reporter is there some time after the first screen.
    await eventually(async () => {
      await page.keyboard.press('Alt+Shift+KeyR');
      await page.getByLabel('Picture 1', { exact: true }).waitFor({ timeout: 2000 });
    });
    await page.getByLabel('What went wrong?').fill('The smile is upside down.');
    await click(page.getByRole('button', { name: 'Send', exact: true }));
    await sees(page, 'Thank you, we have your report.');
    const { sent } = await askBackend('GET', '/dev/sent?service=bugReports');
    const pictures = sent.flatMap(
      ({ content }: { content: { pictures?: string[] } }) => content.pictures,
    );
    assert.match(pictures[0], /^data:image\/jpeg;base64,.{1000}/);
  },
  { stored },
);
