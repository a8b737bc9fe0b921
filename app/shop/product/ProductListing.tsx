import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLoader } from '@/components/loading/CustomLoader';
import { FailedState } from '@/components/loading/FailedState';
import { logScreenViewedEvent } from '@/core/analytics/screenTracking';
import { Colors } from '@/core/constants/Colors';
import { currencyList } from '@/core/constants/countries';
import { pressBack } from '@/core/navigation/back';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { fetchShopProducts } from '@/core/requests/CoreApi';
import { useLoad } from '@/core/requests/useLoad';
import { idText } from '@/core/records/Id';
import { pageIdsIn } from '@/core/shop/catalogueChoices';
import { getProductPageDetails } from '@/core/shop/shopRequests';
import { DISPLAY_ALERT, REMOVE_ALERT } from '@/core/store/ActionTypes';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { StatusBar } from '@/platform/screen/StatusBar';

import { navigateToHome, navigateToShop } from '../cart/waysOut';
import { HeaderWithCart } from '../components/HeaderWithCart';
import { Footer } from '../purchase/Footer';
import { ProductOffer } from './ProductOffer';

/** A link that names no page of the shop leads home, as any other that leads nowhere. */
const findPage = async (pageCode: string) => {
  const catalogue = await fetchShopProducts();
  if (!Array.isArray(catalogue)) return undefined;
  const id = pageIdsIn(catalogue).get(pageCode);
  if (id === undefined) navigateToHome();
  return idText(id);
};

/**
 * Takes the page out of the store, where a late reply about another page could replace it. Where the
 * request fails, the copy from an earlier visit will do.
 */
const fetchPageDetails = async (
  knownId: string | undefined,
  isBanner?: boolean,
  pageCode?: string,
) => {
  const categoryId = knownId ?? (pageCode && (await findPage(pageCode)));
  if (!categoryId) return undefined;
  await getProductPageDetails(categoryId, isBanner);
  const { id, ...page } = store.getState().shop.pageDetails;
  return id && page.pageCategoryId === categoryId ? { ...page, id } : undefined;
};

const showNothingToBuy = () =>
  store.dispatch({
    type: DISPLAY_ALERT,
    payload: {
      title: translations.something_went_wrong_title,
      primaryText: translations.back_to_shop,
      onClickPrimary: () => {
        store.dispatch({ type: REMOVE_ALERT });
        navigateToShop();
      },
    },
  });

/** The visit is logged as it ends, when the product's name is known. */
const useScreenView = (name: string | undefined) => {
  const latestName = useRef(name);
  useEffect(() => {
    latestName.current = name;
  });
  useFocusEffect(
    useCallback(() => {
      bugReports.setScreen('Product Details');
      const since = Date.now();
      return () => {
        if (latestName.current) logScreenViewedEvent(since, `${latestName.current} Product List`);
      };
    }, []),
  );
};

export const ProductListing = ({ route }: ScreenProps<'ProductListing'>) => {
  const { categoryId, isBanner, pageCode, variantColor } = route.params ?? {};
  const isFocused = useIsFocused();
  const cartCount = useAppSelector(({ shop }) => shop.cart.count);
  const currency = useAppSelector(({ auth }) => currencyList[auth.countryDetails.countryCode]);
  const { body: page, ...load } = useLoad(fetchPageDetails, [
    idText(categoryId),
    isBanner,
    pageCode,
  ]);
  useScreenView(page?.name);

  const isEmpty = page !== undefined && Object.keys(page.catalogues ?? {}).length === 0;
  const isReady = page !== undefined && !isEmpty;
  useEffect(() => {
    if (isEmpty && isFocused) showNothingToBuy();
  }, [isEmpty, isFocused]);

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <HeaderWithCart
        count={cartCount}
        onClickBack={pressBack}
        onClickCart={() => navigateTo('Cart')}
      />
      {isReady ? (
        <ProductOffer
          key={variantColor}
          {...{ page, cartCount }}
          pageParams={{ categoryId: page.pageCategoryId, isBanner, variantColor }}
        />
      ) : (
        <>
          {load.status === 'failed' ? (
            <View style={styles.failure}>
              <FailedState onTryAgain={load.reload} />
            </View>
          ) : (
            <CustomLoader />
          )}
          <Footer totalPrice={0} currency={currency} disable />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  failure: { flex: 1, marginBottom: 96 },
});
