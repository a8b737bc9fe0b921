import assert from 'node:assert/strict';

import { askBackend, journey } from './app';
import {
  atRest,
  boxOf,
  click,
  eventually,
  seesDisabled,
  seesNo,
  seesValue,
  tapTwice,
} from './steps';

journey(
  'a survey is answered in two sittings, up to the thanks',
  async (page) => {
    const open = () => click(page.getByRole('button', { name: 'Ask winnie' }));
    await open();
    // What sends it without a comment comes up under the finger.
    await tapTwice(page, page.getByRole('radio', { name: /^10/ }));
    await click(page.getByRole('button', { name: 'Tap to change' }));
    await click(page.getByRole('radio', { name: '6', exact: true }));
    const next = page.getByRole('button', { name: 'Next' });
    await seesDisabled(next);
    const reason = page.getByRole('textbox');
    await reason.fill('Slow replies');

    await askBackend('POST', '/dev/fail', { path: '*/activity/progress', times: 1 });
    await click(next);
    await click(page.getByRole('alertdialog').getByRole('button', { name: 'OK' }));
    await seesValue(reason, 'Slow replies');
    await click(next);

    await page.getByText('What could we do better?').waitFor();
    await click(page.getByRole('button', { name: 'Close' }));
    await page.getByText('Survey: hidden').waitFor();

    await open();
    await page.getByText('What could we do better?').waitFor();
    await page.getByRole('textbox').fill('More evening visits');
    await click(page.getByRole('button', { name: 'Submit' }));
    await page.getByText('Survey: hidden, not good, hidden').waitFor();

    await open();
    await page.getByText('All done!').waitFor();
  },
  { path: '/development/components?section=sheets', signedInAs: 'winnie' },
);

journey(
  'a sheet goes with a swipe down, but not with one that scrolls what it holds',
  async (page) => {
    await click(page.getByRole('button', { name: 'Ask linh' }));
    const heading = page.getByRole('heading', { name: 'Feedback' });
    const top = async () => (await boxOf(heading)).y;
    // What has just come up takes no finger yet.
    await heading.click({ trial: true });
    await atRest();
    const atFirst = await top();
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
    await eventually(async () => assert.ok((await top()) < atFirst, 'it is scrolled'));
    await swipe(200, 400);
    await eventually(async () => assert.equal(await top(), atFirst, 'it is scrolled back'));
    await seesNo(page.getByText('Survey: hidden'));

    await swipe(200, 400);
    await page.getByText('Survey: hidden').waitFor();
  },
  {
    path: '/development/components?section=sheets',
    signedInAs: 'linh',
    device: { viewport: { width: 390, height: 420 } },
  },
);
