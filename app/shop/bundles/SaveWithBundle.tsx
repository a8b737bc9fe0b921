import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { ProductReviews } from '@/core/shop/pageRecords';
import type { ShopCatalogue, ShopCatalogueEntry } from '@/core/shop/records';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { sideways } from '@/platform/screen/sideways';

import type { AddToCart } from '../purchase/addSelection';
import { ProductCard } from '../tiles/ProductCard';
import { BundleSheet } from './BundleSheet';

type Props = {
  bundles: ShopCatalogue;
  /** Absent until they have loaded. */
  bundleRating: ProductReviews['saveWithBundleRating'] | undefined;
  cartCount: number;
  handleAddToCart: AddToCart;
  saveWithBundleText: string | undefined;
  /** True when a bundle's sheet opens, false once it is gone from the screen. */
  onSheetChange: (isShowing: boolean) => void;
};

/** The bundles that hold a page's product. Each is sold in a sheet of its own. */
export const SaveWithBundle = ({
  bundles,
  bundleRating,
  saveWithBundleText,
  onSheetChange,
  ...cart
}: Props) => {
  const [openBundle, setOpenBundle] = useState<ShopCatalogueEntry>();
  const ratingOf = ({ categoryId }: ShopCatalogueEntry) =>
    bundleRating && (bundleRating[categoryId]?.average ?? 0);
  const show = (bundle: ShopCatalogueEntry | undefined) => {
    setOpenBundle(bundle);
    onSheetChange(bundle !== undefined);
  };
  const onBundleClick = (bundle: ShopCatalogueEntry) => {
    show(bundle);
    logEvent(events.bundle_clicked.id, { bundle_type: bundle.name });
  };

  const offered = Object.values(bundles).filter(({ variants }) => variants.size > 0);
  if (offered.length === 0) return null;
  return (
    <View>
      {saveWithBundleText ? (
        <Text role="heading" style={[typography.section, styles.heading]}>
          {saveWithBundleText}
        </Text>
      ) : null}
      <ScrollView {...sideways} contentContainerStyle={styles.row}>
        {offered.map((bundle) => (
          <View key={bundle.productKey} style={styles.card}>
            <ProductCard
              landscapeMode
              showDescription
              showRating={bundleRating !== undefined}
              productInfo={bundle}
              rating={ratingOf(bundle)}
              pressHandler={() => onBundleClick(bundle)}
              imageStyle={styles.image}
              titleStyle={typography.strong}
            />
          </View>
        ))}
      </ScrollView>
      {openBundle && (
        <BundleSheet
          key={openBundle.productKey}
          {...cart}
          bundle={openBundle}
          rating={ratingOf(openBundle)}
          onGone={() => show(undefined)}
        />
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  heading: { marginBottom: 12, paddingHorizontal: 20 },
  row: { gap: 12, paddingHorizontal: 20 },
  card: { width: '292@ms' },
  image: { width: '96@ms', minHeight: '176@ms' },
});
