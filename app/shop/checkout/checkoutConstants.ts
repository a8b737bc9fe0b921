export const CHECKOUT_SECTIONS = {
  CART_SECTION: 'cart',
  SHIPPING_SECTION: 'shipping',
  PAYMENT_SECTION: 'payment',
} as const;
export type CheckoutSection = (typeof CHECKOUT_SECTIONS)[keyof typeof CHECKOUT_SECTIONS];

/** Each is also the key of the method's name. */
export const PAYMENT_METHODS = {
  DigitalPayment: 'digital_payment',
  CashOnDelivery: 'cash_on_delivery',
} as const;
export type PaymentMethod = (typeof PAYMENT_METHODS)[keyof typeof PAYMENT_METHODS];

export const CHECKOUT_ALERT_TYPES = {
  TOTAL_EXCEEDED: 'TOTAL_EXCEEDED',
  OOS: 'OOS',
  EXIT_TO: 'EXIT_TO',
} as const;
export type CheckoutAlertType = keyof typeof CHECKOUT_ALERT_TYPES;
