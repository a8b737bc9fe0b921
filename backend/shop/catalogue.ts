import type { Market } from '../people';
import { onReset, refuse } from '../service';
import { currencyOf, priceIn, translated } from './market';
import type { Shop, Texts } from './market';
import { productLines, shopTags } from './products';
import type { ProductLine } from './products';
import { averageOf } from './reviews';

const markets: readonly Market[] = ['SG', 'ID', 'VN', 'TH', 'HK', 'MY', 'TW', 'JP'];

/** Each market has products of its own: their ids count market, line and variant. */
const idOf = (market: Market, line: ProductLine, variant: number) =>
  [markets.indexOf(market) + 1, productLines.indexOf(line) + 10, variant + 1].join('');

/** Units sold since the back-end was started or reset. */
const sold = new Map<string, number>();
onReset(() => sold.clear());

export const sell = (productId: string, units: number) =>
  sold.set(productId, (sold.get(productId) ?? 0) + units);
/** As if others had bought all that is left. */
export const sellOut = (productId: string) => sold.set(productId, Infinity);

const soonAgain: Texts = [
  'Back in stock soon',
  '即將補貨',
  'Sắp có hàng trở lại',
  'เร็ว ๆ นี้',
  'Segera tersedia lagi',
  '近日再入荷',
];
const lastOnes: Texts = [
  'Only a few left',
  '數量有限',
  'Sắp hết hàng',
  'เหลือไม่กี่ชิ้น',
  'Stok terbatas',
  '残りわずか',
];

const pictureOf = (line: ProductLine, color: string | undefined, shape: string) => ({
  imageUrl: `{backend}/pictures/products/${line.id}/${color ?? 'WHITE'}/${shape}.png`,
});

const lineOf = (id: string) =>
  productLines.find((line) => line.id === id) ?? refuse(404, `There is no ${id}`);

/** What the things in a bundle cost one by one. */
const priceApart = ({ contents = [] }: ProductLine) =>
  contents.reduce((sum, id) => sum + lineOf(id).price, 0);

const productOf = (shop: Shop, line: ProductLine, index: number) => {
  const { market } = shop;
  const { color, stock, pack } = line.variants[index] ?? { stock: 0 };
  const id = idOf(market, line, index);
  const left = stock - (sold.get(id) ?? 0);
  const price = pack ? line.price * 1.8 : line.price;
  const before = pack ? undefined : (line.before ?? (priceApart(line) || undefined));
  return {
    id,
    name: translated(shop, line.name),
    price: priceIn(market, price),
    quantity: pack ?? line.pack,
    color: color ?? null,
    productKey: `${line.category}_${line.subCategory}`,
    isBundle: line.contents !== undefined,
    sku: `${line.category}-${line.subCategory}-${index + 1}-${market}`,
    tags: line.tags ?? [],
    countryCode: market,
    catalogueId: line.id,
    catalogue: { id: line.id, category: line.category, currency: currencyOf(market) },
    availableQuantity: left,
    configuration: {
      isPublished: true,
      discountLabel: before ? `-${Math.round((1 - price / before) * 100)}%` : '',
      strikeoutPrice: before ? priceIn(market, before) : null,
      landscapeImages: [pictureOf(line, color, 'wide')],
      tileImages: [pictureOf(line, color, 'tile'), pictureOf(line, color, 'tile-2')],
      portraitImages: [{ type: 'SMALL', ...pictureOf(line, color, 'tall') }],
      isOutOfStock: left <= 0,
      outOfStockMessage: left <= 0 ? translated(shop, soonAgain) : '',
      isLowStock: left > 0 && left <= 5,
      lowStockMessage: left > 0 && left <= 5 ? translated(shop, lastOnes) : '',
    },
  };
};

export type Product = ReturnType<typeof productOf> & {
  items: { product: ReturnType<typeof productOf>; quantity: number }[];
};

const productsOf = (shop: Shop, line: ProductLine): Product[] =>
  line.variants.map(({ color }, index) => ({
    ...productOf(shop, line, index),
    items: (line.contents ?? []).map((id) => {
      const content = lineOf(id);
      const sameColor = content.variants.findIndex((variant) => variant.color === color);
      return { product: productOf(shop, content, Math.max(sameColor, 0)), quantity: 1 };
    }),
  }));

export const tagIn = (shop: Shop, { key, type, value }: (typeof shopTags)[number]) => ({
  id: key.toLowerCase(),
  key,
  type,
  value: translated(shop, value),
  valueInCapitalCase: translated(shop, value).toUpperCase(),
});

export const catalogueOf = (shop: Shop, id: string) => {
  const line = lineOf(id);
  return {
    id: line.id,
    name: translated(shop, line.name),
    productName: translated(shop, line.name),
    category: line.category,
    subCategory: line.subCategory,
    countryCode: shop.market,
    currency: currencyOf(shop.market),
    description: line.description,
    quantity: line.pack,
    page: { code: line.id },
    rating: averageOf(line.id),
    tradeMark: line.tradeMark ?? null,
    variants: productsOf(shop, line).map((product) => ({ product })),
    tags: shopTags
      .filter(({ lines }) => lines.includes(line.id))
      .map((tag) => ({ sortOrder: tag.lines.indexOf(line.id) + 1, tag: tagIn(shop, tag) })),
  };
};

export const wholeCatalogue = (shop: Shop) => productLines.map(({ id }) => catalogueOf(shop, id));

export const allProducts = (shop: Shop) => productLines.flatMap((line) => productsOf(shop, line));

export const productWith = (shop: Shop, id: string): Product =>
  allProducts(shop).find((product) => product.id === id) ?? refuse(404, 'No such product');
