import { idIn } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { amountOr, fieldOf, textOr } from '@/core/records/readRecord';
import { readList } from '@/core/records/recordReader';
import { readServerAddress } from '@/core/records/User';
import type { ServerAddress } from '@/core/records/User';
import { getCart, getUserDetails } from '@/core/requests/CoreApi';
import { apiCall } from '@/core/requests/apiCall';
import type { ExtraPayload } from '@/core/requests/apiCall';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { silent, withAlert } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';

import { fetchShopQueryParams } from './shopMarket';

/** The saved addresses; one that was just added stands last. */
const readAddresses = (body: unknown) => ({
  data: {
    shippingAddresses: readList(
      fieldOf(fieldOf(body, 'data'), 'shippingAddresses'),
      readServerAddress,
    ),
  },
});

export const addShippingAddress = async (
  userId: string,
  address: ServerAddress,
  extraPayload: ExtraPayload = withAlert,
) => {
  const result = await apiCall(
    {
      API_CALL: { method: 'POST', data: address },
      TYPES: phasesOf('PROFILE_ADD_ADDRESS'),
      url: `/users/${encodeURIComponent(userId)}/address?${await fetchShopQueryParams()}`,
      service: 'UMS',
      extraPayload,
    },
    readAddresses,
  );
  await getUserDetails(extraPayload);
  return result;
};

export const updateShippingAddress = async (
  userId: string,
  addressId: string,
  address: ServerAddress,
) => {
  const path = `/users/${encodeURIComponent(userId)}/address/${encodeURIComponent(addressId)}`;
  const result = await apiCall(
    {
      API_CALL: { method: 'PUT', data: address },
      TYPES: phasesOf('PROFILE_UPDATE_ADDRESS'),
      url: `${path}?${await fetchShopQueryParams()}`,
      service: 'UMS',
      extraPayload: withAlert,
    },
    readAddresses,
  );
  await getUserDetails(silent);
  return result;
};

type CouponValidation = {
  /** The rows selected for checkout. */
  items: readonly {
    productId: Id;
    productName?: string;
    price: number;
    orderedQuantity: number;
    sku?: string;
  }[];
  shippingCharges: number;
  totalAmount: number;
  /** All codes that the cart is to hold. */
  couponCodes: readonly string[];
  cartId?: Id;
};

/** Puts these codes on the cart, in place of those it had. */
export const validateCoupon = async (data: CouponValidation) => {
  const result = await apiCall(
    {
      API_CALL: { method: 'POST', data },
      TYPES: phasesOf('SHOP_CART_APPLY_COUPON'),
      url: `/coupon/validate?${await fetchShopQueryParams()}`,
      service: 'COUPON',
      extraPayload: silent,
    },
    (body) => ({ discountAmount: amountOr(fieldOf(body, 'discountAmount'), undefined) }),
  );
  if (!isErrorRecord(result)) await getCart();
  return result;
};

export const createClientPaymentToken = (
  data: {
    amount: number;
    currencyCode: string;
    customerId: Id;
    orderId?: Id;
  },
  extraPayload: ExtraPayload = withAlert,
) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data },
      TYPES: phasesOf('PAYMENT_TOKEN_CREATE'),
      url: '/payments/client-token',
      service: 'PAYMENT',
      extraPayload,
    },
    (body) => ({ clientToken: textOr(fieldOf(body, 'clientToken'), undefined) }),
  );

/** How far a payment is. A pending one goes on with `resumeSession`. */
const readPayment = (body: unknown) => ({
  paymentId: idIn(fieldOf(body, 'paymentId')),
  status: textOr(fieldOf(body, 'status'), undefined),
  resumeToken: textOr(fieldOf(body, 'resumeToken'), undefined),
});

export const createPayment = (
  data: {
    currency: string;
    orderId: Id;
    paymentMethodToken: string;
    paymentMethod: string;
  },
  extraPayload: ExtraPayload = withAlert,
) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data },
      TYPES: phasesOf('PAYMENT_CREATE'),
      url: '/payments/initiate',
      service: 'PAYMENT',
      extraPayload,
    },
    readPayment,
  );

export const resumeSession = (
  {
    resumeToken,
    paymentId,
  }: {
    resumeToken: string;
    paymentId: Id;
  },
  extraPayload: ExtraPayload = withAlert,
) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data: { resumeToken, transactionId: paymentId } },
      TYPES: phasesOf('PAYMENT_RESUME'),
      url: '/payments/resume',
      service: 'PAYMENT',
      extraPayload,
    },
    readPayment,
  );
