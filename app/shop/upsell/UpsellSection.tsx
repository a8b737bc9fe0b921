import { ScrollView, Text, View } from 'react-native';

import { NextStep } from '@/components/layout/NextStep';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { UpsellProduct } from '@/core/shop/records';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { sideways } from '@/platform/screen/sideways';

import { UpsellProductCard } from './UpsellProductCard';

type Props = {
  upsellProducts: readonly UpsellProduct[];
  isFetching?: boolean;
  addUpsellProductToCart?: (product: UpsellProduct) => unknown;
};

/** Products that the cart does not hold yet. It reaches the screen's edges, and pads itself. */
export const UpsellSection = ({
  upsellProducts,
  isFetching = false,
  addUpsellProductToCart,
}: Props) => {
  const { hasLargeText } = useAppWindow();
  const hasProducts = upsellProducts.length > 0;
  if (!hasProducts && !isFetching) return null;
  return (
    <View>
      <View style={styles.titleRow}>
        {hasProducts && (
          <Text role="heading" style={[typography.strong, styles.title]}>
            {translations.upsell_complete_your_set}
          </Text>
        )}
      </View>
      {isFetching ? (
        <View style={[styles.row, styles.placeholders]}>
          {[1, 2, 3].map((place) => (
            <CustomSkeleton key={place} customStyle={[styles.slot, styles.placeholder]} />
          ))}
        </View>
      ) : (
        // Where one was added, the next one moves under the finger.
        <NextStep step={upsellProducts.map(({ id }) => id).join()}>
          <ScrollView {...sideways} contentContainerStyle={styles.row}>
            {upsellProducts.map((product) => (
              <View key={product.id} style={[styles.slot, hasLargeText && styles.wide]}>
                <UpsellProductCard
                  productInfo={product}
                  pressHandler={(pressed) => addUpsellProductToCart?.(pressed)}
                />
              </View>
            ))}
          </ScrollView>
        </NextStep>
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  titleRow: {
    marginHorizontal: 20,
    paddingTop: 20,
    borderTopWidth: 1,
    borderColor: Colors.GRAY_92,
  },
  title: { marginBottom: 12, textAlign: 'center' },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 20 },
  placeholders: { overflow: 'hidden' },
  slot: { width: '128@ms' },
  wide: { width: '200@ms' },
  placeholder: { height: '204@ms', borderRadius: 12 },
});
