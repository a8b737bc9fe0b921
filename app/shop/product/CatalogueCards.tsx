import { StyleSheet, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import type { ShopCatalogue } from '@/core/shop/records';
import { translations } from '@/localization/translations';

import { BundleDetailsCard } from '../cards/BundleDetailsCard';
import { ProductDetailsCard } from '../cards/ProductDetailsCard';
import type { Purchase } from '../purchase/usePurchase';

type Props = { catalogues: ShopCatalogue; purchase: Purchase; isBundle?: boolean };

/** A card for each thing that the page sells. */
export const CatalogueCards = ({ catalogues, purchase, isBundle = false }: Props) => {
  const entries = Object.values(catalogues);
  const isBesideBundles = entries.some(({ isExpandableBundle }) => isExpandableBundle);
  return (
    <View style={styles.cards}>
      {isBundle && (
        <Text role="heading" style={typography.section}>
          {translations.select_your_bundle}
        </Text>
      )}
      {entries.map((entry) => {
        const { productKey, name, colors } = entry;
        const variant = purchase.variantOf(productKey);
        if (!variant) return null;
        const card = {
          quantity: purchase.selection[productKey]?.qty,
          currencyCode: entry.currency,
          colorsNotAvailable: entry.outOfStockColors,
          onChangeQuantity: purchase.changeQuantity,
        };
        return entry.isExpandableBundle ? (
          <BundleDetailsCard
            key={productKey}
            {...card}
            bundle={variant}
            bundleName={name}
            bundleColors={colors}
            onChangeColor={purchase.changeColor}
          />
        ) : (
          <ProductDetailsCard
            key={productKey}
            {...card}
            item={variant}
            productName={name}
            description={variant.description || entry.quantity}
            showColorPicker={colors.length > 0}
            productColors={colors}
            selectedColor={variant.color}
            onColorChange={purchase.changeColor}
            containerStyle={isBesideBundles && styles.indented}
          />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  cards: { gap: 24 },
  // A bundle card's border and padding.
  indented: { paddingHorizontal: 13 },
});
