import { Colors } from '@/core/constants/Colors';

/** The colour shown for a product's colour label. */
export const SHOP_PRODUCTS_COLORS: Readonly<Record<string, string>> = {
  BLACK: '#282829',
  BLUE: '#81C6E4',
  GREEN: '#A2D6CA',
  PINK: '#F1BDC8',
  WHITE: '#FFFFFF',
};

export const PRODUCT_COLOR_LABELS: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(SHOP_PRODUCTS_COLORS).map(([label, code]) => [code, label]),
);

/** Where the quantity stepper stops. The server has the last word. */
export const MAX_QTY_TO_BE_ORDERED = 10;
export const NO_OF_ITEMS_REQD_FOR_BUNDLE_EXPANSION = 3;

/** Keys of the texts on the stock chips. */
export const OUT_OF_STOCK_MESSAGE = 'sold_out';
export const LOW_STOCK_MESSAGE = 'limited_stock';

/** Milliseconds. */
export const ADDED_TO_CART_POPUP_TIMEOUT = 3000;
export const COUPON_APPLIED_MESSAGE_TIMEOUT = 3000;

/** Other statuses of an order keep the colour of the text around them. */
export const STATUS_COLOR: Readonly<Record<string, string>> = {
  Cancelled: Colors.ALIZARIN,
  Delivered: Colors.DEEP_SEA,
};

/** Products that come in one colour only: there is nothing to pick. */
export const SINGLE_COLOR_PRODUCTS_KEY: readonly string[] = ['LUMFRESH_FLOSS'];

export const SHOP_FILTER_TYPES = { All: 'ALL', InvisibleBraces: 'INVISIBLE_BRACES' } as const;
export const INVISIBLE_BRACES_CATEGORY_ID = 'invisible_braces';

export const ADDRESS_TYPES = { Billing: 'billing', Shipping: 'shipping' } as const;
/** Keys of the titles over an address. */
export const ADDRESS_TITLE = {
  Shipping: 'shipping_address',
  Billing: 'billing_address',
} as const;

export const CART_PRODUCT_STATUSES = { Active: 'Active', InActive: 'InActive' } as const;
export type CartProductStatus = (typeof CART_PRODUCT_STATUSES)[keyof typeof CART_PRODUCT_STATUSES];

export const CART_ACTIONS = {
  AddItem: 'ADD_ITEM',
  UpdateItem: 'UPDATE_ITEM',
  RemoveItem: 'REMOVE_ITEM',
} as const;
export type CartAction = (typeof CART_ACTIONS)[keyof typeof CART_ACTIONS];

/** Free gifts, and vouchers sold by a partner: neither is listed. */
export const PRODUCT_TAGS = { GWP: 'GWP', KLOOK: 'KLOOK' } as const;

/** The server's names for the ways to pay, in the orders. */
export const PAYMENT_MODES = { COD: 'COD', Card: 'card' } as const;
export type PaymentMode = (typeof PAYMENT_MODES)[keyof typeof PAYMENT_MODES];

export const PAYMENT_STATUSES = {
  Cancelled: 'CANCELLED',
  Declined: 'DECLINED',
  Failed: 'FAILED',
  Pending: 'PENDING',
} as const;
/** The payment has ended, and nothing was charged. */
export const TOKENIZE_ERROR_TYPES: readonly string[] = [
  PAYMENT_STATUSES.Cancelled,
  PAYMENT_STATUSES.Declined,
  PAYMENT_STATUSES.Failed,
];

export const PAYMENT_INSTRUMENTS = {
  Amex: 'AMEX',
  MasterCard: 'MASTERCARD',
  Visa: 'VISA',
} as const;
