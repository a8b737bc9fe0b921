import { isId, sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { fieldOf, isRecord, listOf } from '@/core/records/readRecord';

import type {
  ListedCatalogueEntry,
  ServerTag,
  ShopCartItem,
  ShopCatalogue,
  ShopCatalogueEntry,
  ShopVariant,
  UpsellProduct,
} from './records';
import { SHOP_FILTER_TYPES } from './shopConstants';
import { isGiftOrVoucher } from './shopMappers';

/** The ids of the shop's pages by the names that links give them; of two with one name the first counts. */
export const pageIdsIn = (catalogue: unknown) =>
  new Map(
    listOf(catalogue, isRecord)
      .map(({ page, id }) => [fieldOf(page, 'code'), id])
      .filter((entry): entry is [string, Id] => typeof entry[0] === 'string' && isId(entry[1]))
      .reverse(),
  );

/** The variant that an entry opens with: one that can be bought, where there is one. */
export const getInitialVariant = (
  { variants }: Pick<ShopCatalogueEntry | ListedCatalogueEntry, 'variants'>,
  productId?: string,
): ShopVariant | undefined => {
  const all: readonly ShopVariant[] = [...variants.values()];
  const canBeShown = ({ isOutOfStock, color }: ShopVariant) => !isOutOfStock && Boolean(color);
  const wanted = all.find((variant) => sameId(variant.productId, productId)) ?? all[0];
  return wanted && canBeShown(wanted) ? wanted : (all.find(canBeShown) ?? wanted);
};

/** For each product key of a page the id of the variant to open with, in the colour where it comes in it. */
export const getInitialCatalogueVariants = (
  { catalogues = {} }: { readonly catalogues?: ShopCatalogue },
  color = '',
): Readonly<Record<string, string>> =>
  Object.fromEntries(
    Object.entries(catalogues).flatMap(([productKey, entry]) => {
      const variant = getInitialVariant(entry, entry.variantColorList[color]);
      return variant ? [[productKey, String(variant.productId)]] : [];
    }),
  );

/** The catalogue without gifts and vouchers, and without the entries that hold nothing else. */
export const getCataloguesToShow = (catalogue: ShopCatalogue): readonly ListedCatalogueEntry[] =>
  Object.values(catalogue).flatMap((entry) => {
    const variants = [...entry.variants.values()].filter(
      (variant) => variant.tags && !isGiftOrVoucher(variant),
    );
    return variants.length > 0 ? [{ ...entry, variants }] : [];
  });

/** Hides the categories of which this country sells nothing. */
export const getCountrySpecificFilterTags = (
  tags: readonly ServerTag[],
  tagMappedCatalogues: Readonly<Record<string, readonly ShopCatalogueEntry[]>>,
): readonly ServerTag[] =>
  tags.filter(
    ({ type, key }) =>
      type !== 'CATEGORY_TAG' ||
      key === SHOP_FILTER_TYPES.InvisibleBraces ||
      tagMappedCatalogues[key],
  );

/** What can still be offered beside what is in the cart. */
export const getFilteredUpsellProducts = (
  products: readonly UpsellProduct[],
  cartItems: ReadonlyMap<string, ShopCartItem>,
): readonly UpsellProduct[] => {
  const inCart = new Set([...cartItems.values()].map(({ sku }) => sku));
  return products.filter(
    ({ sku, configuration }) => !inCart.has(sku) && !configuration?.isOutOfStock,
  );
};
