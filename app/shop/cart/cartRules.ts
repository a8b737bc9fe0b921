import type { ShopCartItem } from '@/core/shop/records';
import { CART_PRODUCT_STATUSES } from '@/core/shop/shopConstants';
import type { ShopCart } from '@/core/store/slices/shop';
import { formatString, translations } from '@/localization/translations';

/** Without what binary fractions add: 24.9 × 3 is 74.69999999999999. */
export const roundAmount = (amount: number) => Math.round(amount * 100) / 100;

export const isSelected = ({ status }: ShopCartItem) => status === CART_PRODUCT_STATUSES.Active;

/** A gift comes and goes by itself. */
export const isSelectable = ({ isGift, isOutOfStock }: ShopCartItem) => !isGift && !isOutOfStock;

export const rowsOf = ({ items }: ShopCart) => [...items.values()];

export const selectedRows = (cart: ShopCart) => rowsOf(cart).filter(isSelected);

export const isAllSelected = (cart: ShopCart) => {
  const rows = rowsOf(cart).filter(isSelectable);
  return rows.length > 0 && rows.every(isSelected);
};

/** Of rows written as texts: the same ones, in whatever order. */
export const isSameSet = (one: readonly string[], other: readonly string[]) =>
  one.length === other.length && one.every((each) => other.includes(each));

/** What counts towards the free gift. */
export const giftAmountOf = ({ totalAmount, shippingCharges }: ShopCart) =>
  roundAmount(totalAmount - shippingCharges);

export const getCouponValidationData = (rows: readonly ShopCartItem[]) => ({
  items: rows.map(({ productId, name, price, quantity, sku }) => ({
    productId,
    productName: name,
    price,
    orderedQuantity: quantity,
    sku,
  })),
  totalAmount: roundAmount(rows.reduce((sum, { price, quantity }) => sum + price * quantity, 0)),
});

export const itemCountText = (count: number) =>
  formatString(
    count === 1 ? translations.order_quantity_singular : translations.order_quantity,
    count,
  );
