import { readAlignerStory } from './alignerStory';
import { columnTitleOf, getProductPrice, noteOffsetOf, offersIn, rowCountOf } from './storyRules';

jest.mock('@/core/logging/developerConsole');

const braces = { id: 'invisible_braces', price: 3990, discounted_price: '2990' };

it.each([
  [[{ id: 'pen', price: 30 }, braces], 3990],
  [[{ ...braces, on_discount: true }], 2990],
  [[{ id: 'pen', price: 30 }], undefined],
  [[{ id: 'invisible_braces' }], undefined],
])('takes from %j the starting price %s', (products, price) => {
  expect(getProductPrice(products)).toBe(price);
});

it('offers the third line in Hong Kong too, which keeps its sliders', () => {
  expect(offersIn('HK')).toEqual({ showDorvikClearExtraInfo: true, showSliders: true });
});

it.each([
  ['Dorvik Clear Lite', 0, 'Dorvik Clear Lite'],
  ['Dorvik Clear Lite', 1, 'Dorvik\nClear'],
  ['クリアプラス', 2, 'クリアプラス'],
  [undefined, 1, ''],
])('heads with %j column %d as %j', (title, column, shown) => {
  expect(columnTitleOf(title, column)).toBe(shown);
});

it('has as many rows as the longest of all three lists', () => {
  expect(
    rowCountOf({ dorvikClear: { list: [{}] }, dorvikClearExtra: { list: [{}, {}, {}] } }),
  ).toBe(3);
});

it.each([
  [24, -16],
  [140, -52],
  [260, -102],
])('keeps the note of a cell at %d on the screen', (cellLeft, offset) => {
  expect(noteOffsetOf(cellLeft, 224, 390)).toBe(offset);
});

it('makes rows that open of the clinics, and leaves out what has another type', () => {
  const sent = {
    buttonLabel: 'Go',
    banner: 'None',
    locations: [{ region: 'East', area: ['Katong'] }, {}, 'West'],
  };
  expect(readAlignerStory(sent)).toEqual({
    buttonLabel: 'Go',
    locations: [
      { question: 'East', answer: [{ point: 'Katong' }] },
      { question: undefined, answer: [] },
    ],
  });
});
