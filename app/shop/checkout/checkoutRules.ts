import { marketOf } from '@/core/constants/markets';
import type { ServerAddress } from '@/core/records/User';
import { PAYMENT_MODES } from '@/core/shop/shopConstants';
import type { ShopCart } from '@/core/store/slices/shop';
import { hasService } from '@/platform/outside/standIns';

import { roundAmount, selectedRows } from '../cart/cartRules';
import { PAYMENT_METHODS } from './checkoutConstants';
import type { PaymentMethod } from './checkoutConstants';

/** What the screen showed when the button was pressed. */
export type OrderDraft = {
  cart: ShopCart;
  countryCode: string;
  method: PaymentMethod;
  shippingAddress: ServerAddress;
  billingAddress: ServerAddress;
};

export const paymentMethodsIn = (countryCode: string): readonly PaymentMethod[] =>
  marketOf(countryCode).hasCashOnDelivery
    ? [PAYMENT_METHODS.CashOnDelivery, PAYMENT_METHODS.DigitalPayment]
    : [PAYMENT_METHODS.DigitalPayment];

export const isCash = (method: PaymentMethod) => method === PAYMENT_METHODS.CashOnDelivery;

/** Cards are taken by the payment service. */
export const canPayBy = (method: PaymentMethod) => isCash(method) || hasService('payments');

export const paymentModeOf = (method: PaymentMethod) =>
  isCash(method) ? PAYMENT_MODES.COD : PAYMENT_MODES.Card;

export const totalOf = ({
  cart,
  countryCode,
  method,
}: Pick<OrderDraft, 'cart' | 'countryCode' | 'method'>) =>
  marketOf(countryCode).isCashWhole && isCash(method)
    ? roundAmount(cart.subTotal + cart.shippingCharges - Math.floor(cart.discountAmount))
    : cart.totalAmount;

export const soldOutRows = (cart: ShopCart) =>
  selectedRows(cart).filter(({ isOutOfStock }) => isOutOfStock);

export const isAboveLimit = (cart: ShopCart, countryCode: string) =>
  cart.totalAmount > marketOf(countryCode).highestOrder;

const linesOf = (cart: ShopCart) =>
  selectedRows(cart).map(({ productId, quantity, price }) => [productId, quantity, price].join());

const isSameSet = (one: readonly string[], other: readonly string[]) =>
  one.length === other.length && one.every((each) => other.includes(each));

/** Whether the server's cart is still what the person agreed to. */
export const isSamePurchase = (shown: ShopCart, fetched: ShopCart) =>
  shown.cartId === fetched.cartId &&
  shown.totalAmount === fetched.totalAmount &&
  isSameSet(linesOf(shown), linesOf(fetched));
