import type { Id } from '@/core/records/Id';
import { isRecord } from '@/core/records/readRecord';
import type { ServerAddress } from '@/core/records/User';

interface ShopImage {
  readonly imageUrl?: string;
  /** "SMALL" is the one for cards that lie. */
  readonly type?: string;
}

/** What a product's stock allows; a message is for people to read. */
export interface StockState {
  readonly isOutOfStock?: boolean;
  readonly outOfStockMessage?: string;
  readonly isLowStock?: boolean;
  readonly lowStockMessage?: string;
}

// As the server sends them. The mappers read their ids and amounts, which may be numbers or texts.

export type Amount = number | string;

export interface ServerProduct {
  readonly id: Id;
  readonly name?: string;
  readonly price: Amount;
  /** What a pack holds, as text. */
  readonly quantity?: string;
  readonly color?: string | null;
  readonly productKey?: string;
  readonly isBundle?: boolean;
  readonly sku?: string;
  readonly tags?: readonly string[] | null;
  /** What a bundle holds. */
  readonly items?:
    readonly { readonly product?: ServerProduct; readonly quantity?: Amount }[] | null;
  readonly configuration?:
    | (StockState & {
        readonly discountLabel?: string;
        readonly strikeoutPrice?: Amount | null;
        readonly landscapeImages?: readonly ShopImage[] | null;
        readonly tileImages?: readonly ShopImage[] | null;
        readonly portraitImages?: readonly ShopImage[] | null;
      })
    | null;
}

export interface ServerTag {
  readonly id?: string;
  readonly key: string;
  readonly type?: string;
  readonly value?: string;
  readonly valueInCapitalCase?: string;
  readonly sortOrder?: number;
}

export interface RatingStats {
  readonly average?: number;
  /** A text where it is an estimate: "500+". */
  readonly count?: number | string;
}

export interface ServerCatalogue {
  readonly id: Id;
  readonly name?: string;
  readonly category?: string;
  readonly subCategory?: string;
  readonly countryCode?: string;
  readonly currency?: string;
  readonly description?: string;
  readonly quantity?: string;
  readonly page?: unknown;
  readonly rating?: RatingStats | null;
  readonly tradeMark?: string | null;
  readonly productName?: string;
  readonly variants?: readonly { readonly product?: ServerProduct | null }[] | null;
  readonly tags?: readonly { readonly sortOrder?: number; readonly tag?: ServerTag }[] | null;
}

export interface ServerCartRow {
  readonly item: ServerProduct;
  readonly status?: string;
  readonly quantity: Amount;
}

/** A line of an order, read by `readOrders`. */
export interface ServerOrderItem {
  readonly id?: string;
  readonly productId: string;
  readonly product?: {
    readonly catalogueId?: string;
    readonly catalogue?: { readonly category?: string } | null;
    readonly configuration?: { readonly isPublished?: boolean } | null;
    readonly countryCode?: string;
    readonly name?: string;
    readonly tags?: readonly string[] | null;
  } | null;
  readonly productName?: string;
  readonly productKey?: string;
  readonly sku?: string;
  readonly color?: string | null;
  /** What a pack holds, as text. */
  readonly quantity?: string;
  readonly orderedQuantity: number;
  readonly price: number;
  readonly priceAfterDiscount?: number;
  readonly totalPrice?: number;
  readonly discountAmount?: number;
  readonly configuration?: { readonly tileImages?: readonly ShopImage[] | null } | null;
}

export interface ServerOrderCoupon {
  readonly coupon?: { readonly id?: string; readonly couponCode?: string } | null;
  readonly totalDiscount?: number;
}

export interface PaymentInfo {
  readonly paymentInstrumentData?: {
    readonly binData?: { readonly network?: string } | null;
  } | null;
  readonly last4Digits?: string;
  readonly expirationMonth?: string;
  readonly expirationYear?: string;
}

export interface ServerOrder {
  readonly id: string;
  readonly status?: string;
  readonly orderedDate?: string;
  readonly countryCode?: string;
  readonly currency?: string;
  readonly amount?: number;
  readonly shippingAmount?: number;
  readonly totalAmount?: number;
  readonly coupons?: readonly ServerOrderCoupon[] | null;
  readonly orderAddress?: OrderAddress | null;
  readonly paymentMethod?: string;
  readonly paymentInfo?: PaymentInfo | null;
  readonly items?: readonly ServerOrderItem[] | null;
}

/** A product offered under the cart, read by `readUpsellProducts`. */
export interface UpsellProduct extends Omit<ServerProduct, 'id' | 'price'> {
  readonly id: string;
  readonly price: number;
  readonly catalogue?: {
    readonly id?: string;
    readonly category?: string;
    readonly currency?: string;
  } | null;
}

export interface OrderAddress extends ServerAddress {
  readonly billingAddress?: ServerAddress | null;
}

export const isServerCatalogue = (value: unknown): value is ServerCatalogue => isRecord(value);
export const isServerCartRow = (value: unknown): value is ServerCartRow =>
  isRecord(value) && isRecord(value.item);
export const isServerOrder = (value: unknown): value is ServerOrder => isRecord(value);
export const isServerTag = (value: unknown): value is ServerTag => isRecord(value);
export const isServerProduct = (value: unknown): value is ServerProduct => isRecord(value);

// As the screens read them

/** One product inside a bundle. */
export interface ShopBundleItem extends Omit<ShopVariant, 'items' | keyof StockState> {
  readonly quantity?: number;
}

/** One product that can be bought: a colour, a size. */
export interface ShopVariant extends StockState {
  readonly productId: string;
  readonly name?: string;
  readonly price: number;
  /** What a pack holds. */
  readonly description?: string;
  readonly discountLabel?: string;
  /** The colour's code, of a two-tone product two of them joined by "_". */
  readonly color?: string;
  readonly colorLabel?: string | null;
  /** The key of the catalogue entry it belongs to. */
  readonly productKey?: string;
  readonly isBundle?: boolean;
  readonly strikeoutPrice?: number | null;
  readonly landscapeImages: readonly ShopImage[];
  readonly tileImages: readonly ShopImage[];
  readonly portraitImages: readonly ShopImage[];
  readonly sku?: string;
  readonly tags?: readonly string[] | null;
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
  readonly rating?: RatingStats | null;
  readonly tradeMark?: string | null;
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
  readonly productId: string;
  readonly categoryId?: string;
  readonly name?: string;
  readonly currency?: string;
  readonly productKey?: string;
  readonly sku?: string;
  readonly color?: string;
  readonly colorLabel?: string | null;
  /** Its one colour code, or none. */
  readonly colors: readonly string[];
  readonly totalPrice?: number;
  readonly orderedQuantity: number;
  readonly discountAmount?: number;
  readonly price: number;
  readonly tileImages: readonly ShopImage[];
}

export interface ShopCoupon {
  readonly id?: string;
  readonly couponCode?: string;
  readonly couponDiscount?: number;
}

export interface ShopOrder extends Omit<ServerOrder, 'coupons'> {
  readonly coupons: readonly ShopCoupon[];
}

/** By order id, in the server's order. */
export type ShopOrders = ReadonlyMap<string, ShopOrder>;

export const isShopCoupon = (value: unknown): value is ShopCoupon => isRecord(value);
