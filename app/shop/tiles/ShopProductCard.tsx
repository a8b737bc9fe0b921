import { useId } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { describedProps } from '@/components/buttons/describedProps';
import { ColorPicker } from '@/components/fields/ColorPicker';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { getInitialVariant } from '@/core/shop/catalogueChoices';
import type { ListedCatalogueEntry, ShopCatalogueEntry } from '@/core/shop/records';
import { INVISIBLE_BRACES_CATEGORY_ID } from '@/core/shop/shopConstants';
import { formatCurrency } from '@/localization/formatters';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { hasColorChoice, isSoldOut } from '../cards/cardRules';
import { Badge } from '../components/Badge';
import { Prices } from '../components/Prices';
import { ReviewRating } from '../components/ReviewRating';
import { ShopImage } from '../components/ShopImage';
import { tileLook } from './tileLook';

type Props = {
  productInfo: ShopCatalogueEntry | ListedCatalogueEntry;
  pressHandler: (categoryId: string) => void;
};

/** An entry of the catalogue as a card for a grid. */
export const ShopProductCard = ({ productInfo, pressHandler }: Props) => {
  const contentId = useId();
  const { categoryId, productName = '', tradeMark, rating, colors, outOfStockColors } = productInfo;
  const { SALE_TAG: sale, PRODUCT_TAG: tag } = productInfo.cardTags;
  const variant = getInitialVariant(productInfo);
  const isTreatment = categoryId === INVISIBLE_BRACES_CATEGORY_ID;
  const isGone = !isTreatment && isSoldOut(variant, colors, outOfStockColors);
  const spoken = [productName, formatCurrency(variant?.price, productInfo.currency)];
  if (isGone) spoken.push(translations.sold_out);

  return (
    <TouchableOpacity
      {...controlProps('shop_product_image', categoryId)}
      {...describedProps(contentId, spoken.join(', '))}
      activeOpacity={0.8}
      onPress={() => pressHandler(categoryId)}
      style={tileLook.card}
    >
      <View style={styles.band}>
        {isGone && (
          <Badge
            text={translations.sold_out}
            style={styles.soldOut}
            textStyle={styles.soldOutText}
          />
        )}
        {!isGone && sale?.id ? (
          <Badge text={sale.valueInCapitalCase ?? ''} style={styles.sale} />
        ) : null}
      </View>
      <ShopImage uri={variant?.tileImages[isTreatment ? 0 : 1]?.imageUrl} style={tileLook.square} />
      <View id={contentId} style={styles.content}>
        {tag?.id ? (
          <Text style={[typography.caption, typography.accent]}>{tag.valueInCapitalCase}</Text>
        ) : null}
        <View style={styles.rating}>
          <ReviewRating rating={rating?.average} />
          <Text style={typography.caption}>({rating?.count ?? 0})</Text>
        </View>
        {tradeMark ? <Text style={typography.caption}>{tradeMark}</Text> : null}
        <Text style={typography.smallStrong}>{productName}</Text>
        <Prices
          isSmall
          price={variant?.price}
          strikeoutPrice={variant?.strikeoutPrice}
          currency={productInfo.currency}
        />
        {colors.length > 0 && hasColorChoice(productInfo.productKey) && (
          <ColorPicker disabled colors={colors} colorsNotAvailable={outOfStockColors} />
        )}
      </View>
    </TouchableOpacity>
  );
};

const styles = ScaledSheet.create({
  band: {
    minHeight: '32@ms',
    flexDirection: 'row',
    justifyContent: 'flex-end',
    padding: 8,
    backgroundColor: Colors.GHOST_WHITE_1,
  },
  soldOut: { backgroundColor: Colors.QUARTS },
  soldOutText: { color: Colors.GRAY_40 },
  sale: { backgroundColor: Colors.RADICAL_RED },
  content: { gap: 4, padding: 12 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
