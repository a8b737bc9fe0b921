import { ordinalDateformat } from '@/core/constants/dateFormats';
import {
  listReader,
  needed,
  number,
  readList,
  recordReader,
  text,
} from '@/core/records/recordReader';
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

const readPurchase = recordReader('Purchase', {
  payment_date: text,
  items: listReader(
    recordReader('Purchase.items', {
      tags: listReader(text),
      name: needed(text, ''),
      pair_count: number,
      quantity: number,
    }),
  ),
});

/** The retainers, whitening pens and aligners among the orders of the purchase history. */
export const mapPurchasedProducts = (orders: unknown): PurchasedProduct[] =>
  readList(orders, readPurchase).flatMap(({ payment_date, items = [] }) =>
    items.flatMap(({ tags = [], name, pair_count, quantity }) => {
      const product_type = TYPE_BY_TAG.find(([tag]) => tags.includes(tag))?.[1];
      if (!product_type) return [];
      const date = formatDate(payment_date, ordinalDateformat);
      return { tags, name, pair_count, quantity, product_type, payment_date: date };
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
