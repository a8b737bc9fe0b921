import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import {
  ADDED_TO_CART_POPUP_TIMEOUT,
  SHOP_PRODUCTS_COLORS,
} from '../../app/core/shop/shopConstants';
import { eventually, holdTimers, press } from '../steps';

export const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };
export const atToothbrush = { path: '/?deep_link_value=dorvik-sonic', stored };

export const brush = (within: Page | Locator) => within.getByTestId('product DORVIK_SONIC');
export const heads = (page: Page) => page.getByTestId('product DORVIK_HEADS');

export const colour = (card: Locator, label: string) =>
  card.getByRole('button', { name: `_${SHOP_PRODUCTS_COLORS[label]}` });
export const isChosen = (circle: Locator) =>
  eventually(async () => assert.equal(await circle.getAttribute('aria-current'), 'true'));

export const addPieces = async (card: Locator, count: number) => {
  for (let piece = 0; piece < count; piece += 1) await press(card, 'Increase quantity');
};
export const hasQuantity = (card: Locator, count: number) =>
  card.getByTestId('quantity').getByText(String(count), { exact: true }).waitFor();

export const popup = (page: Page) => page.getByRole('dialog').filter({ hasText: 'Added to cart!' });

export const holdPopups = (page: Page) => holdTimers(page, ADDED_TO_CART_POPUP_TIMEOUT);
