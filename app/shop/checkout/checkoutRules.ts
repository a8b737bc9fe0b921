import { CHECKOUT_VALIDATION_AMOUNT } from '@/core/constants/countries';
import { idText } from '@/core/records/Id';
import type { ServerAddress } from '@/core/records/User';
import type { ShopCart } from '@/core/store/slices/shop';
import { currencyOf } from '@/localization/currencies';

import { isSameSet, roundAmount, selectedRows } from '../cart/cartRules';
import type { PlacedOrder } from '../order/orderStates';
import { isPaidWhole } from './paymentMethods';
import type { PaymentMethod } from './paymentMethods';

/** What the screen showed when the button was pressed. */
export type OrderDraft = {
  cart: ShopCart;
  countryCode: string;
  method: PaymentMethod;
  /** The chosen address as the profile had it. */
  savedAddress?: ServerAddress;
  shippingAddress: ServerAddress;
  billingAddress: ServerAddress;
};

type Costs = Pick<OrderDraft, 'cart' | 'countryCode' | 'method'>;

const unroundedTotalOf = ({ cart, countryCode, method }: Costs) =>
  isPaidWhole(method, countryCode)
    ? cart.subTotal + cart.shippingCharges - Math.floor(roundAmount(cart.discountAmount))
    : cart.totalAmount;

export const totalOf = (costs: Costs) => roundAmount(unroundedTotalOf(costs));

/** A server may round the order alone, or only its discount: neither comes to a whole coin. */
export const costsAsShown = ({ totalAmount, currency }: PlacedOrder, draft: OrderDraft) => {
  const { decimals, usuallyWhole } = currencyOf(currency);
  const coin = decimals === 0 || usuallyWhole ? 1 : 0.01;
  // A little less than one, for what binary fractions take away: 74.71 - 74.7 is 0.00999999999999.
  return Math.abs(totalAmount - unroundedTotalOf(draft)) < coin - 0.001;
};

export const soldOutRows = (cart: ShopCart) =>
  selectedRows(cart).filter(({ isOutOfStock }) => isOutOfStock);

export const isAboveLimit = (cart: ShopCart, countryCode: string) =>
  roundAmount(cart.totalAmount) > (CHECKOUT_VALIDATION_AMOUNT[countryCode] ?? Infinity);

const linesOf = (cart: ShopCart) =>
  selectedRows(cart).map(({ productId, quantity, price }) => [productId, quantity, price].join());

/** Whether the server's cart is still what the person agreed to. */
export const isSamePurchase = (shown: ShopCart, fetched: ShopCart) =>
  idText(shown.cartId) === idText(fetched.cartId) &&
  shown.totalAmount === fetched.totalAmount &&
  isSameSet(linesOf(shown), linesOf(fetched));
