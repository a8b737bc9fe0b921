import { ordinalDateformat } from '@/core/constants/dateFormats';
import { amountOr, fieldOf, isRecord, isText, listOf, textOr } from '@/core/records/readRecord';
import { formatDate } from '@/localization/dates';

export type ProductType = 'RETAINER' | 'WHITENING' | 'ALIGNER';

export interface PurchasedProduct {
  readonly tags: readonly string[];
  readonly name: string;
  readonly pair_count?: number;
  readonly quantity?: number;
  readonly product_type: ProductType;
  /** Ready to be shown; empty where the order has no date. */
  readonly payment_date: string;
}

// An item may carry several of these tags: the first that it has decides.
const TYPE_BY_TAG: readonly (readonly [string, ProductType])[] = [
  ['DorvikRetainer', 'RETAINER'],
  ['DorvikRetainerV0', 'RETAINER'],
  ['DorvikWhitening', 'WHITENING'],
  ['Aligner', 'ALIGNER'],
];

/** The retainers, whitening pens and aligners among the orders of the purchase history. */
export const mapPurchasedProducts = (orders: unknown): PurchasedProduct[] =>
  listOf(orders, isRecord).flatMap((order) =>
    listOf(order.items, isRecord).flatMap((item) => {
      const tags = listOf(fieldOf(item, 'tags'), isText);
      const type = TYPE_BY_TAG.find(([tag]) => tags.includes(tag))?.[1];
      if (!type) return [];
      return {
        tags,
        name: textOr(item.name, ''),
        pair_count: amountOr(item.pair_count, undefined),
        quantity: amountOr(item.quantity, undefined),
        product_type: type,
        payment_date: formatDate(textOr(order.payment_date, ''), ordinalDateformat),
      };
    }),
  );

/** The line under a product's title. It is English in every language. */
export const detailOf = ({ tags, pair_count, quantity, product_type }: PurchasedProduct) => {
  if (tags.includes('Aligner') && !tags.includes('Retainer')) return 'Invisible braces';
  const count = pair_count || quantity;
  if (count === undefined) return '';
  return `${count} ${product_type === 'RETAINER' ? 'pair' : 'item'}${count > 1 ? 's' : ''}`;
};

/** What a press on the product opens while the treatment pages of the website are on. */
export const destinationOf = ({ tags }: PurchasedProduct, roles: readonly string[] = []) => {
  if (!roles.includes('PATIENT')) return undefined;
  if (tags.includes('DorvikRetainerV0')) return 'RetainerJourney';
  return tags.includes('DorvikWhitening') ? undefined : 'SkyTrail';
};
