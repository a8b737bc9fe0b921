import { marketOf } from '@/core/constants/markets';
import type { SettingsProduct } from '@/core/records/Settings';
import { INVISIBLE_BRACES_CATEGORY_ID } from '@/core/shop/shopConstants';

import type { AlignerStory } from './alignerStory';

const SECTIONS = [
  'banner',
  'reviewSummary',
  'feelGoodSmileSteps',
  'comparisonTable',
  'paymentSection',
  'reviewsSection',
  'locationsInfo',
] as const;

/** A reply may be empty. */
export const hasStory = (content: AlignerStory) => SECTIONS.some((name) => content[name]);

/** The starting price; none while the settings do not name one. */
export const getProductPrice = (products: readonly SettingsProduct[]) => {
  const product = products.find(({ id }) => id === INVISIBLE_BRACES_CATEGORY_ID);
  const price = product?.on_discount ? product.discounted_price : product?.price;
  const amount = Number.parseFloat(String(price));
  return Number.isFinite(amount) ? amount : undefined;
};

export const offersIn = (countryCode: string | undefined) => ({
  showDorvikClearExtraInfo: marketOf(countryCode).hasClearExtra,
  showSliders: marketOf(countryCode).hasResultPictures,
});

const PRODUCT_LINES = ['dorvikClear', 'dorvikClearPlus', 'dorvikClearExtra'] as const;

export const productLinesOf = (showDorvikClearExtraInfo: boolean) =>
  PRODUCT_LINES.slice(0, showDorvikClearExtraInfo ? 3 : 2);

/** After the first column a title is its first two words, one a line; one without blanks stays whole. */
export const columnTitleOf = (title = '', column: number) =>
  column === 0 ? title : title.split(' ').filter(Boolean).slice(0, 2).join('\n');

/** A hidden column's rows count too. */
export const rowCountOf = (table: NonNullable<AlignerStory['comparisonTable']>) =>
  Math.max(...PRODUCT_LINES.map((line) => table[line]?.list?.length ?? 0));

const NOTE_OFFSET = -52;
const NOTE_MARGIN = 8;

/** Where a note begins, from the left edge of its cell: moved in where it would leave the screen. */
export const noteOffsetOf = (cellLeft: number, noteWidth: number, screenWidth: number) =>
  Math.max(
    NOTE_MARGIN - cellLeft,
    Math.min(NOTE_OFFSET, screenWidth - NOTE_MARGIN - noteWidth - cellLeft),
  );
