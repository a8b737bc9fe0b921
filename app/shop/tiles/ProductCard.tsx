import { useId } from 'react';
import { Platform, Text, TouchableOpacity, View } from 'react-native';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { describedProps } from '@/components/buttons/describedProps';
import { ColorPicker } from '@/components/fields/ColorPicker';
import { typography } from '@/components/text/typography';
import { getInitialVariant } from '@/core/shop/catalogueChoices';
import type {
  ListedCatalogueEntry,
  ShopCatalogueEntry,
  ShopOrderItem,
  ShopVariant,
} from '@/core/shop/records';
import { formatCurrency } from '@/localization/formatters';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { hasColorChoice } from '../cards/cardRules';
import { Badge } from '../components/Badge';
import { Prices } from '../components/Prices';
import { ReviewRating } from '../components/ReviewRating';
import { ShopImage } from '../components/ShopImage';
import { tileLook } from './tileLook';

type ProductCardPress = { categoryId?: string; productKey?: string; variantColor?: string };

type Props = {
  /** An entry of the catalogue, or something that was bought before. */
  productInfo: ShopCatalogueEntry | ListedCatalogueEntry | ShopOrderItem | undefined;
  pressHandler: (product: ProductCardPress) => unknown;
  /** The picture stands left, at the size of `imageStyle`. */
  landscapeMode?: boolean;
  showDescription?: boolean;
  showRating?: boolean;
  rating?: number | string;
  contentStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** The tile of a product. It is as wide as its place, and as high as its neighbours. */
export const ProductCard = ({
  productInfo,
  pressHandler,
  landscapeMode = false,
  showDescription = false,
  showRating = false,
  rating = 0,
  contentStyle,
  imageStyle,
  titleStyle,
}: Props) => {
  const contentId = useId();
  if (!productInfo) return <View />;

  const { categoryId, productKey, name, currency, colors } = productInfo;
  const entry = 'variants' in productInfo ? productInfo : undefined;
  const shown: Partial<ShopVariant> | undefined =
    'variants' in productInfo ? getInitialVariant(productInfo) : productInfo;
  const [firstVariant] = entry?.variants.values() ?? [];
  const picture = landscapeMode
    ? shown?.portraitImages?.find(({ type }) => type === 'SMALL')
    : shown?.tileImages?.[0];

  return (
    <TouchableOpacity
      {...controlProps('shop_product_image', categoryId)}
      // Voice control in a browser finds a button by the words that it shows.
      {...(Platform.OS === 'web'
        ? { accessibilityLabel: undefined }
        : describedProps(contentId, `${name}, ${formatCurrency(shown?.price, currency)}`))}
      activeOpacity={0.8}
      onPress={() => pressHandler({ categoryId, productKey, variantColor: colors[0] })}
      style={[tileLook.card, landscapeMode && styles.lying]}
    >
      <ShopImage uri={picture?.imageUrl} style={[!landscapeMode && tileLook.square, imageStyle]} />
      {landscapeMode && firstVariant?.discountLabel ? (
        <Badge text={firstVariant.discountLabel} style={styles.badge} />
      ) : null}
      <View id={contentId} style={[styles.content, landscapeMode && styles.beside, contentStyle]}>
        <View style={styles.group}>
          <Text style={[typography.smallStrong, titleStyle]}>{name}</Text>
          {showDescription && entry?.description ? (
            <Text numberOfLines={3} style={typography.caption}>
              {entry.description}
            </Text>
          ) : null}
        </View>
        <View style={styles.group}>
          {colors.length > 0 && hasColorChoice(productKey) && (
            <ColorPicker
              disabled
              accessibilityKey={categoryId}
              colors={colors}
              colorsNotAvailable={entry?.outOfStockColors}
            />
          )}
          <Prices
            isSmall
            price={shown?.price}
            strikeoutPrice={shown?.strikeoutPrice}
            currency={currency}
          />
          {showRating && <ReviewRating rating={rating} size={12} />}
        </View>
      </View>
    </TouchableOpacity>
  );
};

const styles = ScaledSheet.create({
  lying: { flexDirection: 'row' },
  badge: { position: 'absolute', top: 8, left: 8 },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 8, padding: 12 },
  beside: { flex: 1 },
  group: { gap: 4 },
});
