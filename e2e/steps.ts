import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { ARROW_DOUBLE_TAP } from '../app/platform/screen/onceSeen';
import { lag } from '../scripts/lag';
import { arrivesAt, askBackend } from './app';
import { eventually } from './eventually';
import { atRest } from './rest';

export { arrivesAt, atRest, eventually };

type Within = Page | Locator;
type Words = string | RegExp;

export const button = (within: Within, name: Words) =>
  within.getByRole('button', { name, exact: true });

/** As somebody would who lets the screen finish first. */
export const click = async (place: Locator) => {
  await place.waitFor();
  await lag();
  await atRest();
  await place.click();
};

export const press = (within: Within, name: Words) => click(button(within, name));

/** The same by the keyboard, whose presses count where a finger's would. */
export const pressEnter = async (place: Locator) => {
  await place.waitFor();
  await atRest();
  await eventually(async () => {
    const touch = await place.evaluate((element) => getComputedStyle(element).pointerEvents);
    assert.notEqual(touch, 'none', `${place} takes no finger`);
  });
  await place.press('Enter');
};

export const field = (within: Within, name: Words) =>
  within.getByRole('textbox', { name, exact: true });

/** The first place in sight that holds these words. */
export const text = (within: Within, words: Words) =>
  within.getByText(words).filter({ visible: true }).first();

export const sees = (within: Within, words: Words) => text(within, words).waitFor();

/** These words, and no others beside them. */
export const seesExactly = (within: Within, words: Words) =>
  within.getByText(words, { exact: true }).filter({ visible: true }).first().waitFor();

const reads = <Value>(place: Locator, read: () => Promise<Value>, expected: Value) =>
  eventually(async () => {
    const found = await read();
    assert.deepEqual(found, expected, `${place}: ${JSON.stringify(found)}`);
  });

export const seesCount = (places: Locator, count: number) =>
  reads(places, () => places.count(), count);

export const seesValue = (input: Locator, value: string) =>
  reads(input, () => input.inputValue(), value);

export const seesDisabled = (control: Locator) => reads(control, () => control.isDisabled(), true);

export const seesChecked = (box: Locator, isChecked = true) =>
  reads(box, () => box.isChecked(), isChecked);

/** It is not there when the app has come to rest. For what is still going, wait until it is detached. */
export const seesNo = async (places: Locator) => {
  await atRest();
  assert.equal(await places.count(), 0, `${places} is there`);
};

const centreOf = async (place: Locator) => {
  await place.waitFor();
  const box = await place.boundingBox();
  assert.ok(box, `${place} is not on the page`);
  return [box.x + box.width / 2, box.y + box.height / 2] as const;
};

/** By a finger that was on its way when it came up. */
export const hitAtOnce = async (page: Page, place: Locator) =>
  page.mouse.click(...(await centreOf(place)));

/** The second tap hits whatever lies there by then. */
export const tapTwice = async (page: Page, place: Locator) => {
  await atRest();
  await place.click({ trial: true });
  const centre = await centreOf(place);
  await page.mouse.click(...centre);
  await page.waitForTimeout(150);
  await page.mouse.click(...centre);
};

/** By the arrow in the header. */
export const goBack = (page: Page) => click(button(page, /^Back( Icon)?$/).last());

/** The app answers the browser's Back by stepping forward again: this waits for both steps. */
export const browserBack = async (page: Page) => {
  await atRest();
  await page.evaluate(`new Promise((resolve) => {
    addEventListener('popstate', () => addEventListener('popstate', resolve));
    history.back();
  }).then(() => new Promise(requestAnimationFrame))`);
};

export const reload = async (page: Page) => {
  await atRest();
  await page.reload();
};

/** Where it lies, once it has stopped moving. */
export const boxOf = async (place: Locator) => {
  await place.waitFor();
  return eventually(async () => {
    const before = await place.boundingBox();
    await atRest();
    const box = await place.boundingBox();
    assert.ok(box, `${place} is not on the page`);
    assert.deepEqual(box, before, `${place} keeps moving`);
    return box;
  });
};

/** For what goes by itself, faster than a slow machine can use it: timers this long wait for `timeUp`. */
export const holdTimers = async (page: Page, milliseconds: number) => {
  await page.evaluate(`{
    const { setTimeout: start, clearTimeout: stop } = window;
    window.held = new Map();
    window.timers = { setTimeout: start, clearTimeout: stop };
    window.setTimeout = (run, delay, ...rest) => {
      if (delay !== ${milliseconds}) return start(run, delay, ...rest);
      const id = start(() => {}, 0);
      window.held.set(id, run);
      return id;
    };
    window.clearTimeout = (id) => window.held.delete(id) || stop(id);
  }`);
  return {
    timeUp: () =>
      page.evaluate(
        '{ const due = [...held.values()]; held.clear(); due.forEach((run) => run()); }',
      ),
    /** Later ones are not held. */
    letGo: () => page.evaluate('Object.assign(window, timers)'),
  };
};

/** However late a busy machine lets the second tap come. */
export const tapArrowTwice = async (page: Page) => {
  const { timeUp, letGo } = await holdTimers(page, ARROW_DOUBLE_TAP);
  await tapTwice(page, button(page, /^Back( Icon)?$/).last());
  await letGo();
  await timeUp();
};

export const answerAlert = (page: Page, name: Words) =>
  click(page.getByRole('alertdialog').getByRole('button', { name }));

export const dismissAlert = (page: Page, words?: Words) =>
  press(page.getByRole('alertdialog').filter({ hasText: words }), /^ok$/i);

export const newestCode = (to: string) =>
  eventually(async (): Promise<string> => {
    const [newest] = await askBackend('GET', `/dev/codes?${new URLSearchParams({ to })}`);
    assert.ok(newest, `no code was sent to ${to}`);
    return newest.code;
  });

export const enterCode = async (page: Page, code: string) => {
  await field(page, 'Enter your OTP').fill(code);
  await press(page, 'Submit');
};

/** From the page that offers the ways to sign in. */
export const signInByEmail = async (page: Page, email: string) => {
  await press(page, 'Sign in using email or phone number');
  await field(page, 'Email').fill(email);
  await press(page, 'Send OTP to email address');
  await arrivesAt(page, 'OTPVerification');
  await enterCode(page, await newestCode(email));
};

export const takePhoto = async (page: Page) => {
  await press(page, 'Take photo');
  await button(page, 'Confirm').waitFor();
};

export const storedItem = async (page: Page, key: string) => {
  await atRest();
  return page.evaluate((name) => localStorage.getItem(name), key);
};
