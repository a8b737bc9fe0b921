import { act, renderHook } from '@testing-library/react-native';

import { getCataloguesToShow } from '@/core/shop/catalogueChoices';

import { entry, product } from '../testCatalogue';
import { getAlignerProductData, getProductsByTag } from './shopSearch';
import type { Assortment, Entry } from './shopSearch';
import { useShopSearch } from './useShopSearch';

const brush = entry('Brush', [product('1', 5)]);
const paste = entry('Paste', [product('2', 5)], { description: 'For the brush' });
const kit = entry('Kit', [product('3', 5)], { description: 'Bàn chải điện' });
const assortmentAt = (price: number): Assortment => ({
  aligner: getAlignerProductData([{ id: 'invisible_braces', price }], 'SGD'),
  catalogue: getCataloguesToShow({ brush, paste, kit }),
  byTag: { BESTSELLER: [brush, paste], INVISIBLE_BRACES: [kit] },
});
const ids = (entries: readonly Entry[]) => entries.map(({ categoryId }) => categoryId);

test('the treatment leads its category, where the settings hold it', () => {
  const assortment = assortmentAt(2400);
  const without = { ...assortment, aligner: getAlignerProductData([], 'SGD') };
  expect(ids(getProductsByTag(assortment, 'INVISIBLE_BRACES'))).toEqual([
    'invisible_braces',
    'kit',
  ]);
  expect(ids(getProductsByTag(without, 'INVISIBLE_BRACES'))).toEqual(['kit']);
  expect(getProductsByTag(assortment, 'SLEEP')).toEqual([]);
});

test('the search waits for a pause, suggests bestsellers, and ends with a chip or other products', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useShopSearch, { initialProps: assortmentAt(2400) });
  const typeAndWait = (text: string, milliseconds: number) => {
    act(() => result.current.onSearchInputChange(text));
    act(() => jest.advanceTimersByTime(milliseconds));
  };

  typeAndWait('zz', 499);
  typeAndWait('BRUSH ', 499);
  expect(result.current).toMatchObject({ searchInput: 'BRUSH ', isSearching: true });
  act(() => jest.advanceTimersByTime(1));
  expect(ids(result.current.products)).toEqual(['brush', 'paste']);
  expect(result.current.suggestions).toEqual([]);

  typeAndWait('ban chai dien', 500);
  expect(ids(result.current.products)).toEqual(['kit']);

  typeAndWait('zz', 500);
  expect(ids(result.current.suggestions).sort()).toEqual(['brush', 'paste']);

  rerender(assortmentAt(2400));
  expect(result.current.searchInput).toBe('zz');
  rerender(assortmentAt(2000));
  expect(result.current.searchInput).toBe('');

  typeAndWait('zz', 100);
  act(() => result.current.selectFilter('BESTSELLER'));
  act(() => jest.advanceTimersByTime(500));
  expect(result.current.searchInput).toBe('');
  expect(ids(result.current.products)).toEqual(['brush', 'paste']);
  jest.useRealTimers();
});
