import { idIn, idText } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { fieldOf } from '@/core/records/readRecord';
import {
  amount,
  anything,
  flag,
  listReader,
  needed,
  number,
  recordReader,
  text,
} from '@/core/records/recordReader';
import type { Read, RecordIn, RecordOf } from '@/core/records/recordReader';
import { readServerAddress } from '@/core/records/User';
import type { ServerAddress } from '@/core/records/User';

// As the server sends them. What lacks its id or its amount shows all the same.

const anyId = needed(idIn, '');
const anyAmount = needed(number, 0);

const readImages = listReader(
  recordReader('ShopImage', {
    imageUrl: text,
    /** "SMALL" is the one for cards that lie. */
    type: text,
  }),
);
type ShopImage = NonNullable<ReturnType<typeof readImages>>[number];

const productFields = {
  id: anyId,
  name: text,
  price: number,
  /** What a pack holds. */
  quantity: text,
  color: text,
  productKey: text,
  isBundle: flag,
  sku: text,
  tags: listReader(text),
  configuration: recordReader('ServerProduct.configuration', {
    isOutOfStock: flag,
    outOfStockMessage: text,
    isLowStock: flag,
    lowStockMessage: text,
    discountLabel: text,
    strikeoutPrice: number,
    landscapeImages: readImages,
    tileImages: readImages,
    portraitImages: readImages,
  }),
};

export interface ServerProduct extends RecordOf<typeof productFields> {
  /** What a bundle holds. */
  readonly items?: readonly { readonly product?: ServerProduct; readonly quantity?: number }[];
}

const readBundled = listReader(
  recordReader('ServerProduct.items', {
    product: (sent) => readServerProduct(sent),
    quantity: number,
  }),
);

const readServerProduct: Read<ServerProduct> = recordReader('ServerProduct', {
  ...productFields,
  items: readBundled,
});

export const readServerTag = recordReader('ServerTag', {
  id: text,
  key: needed(text, ''),
  type: text,
  value: text,
  valueInCapitalCase: text,
  sortOrder: number,
});
export type ServerTag = RecordIn<typeof readServerTag>;

const readRatingStats = recordReader('RatingStats', {
  average: number,
  /** A text where it is an estimate: "500+". */
  count: amount,
});
export type RatingStats = RecordIn<typeof readRatingStats>;

export const readServerCatalogue = recordReader('ServerCatalogue', {
  id: needed(idText, ''),
  name: text,
  category: text,
  subCategory: text,
  countryCode: text,
  currency: text,
  description: text,
  quantity: text,
  page: anything,
  rating: readRatingStats,
  tradeMark: text,
  productName: text,
  variants: listReader(recordReader('ServerCatalogue.variants', { product: readServerProduct })),
  tags: listReader(recordReader('ServerCatalogue.tags', { sortOrder: number, tag: readServerTag })),
});
export type ServerCatalogue = RecordIn<typeof readServerCatalogue>;

export const readServerCartRow = recordReader('ServerCartRow', {
  item: needed(readServerProduct),
  status: text,
  quantity: anyAmount,
});
export type ServerCartRow = RecordIn<typeof readServerCartRow>;

/** A line of an order. */
const readServerOrderItem = recordReader('ServerOrderItem', {
  id: text,
  productId: anyId,
  product: recordReader('ServerOrderItem.product', {
    catalogueId: text,
    catalogue: recordReader('ServerOrderItem.product.catalogue', { category: text }),
    configuration: recordReader('ServerOrderItem.product.configuration', { isPublished: flag }),
    countryCode: text,
    name: text,
    tags: listReader(text),
  }),
  productName: text,
  productKey: text,
  sku: text,
  color: text,
  /** What a pack holds. */
  quantity: text,
  orderedQuantity: anyAmount,
  price: anyAmount,
  priceAfterDiscount: number,
  totalPrice: number,
  discountAmount: number,
  configuration: recordReader('ServerOrderItem.configuration', { tileImages: readImages }),
});
export type ServerOrderItem = RecordIn<typeof readServerOrderItem>;

const readServerOrderCoupon = recordReader('ServerOrderCoupon', {
  coupon: recordReader('ServerOrderCoupon.coupon', { id: idIn, couponCode: text }),
  totalDiscount: number,
});
export type ServerOrderCoupon = RecordIn<typeof readServerOrderCoupon>;

const readPaymentInfo = recordReader('PaymentInfo', {
  paymentInstrumentData: recordReader('PaymentInfo.paymentInstrumentData', {
    binData: recordReader('PaymentInfo.binData', { network: text }),
  }),
  last4Digits: text,
  expirationMonth: text,
  expirationYear: text,
});
export type PaymentInfo = RecordIn<typeof readPaymentInfo>;

export interface OrderAddress extends ServerAddress {
  readonly billingAddress?: ServerAddress;
}

const readOrderAddress: Read<OrderAddress> = (sent) => {
  const address = readServerAddress(sent);
  return (
    address && { ...address, billingAddress: readServerAddress(fieldOf(sent, 'billingAddress')) }
  );
};

export const readServerOrder = recordReader('ServerOrder', {
  id: anyId,
  status: text,
  orderedDate: text,
  countryCode: text,
  currency: text,
  amount: number,
  shippingAmount: number,
  totalAmount: number,
  coupons: listReader(readServerOrderCoupon),
  orderAddress: readOrderAddress,
  paymentMethod: text,
  paymentInfo: readPaymentInfo,
  items: listReader(readServerOrderItem),
});
export type ServerOrder = RecordIn<typeof readServerOrder>;

/** A product offered under the cart. */
export const readUpsellProduct = recordReader('UpsellProduct', {
  ...productFields,
  price: anyAmount,
  catalogue: recordReader('UpsellProduct.catalogue', {
    id: text,
    category: text,
    currency: text,
  }),
});
export type UpsellProduct = RecordIn<typeof readUpsellProduct>;

/** A promo code on the cart. */
export const readShopCoupon = recordReader('ShopCoupon', {
  id: idIn,
  couponCode: text,
  couponDiscount: number,
});
export type ShopCoupon = RecordIn<typeof readShopCoupon>;

// As the screens read them

/** What a product's stock allows; a message is for people to read. */
export type StockState = Pick<
  NonNullable<ServerProduct['configuration']>,
  'isOutOfStock' | 'outOfStockMessage' | 'isLowStock' | 'lowStockMessage'
>;

/** One product inside a bundle. */
export interface ShopBundleItem extends Omit<ShopVariant, 'items' | keyof StockState> {
  readonly quantity?: number;
}

/** One product that can be bought: a colour, a size. */
export interface ShopVariant extends StockState {
  readonly productId: Id;
  readonly name?: string;
  readonly price: number;
  /** What a pack holds. */
  readonly description?: string;
  readonly discountLabel?: string;
  /** The colour's code, of a two-tone product two of them joined by "_". */
  readonly color?: string;
  readonly colorLabel?: string;
  /** The key of the catalogue entry it belongs to. */
  readonly productKey?: string;
  readonly isBundle?: boolean;
  readonly strikeoutPrice?: number;
  readonly landscapeImages: readonly ShopImage[];
  readonly tileImages: readonly ShopImage[];
  readonly portraitImages: readonly ShopImage[];
  readonly sku?: string;
  readonly tags?: readonly string[];
  readonly items: readonly ShopBundleItem[];
}

export interface ShopCardTag extends ServerTag {
  readonly sortOrder?: number;
}

/** What all products of a catalogue entry share. */
export interface CatalogueFacts {
  readonly categoryId: string;
  readonly name?: string;
  readonly category?: string;
  /** Category and sub-category joined by "_". */
  readonly productKey: string;
  readonly countryCode?: string;
  readonly currency?: string;
  readonly description?: string;
  /** What a pack holds. */
  readonly quantity?: string;
  /** Under SALE_TAG and PRODUCT_TAG the first of each; category tags under their own keys. */
  readonly cardTags: Readonly<Record<string, ShopCardTag>>;
  readonly page?: unknown;
  readonly rating?: RatingStats;
  readonly tradeMark?: string;
  readonly productName?: string;
}

/** A product line with its variants. */
export interface ShopCatalogueEntry extends CatalogueFacts {
  /** By product id, in the server's order. */
  readonly variants: ReadonlyMap<string, ShopVariant>;
  /** For each colour code the id of the product that stands for it. */
  readonly variantColorList: Readonly<Record<string, string>>;
  readonly colors: readonly string[];
  /** The colours of which nothing is left. */
  readonly outOfStockColors: readonly string[];
  readonly isExpandableBundle: boolean;
  readonly productOOSMessage: readonly string[];
}

/** An entry as lists show it: without gifts and vouchers. */
export interface ListedCatalogueEntry extends Omit<ShopCatalogueEntry, 'variants'> {
  readonly variants: readonly ShopVariant[];
}

/** By product key. */
export type ShopCatalogue = Readonly<Record<string, ShopCatalogueEntry>>;

/** A variant with the facts of its catalogue entry, which win where both have one. */
export interface ShopProduct
  extends CatalogueFacts, Omit<ShopVariant, 'name' | 'description' | 'productKey'> {}

/** By product id, in the server's order: a plain object would sort ids made of digits. */
export type ShopProducts = ReadonlyMap<string, ShopProduct>;

export interface ShopCartItem extends Omit<ShopProduct, 'quantity'> {
  /** Units in the cart. */
  readonly quantity: number;
  /** "Active" while it is selected for checkout, else "InActive". */
  readonly status?: string;
  readonly isGift: boolean;
}

export interface ShopOrderItem {
  readonly id?: string;
  readonly productId: Id;
  readonly categoryId?: string;
  readonly name?: string;
  readonly currency?: string;
  readonly productKey?: string;
  readonly sku?: string;
  readonly color?: string;
  readonly colorLabel?: string;
  /** Its one colour code, or none. */
  readonly colors: readonly string[];
  readonly totalPrice?: number;
  readonly orderedQuantity: number;
  readonly discountAmount?: number;
  readonly price: number;
  readonly tileImages: readonly ShopImage[];
}

export interface ShopOrder extends Omit<ServerOrder, 'coupons'> {
  readonly coupons: readonly ShopCoupon[];
}

/** By order id, in the server's order. */
export type ShopOrders = ReadonlyMap<string, ShopOrder>;
