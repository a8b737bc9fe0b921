import { entry, product } from '../testCatalogue';
import { linesOf, totalsOf, withParked, withQuantity, withVariant } from './choice';
import type { Choice } from './choice';

const catalogues = {
  BRUSH: entry('BRUSH', [
    product('black', 30, 'BLACK', { strikeoutPrice: 40 }),
    product('white', 35, 'WHITE', { strikeoutPrice: 0 }),
    product('pink', 30, 'PINK', { isOutOfStock: true }),
  ]),
  PASTE: entry('PASTE', [product('paste', 24.9)]),
};
const opened: Choice = { shown: { BRUSH: 'black', PASTE: 'paste' }, selection: {} };
const totals = ({ selection }: Choice) => totalsOf(linesOf(selection, catalogues));

test('the totals follow quantities and colours; an old price shows only where something is saved', () => {
  const paste = withQuantity(opened, 'PASTE', 3);
  expect(totals(paste)).toEqual({ totalPrice: 74.7, oldPrice: 0 });

  const both = withQuantity(paste, 'BRUSH', 2);
  expect(totals(both)).toEqual({ totalPrice: 134.7, oldPrice: 154.7 });

  const white = withVariant(both, 'BRUSH', 'white');
  expect(white.selection.BRUSH).toEqual({ productId: 'white', qty: 2 });
  expect(totals(white)).toEqual({ totalPrice: 144.7, oldPrice: 0 });

  expect(withQuantity(white, 'BRUSH', 0).selection).toEqual(paste.selection);
  expect(withVariant(opened, 'BRUSH', 'white').selection).toEqual({});
});

test.each([
  ['a catalogue that is gone', { FLOSS: { productId: 'floss', qty: 1 } }],
  ['a variant that is gone', { BRUSH: { productId: 'green', qty: 1 } }],
  ['a variant that has sold out', { BRUSH: { productId: 'pink', qty: 1 } }],
])("of a guest's choice, %s is dropped", (_, gone) => {
  const kept = { PASTE: { productId: 'paste', qty: 2 } };
  expect(withParked(opened, { ...gone, ...kept }, catalogues)).toEqual({
    ...opened,
    selection: kept,
  });
});
