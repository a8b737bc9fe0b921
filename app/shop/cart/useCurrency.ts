import { currencyList } from '@/core/constants/countries';
import { useAppSelector } from '@/core/store/hooks';
import type { ShopCart } from '@/core/store/slices/shop';

/** The cart's currency; until there is a cart, that of the market. */
export const useCurrency = ({ currency }: ShopCart) =>
  useAppSelector(({ auth }) => currency || currencyList[auth.countryDetails.countryCode]);
