import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend, journey, turnTo } from './app';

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
    await next.click();
    await next.click();
    await next.click();
    await page.getByRole('button', { name: 'Got it!' }).click();

    await page.getByRole('link', { name: 'Terms & Conditions' }).click();
    await page.frameLocator('iframe').getByText('website-terms-and-conditions').waitFor();
    await page.getByRole('button', { name: 'Back' }).click();

    await page.getByRole('button', { name: 'Accept & proceed' }).click();
    await tab(page, 'Home').waitFor();

    await page.reload();
    await tab(page, 'Home').waitFor();
  },
);

journey(
  'the tabs follow the country, the person and the features',
  async (page) => {
    await tab(page, 'Blog').click();
    await page.frameLocator('iframe').getByText('grin-school').waitFor();
    await page.goBack();
    await page.locator('iframe').waitFor({ state: 'detached' });
    assert.equal(await tab(page, 'Home').getAttribute('aria-current'), 'true');

    // The page's own way back leaves nothing for the browser's to undo.
    await tab(page, 'Profile').click();
    await page.waitForURL('**/MyProfile');
    await tab(page, 'Blog').click();
    await page.getByRole('heading', { name: 'Back to app' }).waitFor();
    await page.getByRole('button', { name: 'Back', exact: true }).click();
    await page.locator('iframe').waitFor({ state: 'detached' });
    await page.goBack();
    await page.waitForURL('**/NewHome');

    // The website's own shop gives way to the app.
    await tab(page, 'Blog').click();
    const blog = page.frameLocator('iframe').locator('body');
    await blog.evaluate(`location.assign('/website/sg-en/shopall')`).catch(() => {});
    await page.locator('iframe').waitFor({ state: 'detached' });

    // The features come after the first screen, and a tab with them.
    const shopFlag = { name: 'shopify_integration_enabled', isOn: 'true' };
    await askBackend('POST', '/dev/feature-flag', shopFlag);
    await page.reload();
    await tab(page, 'Shop').waitFor();
    await askBackend('POST', '/dev/feature-flag', { ...shopFlag, isOn: 'false' });

    // Not yet seen: the referral page behind the profile tab.
    await page.getByTestId('profile-dot').waitFor();
    assert.equal(await tab(page, 'Photos').count(), 0);

    await askBackend('POST', '/dev/web-application', { enabled: true });
    await askBackend('POST', '/dev/country', { countryCode: 'JP' });
    await page.reload();
    await tab(page, 'Photos').waitFor();
    await tab(page, 'Shop').waitFor();
    assert.equal(await tab(page, 'Blog').count(), 0);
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
    await page.getByRole('button', { name: 'Try again' }).click();
    await page.getByText('Please check your network.', { exact: true }).waitFor();

    await page.context().setOffline(false);
    await notice.waitFor({ state: 'hidden' });
    await tab(page, 'Profile').click();
  },
  { stored },
);

/** The browser tells the app that people look at it again; what lies over the screens listens. */
const comeBack = async (page: Page) => {
  await page.getByText('Could not connect to the internet').waitFor({ state: 'attached' });
  await page.evaluate(`document.dispatchEvent(new Event('visibilitychange'))`);
};

journey(
  'a build that is too old is covered until the back-end takes it again',
  async (page) => {
    await askBackend('POST', '/dev/force-update', {});
    await comeBack(page);
    await page.getByText('Please update the app to go on.').waitFor();
    const store = page.context().waitForEvent('page');
    await page.getByRole('button', { name: 'Update' }).click();
    assert.match((await store).url(), /-store$/);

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
    await website.getByRole('button', { name: 'Save the treatment plan' }).click();
    assert.match((await download).suggestedFilename(), /^treatment\.plan_\d+\.pdf$/);

    await website.getByRole('button', { name: 'Retainers' }).click();
    await page.waitForURL('**/RetainerJourney');
    await page.goBack();
    await page.waitForURL('**/MyProfile');
  },
  { signedInAs: 'wira', stored },
);

journey(
  'a session that ends while a screen is open leads back to the start, signed out',
  async (page) => {
    await tab(page, 'Profile').click();
    await page.waitForURL('**/MyProfile');
    await tab(page, 'Home').click();
    // In this order, or a request under way could renew the session in between.
    await askBackend('POST', '/dev/forget-refresh-tokens');
    await askBackend('POST', '/dev/expire-sessions');
    // Home asks again on return. A press would not do: one of its requests may have raised the alert.
    await turnTo(page, 'hidden');
    await turnTo(page, 'visible');

    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    await page.waitForURL('**/NewHome');
    await tab(page, 'Profile').click();
    await page.waitForURL('**/AuthenticationScreen');
  },
  { signedInAs: 'wira', stored },
);
