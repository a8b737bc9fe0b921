import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { CustomBlurView } from '@/components/layout/CustomBlurView';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { pressBack } from '@/core/navigation/back';
import { navigateTo } from '@/core/navigation/navigationService';
import { useHiddenTabBar } from '@/core/navigation/useHiddenTabBar';
import { fetchShopProducts } from '@/core/requests/CoreApi';
import { useLoad } from '@/core/requests/useLoad';
import { getCataloguesToShow, getCountrySpecificFilterTags } from '@/core/shop/catalogueChoices';
import { fetchCatalogueFilterTags } from '@/core/shop/shopRequests';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { sideways } from '@/platform/screen/sideways';
import { StatusBar } from '@/platform/screen/StatusBar';

import { HeaderWithCart } from '../components/HeaderWithCart';
import { SearchBar } from './SearchBar';
import { getAlignerProductData } from './shopSearch';
import { useShopSearch } from './useShopSearch';

/** How far the chips stand from the top of their bar. Scrolling further hides the tab bar. */
const ABOVE_CHIPS = 8;

export const ShopLanding = () => {
  const cartCount = useAppSelector(({ shop }) => shop.cart.count);
  const catalogue = useAppSelector(({ shop }) => shop.productsCatalogue);
  const byTag = useAppSelector(({ shop }) => shop.tagMappedCatalogues);
  const tags = useAppSelector(({ shop }) => shop.catalogueFilterTags);
  const settingsProducts = useAppSelector(({ utility }) => utility.products);
  const currency = useAppSelector(({ utility }) => utility.currency);
  const banner = useAppSelector(({ auth, utility }) => {
    const audience = auth.token ? 'ECOMMERCE' : 'ECOMMERCE_GUEST';
    return utility.coupons.find(({ type }) => type === audience)?.text;
  });
  const search = useShopSearch({
    aligner: getAlignerProductData(settingsProducts, currency),
    catalogue: getCataloguesToShow(catalogue),
    byTag,
  });

  // The start loads both, unless it had no connection.
  useLoad(fetchShopProducts, Object.keys(catalogue).length === 0 ? [] : null);
  useLoad(fetchCatalogueFilterTags, tags.length === 0 ? [] : null);

  const isFocused = useIsFocused();
  const scroller = useRef<ScrollViewInstance>(null);
  const [isScrolled, setIsScrolled] = useState(false);
  useHiddenTabBar(isScrolled);

  const handleFilterClick = (tag: string) => {
    search.selectFilter(tag);
    scroller.current?.scrollTo({ y: 0 });
  };

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <HeaderWithCart
        count={cartCount}
        onClickBack={pressBack}
        onClickCart={() => navigateTo('Cart')}
      />
      {banner ? <Text style={[typography.smallStrong, styles.banner]}>{banner}</Text> : null}
      <Text role="heading" style={[typography.heading, styles.title]}>
        {translations.shop_all}
      </Text>
      <ScrollView
        ref={scroller}
        stickyHeaderIndices={[0]}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > ABOVE_CHIPS)}
      >
        <View>
          <CustomBlurView customStyle={styles.bar}>
            <ScrollView {...sideways} contentContainerStyle={styles.chips}>
              {getCountrySpecificFilterTags(tags, byTag).map(({ key, value }) => {
                const isSelected = key === search.filter;
                return (
                  <Pressable
                    key={key}
                    role="button"
                    {...currentProps(isSelected)}
                    onPress={() => handleFilterClick(key)}
                    style={({ pressed }) => [
                      styles.chip,
                      isSelected && styles.selected,
                      pressed && styles.pressed,
                    ]}
                  >
                    <Text style={[typography.smallStrong, isSelected && typography.onDark]}>
                      {value}
                    </Text>
                  </Pressable>
                );
              })}
            </ScrollView>
          </CustomBlurView>
        </View>
        <SearchBar
          searchInput={search.searchInput}
          onSearchInputChange={search.onSearchInputChange}
          loading={search.isSearching}
        />
      </ScrollView>
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  banner: {
    paddingVertical: 8,
    paddingHorizontal: 20,
    textAlign: 'center',
    backgroundColor: Colors.ALICE_BLUE_7,
  },
  title: { paddingTop: 16, paddingHorizontal: 20 },
  bar: { position: 'relative', elevation: 0 },
  chips: { gap: 8, paddingTop: ABOVE_CHIPS, paddingBottom: 12, paddingHorizontal: 20 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.GRAY_80,
    borderRadius: 999,
  },
  selected: { borderColor: Colors.JAGUAR, backgroundColor: Colors.JAGUAR },
  pressed: { opacity: 0.6 },
});
