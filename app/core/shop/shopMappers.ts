import { fieldOf, textOr } from '@/core/records/readRecord';
import { readList } from '@/core/records/recordReader';
import { translations } from '@/localization/translations';

import { readServerOrder, readUpsellProduct } from './records';
import type {
  CatalogueFacts,
  ServerCartRow,
  ServerCatalogue,
  ServerOrder,
  ServerOrderCoupon,
  ServerOrderItem,
  ServerProduct,
  ShopBundleItem,
  ShopCardTag,
  ShopCartItem,
  ShopCatalogueEntry,
  ShopCoupon,
  ShopOrder,
  ShopOrderItem,
  ShopOrders,
  ShopProduct,
  ShopProducts,
  ShopVariant,
  StockState,
} from './records';
import {
  CART_PRODUCT_STATUSES,
  NO_OF_ITEMS_REQD_FOR_BUNDLE_EXPANSION,
  PRODUCT_COLOR_LABELS,
  PRODUCT_TAGS,
  SHOP_PRODUCTS_COLORS,
} from './shopConstants';

/** The code of a colour label; of a two-tone label both codes, joined by "_". */
export const getColorCode = (label?: string): string | undefined => {
  const [first, second] = (label ?? '').split('_').map((part) => SHOP_PRODUCTS_COLORS[part]);
  if (!label?.includes('_')) return first;
  return first && second ? `${first}_${second}` : undefined;
};

/** The label of a colour code; of a two-tone code both labels, joined by "_". */
export const colorLabelOf = (code: string): string =>
  code
    .split('_')
    .map((part) => PRODUCT_COLOR_LABELS[part] ?? part)
    .join('_');

/** A colour's name in the person's language, of a two-tone one both names. */
export const getColorLabel = (label: string): string =>
  label
    .split('_')
    .slice(0, 2)
    .map((part) => textOr(fieldOf(translations, part), part))
    .join('/');

type Tagged = { readonly tags?: readonly string[] };

export const checkIsGiftProduct = (product?: Tagged): boolean =>
  product?.tags?.includes(PRODUCT_TAGS.GWP) ?? false;

export const isGiftOrVoucher = (product?: Tagged): boolean =>
  checkIsGiftProduct(product) || (product?.tags?.includes(PRODUCT_TAGS.KLOOK) ?? false);

/** The server sends "" for no message. */
const stockOf = ({ configuration }: ServerProduct): StockState => ({
  isOutOfStock: configuration?.isOutOfStock,
  outOfStockMessage: configuration?.outOfStockMessage || undefined,
  isLowStock: configuration?.isLowStock,
  lowStockMessage: configuration?.lowStockMessage || undefined,
});

const formatProduct = (product: ServerProduct) => ({
  productId: product.id,
  name: product.name,
  price: product.price ?? 0,
  description: product.quantity,
  discountLabel: product.configuration?.discountLabel,
  color: getColorCode(product.color),
  colorLabel: product.color,
  productKey: product.productKey,
  isBundle: product.isBundle,
  strikeoutPrice: product.configuration?.strikeoutPrice,
  landscapeImages: product.configuration?.landscapeImages ?? [],
  tileImages: product.configuration?.tileImages ?? [],
  portraitImages: product.configuration?.portraitImages ?? [],
  sku: product.sku,
  tags: product.tags,
});

const formatProductItems = ({ items }: ServerProduct): readonly ShopBundleItem[] =>
  (items ?? []).flatMap(({ product, quantity }) =>
    product ? [{ ...formatProduct(product), quantity }] : [],
  );

const formatVariant = (product: ServerProduct, productKey: string): ShopVariant => ({
  ...formatProduct(product),
  ...stockOf(product),
  productKey,
  items: formatProductItems(product),
});

/** The products of a catalogue. A colour stands for all its variants: it is gone with the last. */
export const mapProductVariants = (
  catalogue: ServerCatalogue,
  facts: CatalogueFacts,
  withProducts: boolean,
) => {
  const list = (catalogue.variants ?? []).flatMap(({ product }) =>
    product ? [formatVariant(product, facts.productKey)] : [],
  );
  const colors = [...new Set(list.flatMap(({ color }) => color ?? []))].map((color) => {
    const variants = list.filter((variant) => variant.color === color);
    const inStock = variants.filter(({ isOutOfStock }) => !isOutOfStock);
    return { color, isGone: inStock.length === 0, shown: inStock.at(-1) ?? variants.at(-1) };
  });
  return {
    products: new Map(
      withProducts
        ? list.map((variant): [string, ShopProduct] => [
            String(variant.productId),
            { ...variant, ...facts, name: catalogue.name || variant.name },
          ])
        : [],
    ),
    variants: new Map(list.map((variant) => [String(variant.productId), variant])),
    variantColorList: Object.fromEntries(
      colors.flatMap(({ color, shown }) => (shown ? [[color, String(shown.productId)]] : [])),
    ),
    outOfStockColors: colors.filter(({ isGone }) => isGone).map(({ color }) => color),
    productOOSMessage: list.flatMap(({ isOutOfStock, outOfStockMessage }) =>
      isOutOfStock && outOfStockMessage ? [outOfStockMessage] : [],
    ),
    isExpandableBundle: list.some(
      ({ items }) => items.length >= NO_OF_ITEMS_REQD_FOR_BUNDLE_EXPANSION,
    ),
  };
};

const factsOf = (catalogue: ServerCatalogue): CatalogueFacts => ({
  categoryId: catalogue.id,
  name: catalogue.name || catalogue.variants?.[0]?.product?.name,
  category: catalogue.category,
  productKey: `${catalogue.category}_${catalogue.subCategory}`,
  countryCode: catalogue.countryCode,
  currency: catalogue.currency,
  description: catalogue.description,
  quantity: catalogue.quantity,
  cardTags: {},
  page: catalogue.page,
  rating: catalogue.rating,
  tradeMark: catalogue.tradeMark,
  productName: catalogue.productName,
});

const isSoldOut = ({ colors, outOfStockColors, variants }: ShopCatalogueEntry) => {
  if (colors.length > 0) return outOfStockColors.length === colors.length;
  const [first] = variants.values();
  return first?.isOutOfStock ?? false;
};

const tagsOf = ({ tags }: ServerCatalogue): readonly ShopCardTag[] =>
  (tags ?? []).flatMap(({ sortOrder, tag }) => (tag ? [{ sortOrder, ...tag }] : []));

/** A card has room for one sale tag and one product tag: the first of each. */
const cardTagsOf = (tags: readonly ShopCardTag[]) => {
  const cardTags: Record<string, ShopCardTag> = {};
  for (const tag of tags) {
    if (tag.type === 'CATEGORY_TAG') cardTags[tag.key] = tag;
    else if (tag.type === 'SALE_TAG' || tag.type === 'PRODUCT_TAG') cardTags[tag.type] ??= tag;
  }
  return cardTags;
};

/** The catalogue by product key, and where asked for every product by id and the entries by tag. */
export const mapProductCatalogue = (
  catalogues: readonly ServerCatalogue[],
  withProducts = false,
  withTags = false,
) => {
  const productsCatalogue: Record<string, ShopCatalogueEntry> = {};
  const products = new Map<string, ShopProduct>();
  const tagMappedCatalogues: Record<string, ShopCatalogueEntry[]> = {};

  for (const catalogue of catalogues) {
    const facts = factsOf(catalogue);
    const { products: own, ...variants } = mapProductVariants(catalogue, facts, withProducts);
    const tags = withTags ? tagsOf(catalogue) : [];
    const entry: ShopCatalogueEntry = {
      ...facts,
      ...variants,
      colors: Object.keys(variants.variantColorList),
      cardTags: cardTagsOf(tags),
    };
    if (!isSoldOut(entry) && entry.category !== PRODUCT_TAGS.GWP)
      for (const { key } of tags) (tagMappedCatalogues[key] ??= []).push(entry);
    productsCatalogue[entry.productKey] = entry;
    own.forEach((product, id) => products.set(id, product));
  }
  return { productsCatalogue, products, tagMappedCatalogues };
};

/**
 * The rows whose product is known, by its id. Gifts are not counted as units. Before there is a catalogue
 * all rows count, though none can be drawn.
 */
export const mapCartItems = (rows: readonly ServerCartRow[], products: ShopProducts) => {
  const items = new Map<string, ShopCartItem>();
  let count = 0;
  let checkoutCount = 0;
  for (const { item, status, quantity } of rows) {
    const product = products.get(String(item.id));
    if (!product && products.size > 0) continue;
    const isGift = checkIsGiftProduct(item);
    if (!isGift) count += quantity;
    if (status === CART_PRODUCT_STATUSES.Active) checkoutCount += 1;
    if (!product) continue;
    items.set(String(item.id), {
      ...product,
      productId: item.id,
      ...stockOf(item),
      description: item.quantity,
      status,
      quantity,
      price: item.price ?? product.price,
      sku: item.sku,
      isGift,
    });
  }
  return { items, count, checkoutCount };
};

/** The lines of an order by product id. */
export const mapOrderItems = (
  items: readonly ServerOrderItem[],
  currency?: string,
): ReadonlyMap<string, ShopOrderItem> =>
  new Map(
    items.map((item) => {
      const color = getColorCode(item.color);
      return [
        String(item.productId),
        {
          id: item.id,
          productId: item.productId,
          categoryId: item.product?.catalogueId,
          name: item.product?.name ?? item.productName,
          currency,
          productKey: item.productKey,
          sku: item.sku,
          color,
          colorLabel: item.color,
          colors: color ? [color] : [],
          totalPrice: item.totalPrice,
          orderedQuantity: item.orderedQuantity,
          discountAmount: item.discountAmount,
          price: item.price,
          tileImages: item.configuration?.tileImages ?? [],
        },
      ];
    }),
  );

const PAST_PURCHASES = 5;

/** The first products that the person bought in this country, for the rail of the home screen. */
export const mapPastPurchases = (
  orders: ShopOrders,
  { countryCode }: { readonly countryCode: string },
): ReadonlyMap<string, ShopOrderItem> => {
  const purchases = new Map<string, ShopOrderItem>();
  for (const { items, currency } of orders.values()) {
    const bought = (items ?? []).filter(
      ({ product }) => product?.countryCode === countryCode && !isGiftOrVoucher(product),
    );
    mapOrderItems(bought, currency).forEach((item, id) => {
      if (purchases.has(id) || purchases.size < PAST_PURCHASES) purchases.set(id, item);
    });
    if (purchases.size === PAST_PURCHASES) break;
  }
  return purchases;
};

export const formatCoupons = (coupons: readonly ServerOrderCoupon[] = []): readonly ShopCoupon[] =>
  coupons.map(({ coupon, totalDiscount }) => ({
    id: coupon?.id,
    couponCode: coupon?.couponCode,
    couponDiscount: totalDiscount,
  }));

export const readOrders = (body: unknown) => readList(body, readServerOrder);

export const toShopOrder = (order: ServerOrder): ShopOrder => ({
  ...order,
  coupons: formatCoupons(order.coupons),
});

export const readUpsellProducts = (body: unknown) => readList(body, readUpsellProduct);

export const getCouponsList = (coupons: readonly ShopCoupon[]): readonly string[] =>
  coupons.flatMap(({ couponCode }) => couponCode ?? []);
