import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { journey, openRoute } from '../app';
import { waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  button,
  click,
  eventually,
  goBack,
  press,
  sees,
  seesCount,
  seesDisabled,
  seesNo,
} from '../steps';
import { guided, withoutChat } from './steps';

journey(
  'after a past refinement the present step is marked, and each step opens what is its own',
  async (page) => {
    await arrivesAt(page, 'YourJourney');
    const cards = page.getByRole('listitem').getByRole('button');
    await sees(page, 'Refinement 2 treatment planning');
    await seesCount(cards, 10);
    await eventually(async () =>
      assert.match(
        await cards.and(page.locator('[aria-current=true]')).innerText(),
        /^In treatment/,
      ),
    );
    await checkAccessibility(page);

    await press(page, /^Review outcome/);
    await sees(page, 'Your treatment is complete');
    await checkAccessibility(page);
    await press(page, 'OK');

    await press(page, /^Refinement 2 treatment planning/);
    await page.getByRole('heading', { name: 'Refinement 2 treatment planning' }).waitFor();
    await goBack(page);

    await press(page, /^In treatment/);
    await sees(page, 'Keep your aligners clean');
    await checkAccessibility(page);
    await press(page, 'FAQs');
    const questions = page.locator('[aria-expanded]').filter({ visible: true });
    const open = page.getByRole('button', { expanded: true });
    await click(questions.nth(2));
    await click(questions.nth(6));
    await eventually(async () =>
      assert.deepEqual(await open.allInnerTexts(), [await questions.nth(6).innerText()]),
    );
    await checkAccessibility(page);
    await click(open);
    assert.deepEqual([await questions.count(), await open.count()], [15, 0]);

    await goBack(page);
    await arrivesAt(page, 'ProgressDetails');
    await goBack(page);
    await press(page, /^Refinement 1/);
    await arrivesAt(page, 'TMMyProgress');

    const taps = await waitForEvents('Journey Card Clicked', 4);
    assert.deepEqual(
      taps.map((tap) => tap.current_stage_diff),
      [4, -3, 0, -4],
    );
    assert.equal(taps[1]?.journey_stage, 'Refinement treatment planning');
    const opened = await waitForEvents('FAQ Opened', 2);
    assert.deepEqual(
      opened.map(({ question }) => question),
      ['faq_qstn_3', 'faq_qstn_7'],
    );
  },
  { signedInAs: 'meiling', path: '/?deep_link_value=your-journey', stored: guided },
);

journey(
  'the last steps tell the days left, and take the photos only while that is the present one',
  async (page) => {
    await press(page, /^On last aligner set/);
    await sees(page, /\b4 /);
    await goBack(page);
    await press(page, /^Photo submission/);
    await press(page, 'Upload photos now');
    await arrivesAt(page, 'OffboardingCamera');
    const [pressed] = await waitForEvents('Journey CTA Clicked');
    assert.equal(pressed?.journey_stage, 'Photo submission');

    await withoutChat('wira');
    await openRoute(page, {
      name: 'YourJourney',
      params: { context: 'TMAfterSales', currentStep: 6 },
    });
    await press(page, /^Photo submission/);
    await seesDisabled(button(page, /^Photos uploaded/));
    await goBack(page);
    await press(page, /^In treatment/);
    await button(page, 'FAQs').waitFor();
    await seesNo(page.getByText('Any questions?'));
  },
  {
    signedInAs: 'wira',
    route: {
      name: 'YourJourney',
      params: {
        context: 'TMAfterSales',
        currentStep: 5,
        customText: { Yourjourney_on_last_aligner_set: 4 },
      },
    },
  },
);

journey(
  'who has the web application is not led to the photos here, and takes new ones there',
  async (page) => {
    await click(page.getByRole('listitem').first().getByRole('button'));
    await waitForEvents('Journey Card Clicked');
    assert.equal(new URL(page.url()).pathname, '/YourJourney');
    await press(page, /^Photo submission/);
    await press(page, 'Upload photos now');
    await waitForRequests('GET */sky-trail/treatment-overview');
  },
  {
    signedInAs: 'yuting',
    route: { name: 'YourJourney', params: { context: 'TMAfterSales', currentStep: 5 } },
  },
);
