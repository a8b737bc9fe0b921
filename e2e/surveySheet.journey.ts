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

journey(
  'a sheet goes with a swipe down, but not with one that scrolls what it holds',
  async (page) => {
    await page.getByRole('button', { name: 'Ask linh' }).click();
    const heading = page.getByRole('heading', { name: 'Feedback' });
    await heading.waitFor();
    const finger = await page.context().newCDPSession(page);
    const swipe = async (from: number, to: number) => {
      const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
        finger.send('Input.dispatchTouchEvent', {
          type,
          touchPoints: places.map((y) => ({ x: 195, y })),
        });
      await touch('touchStart', from);
      for (let step = 1; step <= 10; step++) {
        await touch('touchMove', from + ((to - from) * step) / 10);
      }
      await touch('touchEnd');
    };

    await swipe(350, 200);
    const top = async () => (await heading.boundingBox())?.y ?? NaN;
    const scrolled = await top();
    await swipe(200, 400);
    await page.waitForTimeout(600);
    assert.ok((await top()) > scrolled, 'it is scrolled back');
    assert.equal(await page.getByText('Survey: hidden').count(), 0);

    await swipe(200, 400);
    await page.getByText('Survey: hidden').waitFor();
  },
  {
    path: '/development/components?section=sheets',
    signedInAs: 'linh',
    device: { viewport: { width: 390, height: 420 } },
  },
);
