import assert from 'node:assert/strict';

import { askBackend, journey } from './app';

journey(
  'a survey is answered in two sittings, up to the thanks',
  async (page) => {
    const open = () => page.getByRole('button', { name: 'Ask winnie' }).click();
    await open();
    await page.getByRole('radio', { name: '6', exact: true }).click();
    const next = page.getByRole('button', { name: 'Next' });
    assert.equal(await next.isDisabled(), true, 'a low rating needs a reason');
    const reason = page.getByRole('textbox');
    await reason.fill('Slow replies');

    await askBackend('POST', '/dev/fail', { path: '*/activity/progress', times: 1 });
    await next.click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    assert.equal(await reason.inputValue(), 'Slow replies', 'a failed save keeps the text');
    await next.click();

    await page.getByText('What could we do better?').waitFor();
    await page.getByRole('button', { name: 'Close' }).click();
    await page.getByText('Survey: hidden').waitFor();

    await open();
    await page.getByText('What could we do better?').waitFor();
    await page.getByRole('textbox').fill('More evening visits');
    await page.getByRole('button', { name: 'Submit' }).click();
    await page.getByText('Survey: hidden, not good, hidden').waitFor();

    await open();
    await page.getByText('All done!').waitFor();
  },
  { path: '/development/components?section=sheets', signedInAs: 'winnie' },
);
