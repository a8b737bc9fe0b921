import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { CreditCardIcon } from '@/components/icons/CreditCardIcon';
import { typography } from '@/components/text/typography';
import { marketOf } from '@/core/constants/markets';
import { PAYMENT_MODES } from '@/core/shop/shopConstants';
import type { PaymentMode } from '@/core/shop/shopConstants';
import type { TextKey } from '@/localization/translations';
import { paymentPage } from '@/platform/outside/payments/paymentPage';

type Market = ReturnType<typeof marketOf>;

type WayToPay = {
  icon: ReactNode;
  /** The server's name for it, in the orders. */
  mode: PaymentMode;
  /** The payment service charges a card once there is an order. Without, the order is all that it takes. */
  isCharged: boolean;
  isOffered: (market: Market) => boolean;
  /** Only whole amounts can be paid. */
  isWhole: (market: Market) => boolean;
};

/** By the key of its name, in the order of the choice. */
export const PAYMENT_METHODS = {
  cash_on_delivery: {
    icon: (
      <Text aria-hidden style={typography.strong}>
        $$
      </Text>
    ),
    mode: PAYMENT_MODES.COD,
    isCharged: false,
    isOffered: ({ hasCashOnDelivery }) => hasCashOnDelivery,
    isWhole: ({ isCashWhole }) => isCashWhole,
  },
  digital_payment: {
    icon: <CreditCardIcon width={22} />,
    mode: PAYMENT_MODES.Card,
    isCharged: true,
    isOffered: () => true,
    isWhole: () => false,
  },
} as const satisfies Readonly<Partial<Record<TextKey, WayToPay>>>;

export type PaymentMethod = keyof typeof PAYMENT_METHODS;

const isWay = (name: string): name is PaymentMethod => Object.hasOwn(PAYMENT_METHODS, name);
const allWays = Object.keys(PAYMENT_METHODS).filter(isWay);

export const paymentMethodsIn = (countryCode: string) =>
  allWays.filter((method) => PAYMENT_METHODS[method].isOffered(marketOf(countryCode)));

export const canPayBy = (method: PaymentMethod) =>
  !PAYMENT_METHODS[method].isCharged || paymentPage() !== '';

/** Without the payment service, only who can pay on delivery can buy. */
export const canPayIn = (countryCode: string) => paymentMethodsIn(countryCode).some(canPayBy);

export const isPaidWhole = (method: PaymentMethod, countryCode: string) =>
  PAYMENT_METHODS[method].isWhole(marketOf(countryCode));

/** What an order was paid by. */
export const methodOf = (mode: string | undefined) =>
  allWays.find((method) => PAYMENT_METHODS[method].mode === mode);
