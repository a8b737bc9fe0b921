import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import {
  ADDED_TO_CART_POPUP_TIMEOUT,
  SHOP_PRODUCTS_COLORS,
} from '../../app/core/shop/shopConstants';

export const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };
export const atToothbrush = { path: '/?deep_link_value=dorvik-sonic', stored };

export const button = (within: Page | Locator, name: string) =>
  within.getByRole('button', { name, exact: true });
export const shows = (page: Page, screen: string) => page.waitForURL(`**/${screen}*`);

export const brush = (within: Page | Locator) => within.getByTestId('product DORVIK_SONIC');
export const heads = (page: Page) => page.getByTestId('product DORVIK_HEADS');

export const colour = (card: Locator, label: string) =>
  card.getByRole('button', { name: `_${SHOP_PRODUCTS_COLORS[label]}` });
export const isChosen = async (circle: Locator) =>
  assert.equal(await circle.getAttribute('aria-current'), 'true');

export const addPieces = async (card: Locator, count: number) => {
  for (let piece = 0; piece < count; piece += 1) await button(card, 'Increase quantity').click();
};
export const hasQuantity = (card: Locator, count: number) =>
  card.getByTestId('quantity').getByText(String(count), { exact: true }).waitFor();

export const popup = (page: Page) => page.getByRole('dialog').filter({ hasText: 'Added to cart!' });

/** The pop-up closes by itself, faster than a slow machine can read it. This keeps it until `timeUp`. */
export const holdPopups = async (page: Page) => {
  await page.evaluate(`{
    const { setTimeout: start, clearTimeout: stop } = window;
    window.held = new Map();
    window.setTimeout = (run, delay, ...rest) => {
      if (delay !== ${ADDED_TO_CART_POPUP_TIMEOUT}) return start(run, delay, ...rest);
      const id = start(() => {}, 0);
      window.held.set(id, run);
      return id;
    };
    window.clearTimeout = (id) => window.held.delete(id) || stop(id);
  }`);
  return {
    timeUp: () => page.evaluate('window.held.forEach((run) => run()); window.held.clear()'),
  };
};
