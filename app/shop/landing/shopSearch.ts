import type { SettingsProduct } from '@/core/records/Settings';
import type { ListedCatalogueEntry, ShopCatalogueEntry, ShopVariant } from '@/core/shop/records';
import { INVISIBLE_BRACES_CATEGORY_ID, SHOP_FILTER_TYPES } from '@/core/shop/shopConstants';
import { withoutAccents } from '@/localization/formatters';
import { findText, translations } from '@/localization/translations';

export type Entry = ShopCatalogueEntry | ListedCatalogueEntry;

/** The aligner treatment as an entry of the catalogue, which does not hold it. Without its id where the settings lack it. */
export const getAlignerProductData = (
  products: readonly SettingsProduct[],
  currency: string,
): ShopCatalogueEntry => {
  const product = products.find(({ id }) => id === INVISIBLE_BRACES_CATEGORY_ID);
  const variant: ShopVariant = {
    productId: '1',
    // The settings may give their prices as texts.
    price: Number(product?.on_discount ? product.discounted_price : product?.price),
    strikeoutPrice: product?.on_discount ? Number(product.price) : undefined,
    tileImages: [{ imageUrl: product?.image_url }],
    landscapeImages: [],
    portraitImages: [],
    items: [],
  };
  return {
    categoryId: product?.id ?? '',
    name: product && findText(product.id),
    currency,
    variants: new Map([[String(variant.productId), variant]]),
    productName: translations.shop_invisible_braces_aligners,
    tradeMark: translations.shop_invisible_braces_trademark,
    rating: { average: 4.8, count: '500+' },
    productKey: '',
    cardTags: {},
    colors: [],
    outOfStockColors: [],
    variantColorList: {},
    isExpandableBundle: false,
    productOOSMessage: [],
  };
};

export type Assortment = {
  aligner: ShopCatalogueEntry;
  catalogue: readonly ListedCatalogueEntry[];
  byTag: Readonly<Record<string, readonly ShopCatalogueEntry[]>>;
};

export const getProductsByTag = (
  { aligner, catalogue, byTag }: Assortment,
  tag: string,
): readonly Entry[] => {
  if (tag === SHOP_FILTER_TYPES.All) return [aligner, ...catalogue];
  const hasAligner = tag === SHOP_FILTER_TYPES.InvisibleBraces && aligner.categoryId !== '';
  return [...(hasAligner ? [aligner] : []), ...(byTag[tag] ?? [])];
};

export const searchProducts = (entries: readonly Entry[], text: string) => {
  // A phone's keyboard adds a blank to a word that it completes.
  const wanted = withoutAccents(text.trim());
  return entries.filter(({ name, category, description }) =>
    [name, category, description].some(
      (field) => field !== undefined && withoutAccents(field).includes(wanted),
    ),
  );
};

/** Two bestsellers, for a search that found nothing. */
export const pickSuggestions = ({ byTag }: Assortment): readonly Entry[] => {
  const left = [...(byTag.BESTSELLER ?? [])];
  const drawOne = () => left.splice(Math.floor(Math.random() * left.length), 1);
  return [...drawOne(), ...drawOne()];
};
