export const CHECKOUT_SECTIONS = {
  CART_SECTION: 'cart',
  SHIPPING_SECTION: 'shipping',
  PAYMENT_SECTION: 'payment',
} as const;
export type CheckoutSection = (typeof CHECKOUT_SECTIONS)[keyof typeof CHECKOUT_SECTIONS];

export const CHECKOUT_ALERT_TYPES = {
  TOTAL_EXCEEDED: 'TOTAL_EXCEEDED',
  OOS: 'OOS',
  EXIT_TO: 'EXIT_TO',
} as const;
export type CheckoutAlertType = keyof typeof CHECKOUT_ALERT_TYPES;
