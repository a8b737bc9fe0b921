import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey } from '../app';
import { hang, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  boxOf,
  browserBack,
  button,
  click,
  eventually,
  goBack,
  press,
  sees,
  seesCount,
  seesNo,
  seesValue,
} from '../steps';
import { guided, loaded } from './steps';

const QUESTION = 'How likely are you to recommend us to a friend?';

journey(
  'winnie drags before against after, shares it, and sees the whole journey as one',
  async (page) => {
    await sees(page, QUESTION);
    await press(page, 'Close');
    await sees(page, 'My Dorvik Journey');

    const slider = page.getByRole('slider');
    await slider.hover();
    const box = await boxOf(slider);
    await page.mouse.down();
    await page.mouse.move(box.x + box.width * 0.8, box.y + box.height / 2, { steps: 4 });
    await page.mouse.up();
    await page.locator('[role=slider][aria-valuenow="80"]').waitFor();
    await eventually(async () => {
      const [before, after] = await slider
        .locator('img')
        .evaluateAll((all) => all.map((img) => img.getAttribute('src')));
      assert.match(
        decodeURIComponent(`${before} ${after}`),
        /treatment-winnie.*aligner-1\..* .*refinement-winnie.*aligner-8\./,
      );
    });
    await checkAccessibility(page);

    await press(page, 'Share your picture');
    await sees(page, /referral_id=CRM-WINNIE$/);
    await press(page, 'OK');

    await press(page, 'My photo journal');
    await button(page, /^Aligner #1 /).waitFor();
    await seesNo(button(page, 'Add image'));
    await press(page, 'Summary');
    await sees(page, '271 / 271 days');
    await sees(page, /^24$/);
    await press(page, 'Teeth simulation');
    await sees(page, 'Refinement 1');
    await seesCount(button(page, 'Show 3D Viewer'), 2);
    await waitForEvents('Before/After (My Progress)');

    await goBack(page);
    await arrivesAt(page, 'NewHome');
  },
  {
    signedInAs: 'winnie',
    route: { name: 'TMMyProgress', params: { comingFrom: 'TMHome' } },
    device: { permissions: ['clipboard-read', 'clipboard-write'] },
  },
);

journey(
  'a survey link opens its sheet once; it stays while the page loads, and praise leads to the referrals',
  async (page) => {
    await click(page.getByRole('radio', { name: '9', exact: true }));
    await page.getByRole('textbox').fill('So worth it');
    await waitForRequests('GET */treatment/v2/images');
    await askBackend('DELETE', '/dev/fail');
    await page.getByTestId('compare-image').waitFor();
    await seesValue(page.getByRole('textbox'), 'So worth it');

    await press(page, 'Submit');
    await arrivesAt(page, 'ReferAFriend');

    await browserBack(page);
    await press(page, 'Summary');
    await sees(page, /hours$/);
    await loaded(page);
    await seesNo(page.getByRole('dialog'));
  },
  {
    signedInAs: 'winnie',
    path: '/?deep_link_value=nps-survey',
    stored: guided,
    setUp: async () => {
      await askBackend('POST', '/dev/survey', {
        person: 'winnie',
        type: 'NPS_SURVEY',
        questions: 1,
      });
      await hang('GET */treatment/v2/images');
    },
  },
);
