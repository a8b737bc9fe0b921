import { useState } from 'react';
import { FlatList, Pressable, ScrollView, Text, View } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { Page } from '@/components/layout/Page';
import { FailedState } from '@/components/loading/FailedState';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { getMultiproductPurchaseHistory } from '@/core/requests/CoreApi';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { sideways } from '@/platform/screen/sideways';

import { ProductCardV2 } from './ProductCardV2';
import { mapPurchasedProducts } from './purchasedProducts';
import type { ProductType } from './purchasedProducts';
import { useNavigateToSkyTrail } from './useNavigateToSkyTrail';

const CHIPS = [
  ['All', 'referral_status_all'],
  ['RETAINER', 'retainers'],
  ['WHITENING', 'dorvik_whitening_pen_heading'],
  ['ALIGNER', 'dorvik_invisible_braces_heading'],
] as const;

export const PurchaseHistory = () => {
  const hasSession = useAppSelector(({ auth }) => Boolean(auth.token));
  const history = useLoad(getMultiproductPurchaseHistory, hasSession ? [] : null);
  const { navigateToSkyTrail, skyTrail, isOpening } = useNavigateToSkyTrail();
  const [filter, setFilter] = useState<ProductType | 'All'>('All');
  const products = mapPurchasedProducts(history.body).filter(
    ({ product_type }) => filter === 'All' || product_type === filter,
  );

  return (
    <Page
      title={translations.purchase_history}
      scrolls={false}
      isLoading={history.status === 'loading' || isOpening}
    >
      <View>
        <ScrollView {...sideways} contentContainerStyle={styles.chips}>
          {CHIPS.map(([kind, label]) => (
            <Pressable
              key={kind}
              accessibilityRole="button"
              {...currentProps(kind === filter)}
              onPress={() => setFilter(kind)}
              style={({ pressed }) => [
                styles.chip,
                kind === filter && styles.chosen,
                pressed && styles.pressed,
              ]}
            >
              <Text style={[typography.smallStrong, kind === filter && typography.onDark]}>
                {translations[label]}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
      {history.status === 'failed' && <FailedState onTryAgain={history.reload} />}
      {(history.status === 'loaded' || history.status === 'idle') && (
        <FlatList
          data={products}
          renderItem={({ item }) => (
            <ProductCardV2 product={item} skyTrail={skyTrail} onPress={navigateToSkyTrail} />
          )}
          ListEmptyComponent={
            <View style={styles.empty}>
              <Text style={styles.emptyText}>{translations.no_orders_to_show}</Text>
            </View>
          }
          tabIndex={0}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      )}
    </Page>
  );
};

const styles = ScaledSheet.create({
  chips: { gap: 8, paddingHorizontal: 20, paddingBottom: 8 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: Colors.GRAY_80,
    borderRadius: 22,
  },
  chosen: { borderColor: Colors.LIGHT_BLUE, backgroundColor: Colors.LIGHT_BLUE },
  pressed: { opacity: 0.7 },
  list: { paddingHorizontal: 20, paddingBottom: 32 },
  empty: { marginTop: 16, padding: 32, borderRadius: 12, backgroundColor: Colors.WHITE_SMOKE },
  emptyText: { ...typography.note, textAlign: 'center' },
});
