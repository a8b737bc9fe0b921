import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { journey } from '../app';
import { arrivesAt, button, dismissAlert, goBack, press, sees, seesNo, takePhoto } from '../steps';
import { goToScene, inScene, seesNoCard, swipe, switchesSent } from './dashboardSteps';

const addImage = async (page: Page) => {
  await press(page, 'Add image');
  await arrivesAt(page, 'TMAddImage');
  await sees(page, 'Just tap to add a photo');
  await seesNo(button(page, 'Switch & add'));
};

const before = inScene('LumStage floss test due');
const withoutLeave = { ...before, stored: { ...before.stored, tm_progress_guided: 'true' } };

journey(
  'before the care team has allowed the LumStage switch the photo journal offers none, however it is opened',
  async (page) => {
    await seesNoCard(page);
    await press(page, 'Progress');
    await addImage(page);
    await press(page, 'Just tap to add a photo');
    await press(page, 'Save');
    await takePhoto(page);
    await press(page, 'Confirm');
    await press(page, 'Save');
    await arrivesAt(page, 'TMMyProgress');
    await addImage(page);
    await goBack(page);
    await goBack(page);
    await arrivesAt(page, 'TMHome');

    await press(page, /^\w+ Journey$/);
    await press(page, /^Smile assessment/);
    await arrivesAt(page, 'TMMyProgress');
    await addImage(page);
    assert.deepEqual(await switchesSent(), []);
  },
  withoutLeave,
);

journey(
  'a dashboard left open since the leave was taken back sends no switch, and says so',
  async (page) => {
    await sees(page, 'Swipe to switch!');
    await goToScene('LumStage floss test due');
    await swipe(page, 'Swipe to switch!');
    await dismissAlert(page, 'Not time to switch yet');
    await seesNoCard(page);
    await sees(page, /^Before switching aligners/);
    assert.deepEqual(await switchesSent(), []);
  },
  inScene('LumStage switch allowed'),
);

journey(
  'photos that arrive when the treatment waits for none any more switch nothing by themselves',
  async (page) => {
    await sees(page, 'Photo upload successful!');
    await press(page, 'Continue');
    await sees(page, 'Swipe to switch!');
    assert.deepEqual(await switchesSent(), []);
  },
  {
    ...inScene('switch due'),
    route: { name: 'TMHome', params: { comingFrom: 'TMCamera' } },
  },
);
