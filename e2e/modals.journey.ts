import assert from 'node:assert/strict';

import { journey } from './app';

journey(
  'a sheet keeps the focus and the cursor, and gives the focus back when Escape closes it',
  async (page) => {
    const opener = page.getByRole('button', { name: 'Open a sheet' });
    await opener.press('Enter');
    const sheet = page.getByRole('dialog');
    const field = sheet.getByRole('textbox');
    await field.waitFor();

    for (const key of ['Shift+Tab', 'Tab', 'Tab', 'Tab', 'Shift+Tab', 'Shift+Tab']) {
      await page.keyboard.press(key);
      assert.equal(await sheet.locator(':focus').count(), 1, `${key} stays inside`);
    }

    await field.pressSequentially('ad');
    await page.keyboard.press('ArrowLeft');
    await page.keyboard.type('bc');
    assert.equal(await field.inputValue(), 'abcd');

    await page.keyboard.press('Escape');
    await sheet.waitFor({ state: 'detached' });
    await opener.and(page.locator(':focus')).waitFor();
  },
  { path: '/development/components?section=sheets', signedInAs: 'winnie' },
);
