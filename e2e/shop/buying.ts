import type { Page } from 'playwright-core';

import { askBackend, passTime } from '../app';
import { fail, requestsTo } from '../requests';
import { atRest, button, click, press } from '../steps';

const markets = { SG: 1, VN: 3, HK: 5, MY: 6, TW: 7 };
const lines = { sonic: 10, heads: 11, routine: 13, pen: 15, retainers: 17, floss: 21 };
type Market = keyof typeof markets;
type Line = keyof typeof lines;

export const productId = (market: Market, line: Line) => `${markets[market]}${lines[line]}1`;

/** Asks the shop as that person, from another device. */
export const askShop = async (person: string, market: Market, request: string, body?: unknown) => {
  const [method = '', path] = request.split(' ');
  const { idToken } = await askBackend('POST', '/dev/sign-in', { person });
  const query = `countrycode=${market}&locale=${market.toLowerCase()}-en`;
  return askBackend(method, `${path}?${query}`, body, idToken);
};

const wirasHome = {
  firstName: 'Wira',
  lastName: 'Tan',
  street1: '12 Tiong Bahru Road',
  zip: '168731',
  country: 'SG',
  email: 'wira@example.com',
  isdCode: '+65',
  phoneNumber: '81234567',
};

/** The start of a journey: somebody in a market, at a screen, with these products in the cart. */
export const shopper = (
  person: string,
  market: Market,
  name: 'Cart' | 'Checkout' | 'MyOrders',
  cart: Partial<Record<Line, number>>,
  more?: () => Promise<unknown>,
) => ({
  signedInAs: person,
  route: { name },
  stored: { '@language': 'en', isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' },
  setUp: async () => {
    await askBackend('POST', '/dev/country', { countryCode: market });
    await askBackend('POST', '/dev/profile', { person, profile: { language: 'en' } });
    for (const [line, quantity] of Object.entries(cart)) {
      const itemId = productId(market, line as Line);
      await askShop(person, market, 'POST /ims/v1/carts', { itemId, quantity });
    }
    await more?.();
  },
});

export const saveAddress = (person: string, market: Market) => () =>
  askShop(person, market, `POST /ums/v1/users/${person}/address`, {
    ...wirasHome,
    country: market,
  });
export const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).last();

export const fill = async (page: Page, values: Record<string, string>) => {
  for (const [name, value] of Object.entries(values)) await field(page, name).fill(value);
};

export const choose = async (page: Page, choices: Record<string, string>) => {
  for (const [name, option] of Object.entries(choices)) {
    await click(page.getByRole('combobox', { name: new RegExp(`^${name},`) }));
    await click(page.getByRole('option', { name: option, exact: true }));
  }
};

/** The order button takes one press in two seconds. */
export const pressAgain = async (page: Page, name: string) => {
  await atRest();
  await button(page, name).click({ trial: true });
  await passTime(page, { seconds: 2 });
  await press(page, name);
};

export const applyCode = async (page: Page, code: string) => {
  await field(page, 'Promo code').fill(code);
  await press(page, 'Apply');
};

export const provider = (page: Page) => page.frameLocator('iframe[title="Payment"]');

/** The provider's page can't tell that the window around it, which has just come up, takes no press yet. */
export const pressAtProvider = async (page: Page, name: string) => {
  await button(page, 'Close').click({ trial: true });
  await click(provider(page).getByRole('button', { name }));
};

export const payWith = async (page: Page, card: string, amount: string) => {
  await pressAtProvider(page, card);
  await pressAtProvider(page, `Pay ${amount}`);
};

export const ORDER = 'POST /ims/v2/orders';
export const PAYMENT = 'POST /checkout/v2/payments/initiate';

const ORDERS = 'GET /ims/v1/orders';

/** The app learns which orders there were, and then not whether there is a new one. */
export const hideNewOrders = async () => {
  await fail(ORDERS, { times: 1, delay: 1 });
  return fail(ORDERS);
};

/** After that the app can look neither for a new order nor at it. */
export const hideOrders = async () => {
  const mends = [await hideNewOrders(), await fail('GET /ims/v1/orders/*')];
  return () => Promise.all(mends.map((mend) => mend()));
};

export const countOf = async (...requests: Parameters<typeof requestsTo>) =>
  (await requestsTo(...requests)).length;

/** The orders that this journey has made. */
export const newOrders = async (person: string, market: Market) =>
  ((await askShop(person, market, 'GET /ims/v1/orders')) ?? []).filter(
    ({ id }: { id: string }) => Number(id) > 100_500,
  );
