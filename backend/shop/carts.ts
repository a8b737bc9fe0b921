/*
 * Keeps one cart per person and market, and works out its price anew whenever it is read. A stored
 * cart holds only product ids, quantities, statuses and coupon codes; prices, shipping, discounts
 * and gifts come from the catalogue and the rules here. Changes are checked in full before they
 * are written, so a refused request leaves the cart as it was. Checkout compares the ordered lines
 * with the priced cart and afterwards clears what was ordered.
 */
import { randomUUID } from 'node:crypto';

import type { Market, Person } from '../people';
import { listIn, numberIn, oneOfIn, textIn, textsIn } from '../readers';
import { fieldsOf, perPerson, refuse } from '../service';
import { allProducts, productWith } from './catalogue';
import type { Product } from './catalogue';
import { priceIn, rounded } from './market';
import type { Shop } from './market';

/**
 * The most units of one product in a cart, however much is in stock.
 */
const mostUnits = 10;

const statuses = ['Active', 'InActive'] as const;
type Status = (typeof statuses)[number];

/**
 * InActive rows stay in the cart but count neither for the price nor for the order.
 */
type Row = { productId: string; quantity: number; status: Status };
type Cart = { id: string; rows: Row[]; couponCodes: string[] };

/**
 * Keyed by market, so a person who switches shops finds the other cart unchanged.
 */
const carts = perPerson(() => new Map<Market, Cart>());

/** In Singapore dollars. */
const shippingFee = 5;
const freeShippingFrom = 60;
export const giftFrom = 150;

type Amounts = { subTotal: number; shipping: number };
/**
 * The least subtotal is in Singapore dollars and converted before use, while discount works on
 * amounts already in the market's currency.
 */
type Coupon = { least?: number; discount: (amounts: Amounts) => number };

const coupons: Record<string, Coupon> = {
  SMILE10: { discount: ({ subTotal }) => subTotal * 0.1 },
  WELCOME5: { discount: ({ subTotal }) => subTotal * 0.05 },
  FREESHIP: { discount: ({ shipping }) => shipping },
  BIGSMILE: { least: 200, discount: ({ subTotal }) => subTotal * 0.2 },
};

const refuseSoldOut = () => refuse(409, 'This item is sold out', 'ITEM_OUT_OF_STOCK');

const checkQuantity = (product: Product, quantity: number) => {
  if (quantity < 1) refuse(400, 'quantity must be at least 1');
  if (quantity > mostUnits || quantity > product.availableQuantity)
    refuse(400, 'Item quantity exceeded', 'CART_ITEM_QUANTITY_EXCEEDED');
};

/** Gifts come by themselves and vouchers from a partner. */
const checkForSale = ({ tags }: Product) =>
  tags.some((tag) => tag === 'GWP' || tag === 'KLOOK') && refuse(400, 'This item is not for sale');

const addRow = (shop: Shop, cart: Cart, productId: string, units: number) => {
  const product = productWith(shop, productId);
  checkForSale(product);
  if (product.configuration.isOutOfStock) refuseSoldOut();
  const row = cart.rows.find((each) => each.productId === productId);
  // The added units are checked alone as well, or adding -2 to a row of 5 would pass as a total of
  // 3.
  checkQuantity(product, units);
  // Counts what is already there: 8 in the cart and 3 more make 11, which is over the limit of 10.
  checkQuantity(product, (row?.quantity ?? 0) + units);
  if (row) row.quantity += units;
  else cart.rows.push({ productId, quantity: units, status: 'Active' });
};

export const createCart = (person: Person, shop: Shop, body: unknown): string => {
  const fields = fieldsOf(body);
  const held = carts.of(person).get(shop.market);
  const cart = held ?? { id: randomUUID(), rows: [], couponCodes: [] };
  addRow(shop, cart, textIn(fields, 'itemId'), numberIn(fields, 'quantity'));
  // Stored only after addRow has passed, so a refused first item leaves no empty cart behind.
  carts.of(person).set(shop.market, cart);
  return cart.id;
};

const cartWith = (person: Person, { market }: Shop, id: string): Cart => {
  const cart = carts.of(person).get(market);
  // The id must be that of the cart in this market; a cart from another shop is not found.
  return cart?.id === id ? cart : refuse(404, 'No such cart');
};

export const changeCart = (person: Person, shop: Shop, body: unknown) => {
  const fields = fieldsOf(body);
  const cart = cartWith(person, shop, textIn(fields, 'id'));
  const productId = textIn(fields, 'itemId');
  const quantity = numberIn(fields, 'quantity');
  const action = oneOfIn(fields, 'action', ['ADD_ITEM', 'UPDATE_ITEM', 'REMOVE_ITEM']);
  if (action === 'ADD_ITEM') {
    addRow(shop, cart, productId, quantity);
    return;
  }
  const row =
    cart.rows.find((each) => each.productId === productId) ?? refuse(404, 'Not in the cart');
  if (action === 'REMOVE_ITEM') {
    cart.rows = cart.rows.filter((each) => each !== row);
    return;
  }
  const status = fields.status === undefined ? row.status : oneOfIn(fields, 'status', statuses);
  const product = productWith(shop, productId);
  // What is sold out can still be left out of checkout.
  if (status === 'Active' && product.configuration.isOutOfStock) refuseSoldOut();
  // An unchanged quantity is not checked again, so a row can still change its status after stock
  // has fallen below it.
  if (quantity !== row.quantity) checkQuantity(product, quantity);
  Object.assign(row, { quantity, status });
};

type PricedRow = { item: Product; status: Status; quantity: number };

/** A cart that is worth enough brings a gift. */
const giftFor = (shop: Shop, worth: number): PricedRow[] =>
  worth >= priceIn(shop.market, giftFrom)
    ? allProducts(shop)
        .filter(({ tags }) => tags.includes('GWP'))
        .map((item) => ({ item, status: 'Active', quantity: 1 }))
    : [];

/**
 * Shared by everybody without a cart, so it must only be read, never changed.
 */
const emptyCart: Cart = { id: '', rows: [], couponCodes: [] };

const priced = (shop: Shop, cart: Cart) => {
  const rows = cart.rows.map(({ productId, ...row }): PricedRow => ({
    item: productWith(shop, productId),
    ...row,
  }));
  const chosen = rows.filter(({ status }) => status === 'Active');
  const subTotal = rounded(
    chosen.reduce((sum, { item, quantity }) => sum + item.price * quantity, 0),
  );
  // In Singapore, a subtotal of exactly 60 already ships free. With nothing chosen there is no fee
  // either.
  const isFree = chosen.length === 0 || subTotal >= priceIn(shop.market, freeShippingFrom);
  const shipping = isFree ? 0 : priceIn(shop.market, shippingFee);
  // A code whose least subtotal is no longer reached gives no discount but stays on the cart, so
  // it counts again once the cart is worth enough.
  const applied = cart.couponCodes.flatMap((couponCode) => {
    const coupon = coupons[couponCode];
    if (!coupon || chosen.length === 0) return [];
    if (subTotal < priceIn(shop.market, coupon.least ?? 0)) return [];
    const couponDiscount = rounded(coupon.discount({ subTotal, shipping }));
    return [{ id: `coupon-${couponCode.toLowerCase()}`, couponCode, couponDiscount }];
  });
  const discount = applied.reduce((sum, { couponDiscount }) => sum + couponDiscount, 0);
  // Coupons add up but never exceed what is to be paid. In Singapore, 40 with a fee of 5, SMILE10
  // and FREESHIP gives 4 + 5 = 9 off, so 36 is left.
  const discountAmount = rounded(Math.min(discount, subTotal + shipping));
  // The gift depends on the worth after discounts: 160 less 10% is 144, below 150, so none comes.
  // It joins the items after the sums are made and adds nothing to the total.
  return {
    id: cart.id || null,
    country: shop.market,
    coupons: applied,
    discountAmount,
    items: [...rows, ...giftFor(shop, subTotal - discountAmount)],
    shippingCharges: shipping,
    subTotal,
    totalAmount: rounded(subTotal + shipping - discountAmount),
  };
};

export type PricedCart = ReturnType<typeof priced>;

/** Before anything was put into it, a cart is empty and has no id. */
export const cartOf = (person: Person, shop: Shop): PricedCart =>
  priced(shop, carts.of(person).get(shop.market) ?? emptyCart);

/** Every line that is to be ordered, as the request lists them, must be what the cart holds. */
export const checkLines = (cart: PricedCart, lines: unknown[]) => {
  // A gift is Active too, so the request has to list it among its lines.
  const chosen = cart.items.filter(({ status }) => status === 'Active');
  const isSame = lines
    .map(fieldsOf)
    .every(({ productId, orderedQuantity, price, sku }) =>
      chosen.some(
        ({ item, quantity }) =>
          item.id === productId &&
          quantity === orderedQuantity &&
          item.price === price &&
          item.sku === sku,
      ),
    );
  // The length is compared because a shorter list, even an empty one, would pass the check of each
  // line.
  if (!isSame || lines.length !== chosen.length) refuse(409, 'The cart has changed');
  return chosen;
};

/** Puts exactly these codes on the cart, or leaves it as it was where one does not fit. */
export const applyCoupons = (person: Person, shop: Shop, body: unknown) => {
  const fields = fieldsOf(body);
  const cart = cartWith(person, shop, textIn(fields, 'cartId'));
  const codes = textsIn(fields, 'couponCodes').map((code) => code.trim().toUpperCase());
  const before = cartOf(person, shop);
  checkLines(before, listIn(fields, 'items'));
  for (const code of codes) {
    const coupon = coupons[code] ?? refuse(404, 'Coupon not found', 'CPN_ERR');
    if (before.subTotal < priceIn(shop.market, coupon.least ?? 0))
      refuse(400, 'The cart is worth too little for this coupon', 'CPN_MIN_AMOUNT');
  }
  // Codes were trimmed and put in capitals before, so smile10 and SMILE10 count as the same
  // coupon.
  if (new Set(codes).size !== codes.length)
    refuse(400, 'The coupon is already applied', 'CPN_APPLIED');
  // Replaces the former codes, so an empty list takes all coupons off.
  cart.couponCodes = codes;
  const { coupons: applied, discountAmount } = cartOf(person, shop);
  return { coupons: applied, discountAmount };
};

/** What was ordered leaves the cart; what was left out of checkout stays. */
export const emptyOrdered = (person: Person, shop: Shop, cartId: string) => {
  const cart = cartWith(person, shop, cartId);
  // Keeps the cart and its id, so rows left out of checkout can be ordered later; the coupons have
  // to be entered again.
  cart.rows = cart.rows.filter(({ status }) => status !== 'Active');
  cart.couponCodes = [];
};
