import type { Id } from '@/core/records/Id';
import type { ShopBundleItem, ShopVariant } from '@/core/shop/records';
import { SINGLE_COLOR_PRODUCTS_KEY } from '@/core/shop/shopConstants';

/** A variant, an item of a bundle, or a row of the cart. */
export type CardItem = Partial<Omit<ShopVariant, 'items'>> & {
  readonly productId: Id;
  readonly items?: readonly ShopBundleItem[];
  readonly currency?: string;
  readonly quantity?: number;
  readonly isGift?: boolean;
};

type Identity = { readonly productId: Id; readonly productKey: string };
export type QuantityChoice = Identity & { readonly qty: number };
export type ColorChoice = Identity & { readonly color: string };

export const identityOf = ({ productId, productKey = '' }: CardItem): Identity => ({
  productId,
  productKey,
});

/** What comes in colours is sold out with its last colour; anything else by its own stock. */
export const isSoldOut = (
  item: { readonly isOutOfStock?: boolean } | undefined,
  colors: readonly string[],
  outOfStockColors: readonly string[],
): boolean =>
  colors.length > 0 ? outOfStockColors.length === colors.length : Boolean(item?.isOutOfStock);

export const hasColorChoice = (productKey = ''): boolean =>
  !SINGLE_COLOR_PRODUCTS_KEY.includes(productKey);
