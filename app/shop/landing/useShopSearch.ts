import { useEffect, useEffectEvent, useState } from 'react';

import { SHOP_FILTER_TYPES } from '@/core/shop/shopConstants';

import { getProductsByTag, pickSuggestions, searchProducts } from './shopSearch';
import type { Assortment, Entry } from './shopSearch';

const TYPING_PAUSE = 500;

/** What the chip and the search field leave of the assortment. A chip, or another assortment, ends the search. */
export const useShopSearch = (assortment: Assortment) => {
  const [filter, setFilter] = useState<string>(SHOP_FILTER_TYPES.All);
  const [search, setSearch] = useState<{ text: string; found: readonly Entry[] }>();
  const [pendingText, setPendingText] = useState<string>();
  const [suggestions, setSuggestions] = useState<readonly Entry[]>([]);
  const endSearch = () => {
    setSearch(undefined);
    setPendingText(undefined);
  };

  // The settings come anew at each opening, mostly with the same content.
  const { aligner, catalogue } = assortment;
  const content = JSON.stringify([aligner, [...aligner.variants.values()], catalogue]);
  const [searchedContent, setSearchedContent] = useState(content);
  if (content !== searchedContent) {
    setSearchedContent(content);
    endSearch();
  }

  const entries = getProductsByTag(assortment, filter);
  const runSearch = useEffectEvent((text: string) => {
    const found = searchProducts(entries, text);
    setSearch({ text, found });
    setPendingText(undefined);
    if (found.length === 0 && suggestions.length === 0) setSuggestions(pickSuggestions(assortment));
  });
  useEffect(() => {
    if (pendingText === undefined) return;
    const timer = setTimeout(() => runSearch(pendingText), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [pendingText]);

  return {
    filter,
    searchInput: pendingText ?? search?.text ?? '',
    isSearching: pendingText !== undefined,
    products: search?.found ?? entries,
    suggestions,
    onSearchInputChange: setPendingText,
    selectFilter: (tag: string) => {
      setFilter(tag);
      endSearch();
    },
  };
};
