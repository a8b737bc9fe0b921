import { askBackend, journey, shiftClock } from './app';
import { button, click, pressEnter, seesCount, seesNo, seesValue, tapTwice } from './steps';

const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };

journey(
  'a sheet keeps the focus and the cursor, and gives the focus back when Escape closes it',
  async (page) => {
    const opener = page.getByRole('button', { name: 'Open a sheet' });
    await pressEnter(opener);
    const sheet = page.getByRole('dialog');
    const field = sheet.getByRole('textbox');
    await field.waitFor();

    for (const key of ['Shift+Tab', 'Tab', 'Tab', 'Tab', 'Shift+Tab', 'Shift+Tab']) {
      await page.keyboard.press(key);
      await seesCount(sheet.locator(':focus'), 1);
    }

    await field.pressSequentially('ad');
    await page.keyboard.press('ArrowLeft');
    await page.keyboard.type('bc');
    await seesValue(field, 'abcd');

    await page.keyboard.press('Escape');
    await sheet.waitFor({ state: 'detached' });
    await opener.and(page.locator(':focus')).waitFor();

    // There, the second press on what has closed it does not open it again.
    await pressEnter(opener);
    const close = button(sheet, 'Close');
    await pressEnter(close);
    await page.keyboard.press('Enter');
    await seesNo(sheet);
  },
  { path: '/development/components?section=sheets', signedInAs: 'winnie' },
);

journey(
  'a second tap while a slow phone still draws the sheet does not close it, whatever its clock says',
  async (page) => {
    const opener = page.getByRole('button', { name: 'Open a sheet' });
    const sheet = page.getByRole('dialog');
    await page.evaluate(`new MutationObserver((changes, observer) => {
      if (!document.querySelector('[role=dialog]')) return;
      observer.disconnect();
      for (const start = performance.now(); performance.now() - start < 700; );
    }).observe(document.body, { childList: true, subtree: true })`);
    await tapTwice(page, opener);
    await click(sheet.getByRole('textbox'));

    await shiftClock(page, -10);
    await page.keyboard.press('Escape');
    // While it is on its way out.
    await shiftClock(page, -10);
    await sheet.waitFor({ state: 'detached' });
    await click(opener);
    await sheet.waitFor();
  },
  {
    path: '/development/components?section=sheets',
    signedInAs: 'winnie',
    device: { reducedMotion: 'no-preference' },
  },
);

journey(
  'the forced update lies over an open dialog, which is as it was left afterwards',
  async (page) => {
    await click(page.getByRole('button', { name: 'Profile' }));
    await click(page.getByRole('button', { name: 'Register' }));
    await click(page.getByRole('button', { name: 'Country SG +65' }));
    const picker = page.getByRole('dialog', { name: 'Country' });
    const search = picker.getByPlaceholder('Search');
    await search.fill('Fra');
    const comeBack = () => page.evaluate(`document.dispatchEvent(new Event('visibilitychange'))`);

    await page.getByText('Could not connect to the internet').waitFor({ state: 'attached' });
    await askBackend('POST', '/dev/force-update', {});
    await comeBack();
    const update = page.getByRole('dialog', { name: 'Update Available' });
    await update.getByRole('button', { name: 'Update' }).click({ trial: true });
    await page.keyboard.type('xyz');
    await page.keyboard.press('Escape');
    await update.waitFor();

    await askBackend('POST', '/dev/force-update', { oldestBuild: 0 });
    await comeBack();
    await picker.and(page.locator(':focus-within')).waitFor();
    await seesValue(search, 'Fra');
  },
  { stored },
);
