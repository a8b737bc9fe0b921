import type * as Phone from './longList';

// The browser draws and scrolls by turns: with many rows at once it would miss frames.
export const batches: typeof Phone.batches = {
  maxToRenderPerBatch: 1,
  updateCellsBatchingPeriod: 0,
};

// A flexible box measures all its rows whenever one comes or goes.
const block: object = { display: 'block' };
export const plainContent: typeof Phone.plainContent = block;

// Otherwise each view is a layer, which the browser sorts and paints by itself.
const inFlow = { position: 'static', zIndex: 'auto' };
export const flatRow: typeof Phone.flatRow = (styles) => {
  for (const style of Object.values(styles)) Object.assign(style, inFlow);
  return styles;
};
