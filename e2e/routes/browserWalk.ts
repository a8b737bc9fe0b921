import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { REQUEST_TIME_LIMIT } from '@/platform/device/timeLimit';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey } from '../app';
import { answerLoosely, fail, hang } from '../requests';
import { eventually } from '../eventually';
import { checkLayout } from '../layout/layoutFaults';
import { changeTextSize, setTextSize } from '../textSize';
import { visitIn } from './browserVisit';
import { beyondTheKeyboard, loaders, strayArrows, strayTexts, withinReach } from './screenFaults';
import type { AnyStop, ListedStop } from './stops';

const checkWayOn = async (page: Page, when: string) =>
  assert.notDeepEqual(await withinReach(page), [], `${when}: nothing can be pressed`);

const checkScreen = async (page: Page, when: string) => {
  assert.deepEqual(await loaders(page), [], `${when}: a loader stays`);
  assert.deepEqual(await strayTexts(page), [], `${when}: a text is not for people`);
  assert.deepEqual(await beyondTheKeyboard(page), [], `${when}: the keyboard misses a control`);
  assert.deepEqual(await strayArrows(page), [], `${when}: the way back is not where it always is`);
  await checkWayOn(page, when);
};

const visit = async (page: Page, route: string, stop: AnyStop) => {
  await answerLoosely();
  const { start, open, seesItLoaded } = await visitIn(page, route, stop);

  await start();
  await fail('/*');
  await open();
  await eventually(() => checkScreen(page, 'refused'));
  await checkAccessibility(page);
  await askBackend('DELETE', '/dev/fail');

  await start();
  await hang('/*', { noAnswer: true });
  await open();
  await eventually(async () => {
    await page.clock.fastForward(REQUEST_TIME_LIMIT);
    await checkScreen(page, 'never answered');
  });
  await checkLayout(page);
  await askBackend('DELETE', '/dev/fail');

  await setTextSize(page.context(), 1);
  await start();
  await open();
  await seesItLoaded();
  await eventually(() => checkScreen(page, 'loaded'));
  await checkAccessibility(page);

  await changeTextSize(page, 2);
  await checkLayout(page);
};

/**
 * Opens a route with a back-end that refuses, one that never answers, and one that works, but leaves out
 * what a server may. At the end texts grow as large as Android has them. Phones see the same stops with whole
 * answers.
 */
export const testStop = ({ title, route, stop }: ListedStop) =>
  journey(title, (page) => visit(page, route, stop), {
    path: null,
    // As narrow as most phones with Android. Journeys have the width of iPhones.
    device: { viewport: { width: 360, height: 780 } },
  });
