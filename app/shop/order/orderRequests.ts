import { idIn } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { amountOr, fieldOf, textOr } from '@/core/records/readRecord';
import type { ServerAddress, User } from '@/core/records/User';
import { isBody } from '@/core/requests/answers';
import { apiCall } from '@/core/requests/apiCall';
import { getCart } from '@/core/requests/CoreApi';
import { silent } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';
import type { ShopCartItem, ShopCoupon } from '@/core/shop/records';
import { fetchShopQueryParams } from '@/core/shop/shopMarket';
import { store } from '@/core/store/store';

import { getCouponValidationData } from '../cart/cartRules';
import type { PlacedOrder } from './orderStates';

export const readOrderReply = (body: unknown): PlacedOrder | undefined => {
  const id = idIn(fieldOf(body, 'id'));
  if (!id) return undefined;
  return {
    id,
    // The list of orders does not name the customer: that is the e-mail address, as in the order itself.
    customerId: idIn(fieldOf(body, 'customerId')) ?? store.getState().auth.user.email ?? '',
    currency: textOr(fieldOf(body, 'currency'), ''),
    totalAmount: amountOr(fieldOf(body, 'totalAmount'), 0),
  };
};

type Order = {
  user: User;
  cartId?: Id;
  cartItems: readonly ShopCartItem[];
  cartSubTotal: number;
  coupons: readonly ShopCoupon[];
  paymentMethod: string;
  shippingAddress: ServerAddress;
  billingAddress: ServerAddress;
};

/** A reply without an id gives nothing. A failure is the caller's to tell: the order may exist. */
export const createOrder = async ({ user, cartItems, cartSubTotal, coupons, ...order }: Order) => {
  const { email, firstName, lastName, phoneNumber, isdCode } = user;
  const result = await apiCall(
    {
      API_CALL: {
        method: 'POST',
        data: {
          ...order,
          customer: {
            customerId: email,
            firstName,
            lastName,
            email,
            customerPhone1: phoneNumber,
            isdCode,
          },
          channel: 'App',
          items: getCouponValidationData(cartItems).items,
          couponIds: coupons.map(({ id }) => id),
          // The server adds shipping and takes the coupons off.
          totalAmount: cartSubTotal,
        },
      },
      TYPES: phasesOf('SHOP_ORDER_CREATE'),
      url: `/orders?${await fetchShopQueryParams()}`,
      service: 'IMS_V2',
      extraPayload: silent,
    },
    readOrderReply,
  );
  if (result && isBody(result)) void getCart();
  return result;
};
