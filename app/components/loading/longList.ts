import type { ViewStyle } from 'react-native';

/** How many rows a long list draws at a time, and how soon the next. Phones scroll on meanwhile. */
export const batches = { maxToRenderPerBatch: 10, updateCellsBatchingPeriod: 50 };

/** For the content of a list that holds nothing but rows, one below the other. */
export const plainContent: ViewStyle = {};

/** The styles of a row in which nothing is placed `absolute` or lies over anything else. */
export const flatRow = <Styles extends object>(styles: Styles) => styles;
