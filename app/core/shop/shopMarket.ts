import { currencyList } from '@/core/constants/countries';
import { PAGINATION_LIMIT } from '@/core/constants/limits';
import { store } from '@/core/store/store';
import { fetchtranslationCombination } from '@/core/website/externalUrls';

/** The country whose shop is open. */
export const getCountry = () => store.getState().auth.countryDetails;

export const getDefaultCurrency = async (): Promise<string | undefined> =>
  currencyList[getCountry().countryCode.toUpperCase()];

/** Who shops in which market: each has a cart and an order of its own. Nothing where that is not known. */
export const currentBuyer = () => {
  const { token, user, countryDetails } = store.getState().auth;
  return token && user.id ? `${user.id} ${countryDetails.countryCode}` : undefined;
};

/** The query that every request of the shop carries: the market, and which orders are asked for. */
export const fetchShopQueryParams = async ({
  isPastPurchase = false,
  offset,
}: { isPastPurchase?: boolean; offset?: number } = {}): Promise<string> => {
  const { countryCode } = getCountry();
  const locale = await fetchtranslationCombination('app');
  const market = `countrycode=${encodeURIComponent(countryCode)}&locale=${encodeURIComponent(locale)}`;
  if (isPastPurchase) return `${market}&notStatus=Pending`;
  return offset !== undefined && offset >= 0
    ? `${market}&offset=${offset}&limit=${PAGINATION_LIMIT}`
    : market;
};
