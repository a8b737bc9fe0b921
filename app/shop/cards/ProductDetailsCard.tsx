import { Text, View } from 'react-native';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';

import { ColorPicker } from '@/components/fields/ColorPicker';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { colorLabelOf } from '@/core/shop/shopMappers';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { ColorLine } from '../components/ColorView';
import { Prices } from '../components/Prices';
import { QtyInput } from '../components/QtyInput';
import { ShopImage } from '../components/ShopImage';
import { cardLook } from './cardLook';
import { hasColorChoice, identityOf, isSoldOut } from './cardRules';
import type { CardItem, ColorChoice, QuantityChoice } from './cardRules';
import { StockMessage } from './StockMessage';

type Props = {
  item: CardItem;
  /** Where these three are empty, the item's own show. */
  productName?: string;
  description?: string;
  currencyCode?: string;
  /** For an item without a picture. */
  image?: string;
  quantity?: number;
  productColors?: readonly string[];
  colorsNotAvailable?: readonly string[];
  selectedColor?: string;
  showColorPicker?: boolean;
  showQtyInput?: boolean;
  showPrice?: boolean;
  isCartItem?: boolean;
  /** Of the bundle that the item belongs to. */
  isBundleLowStock?: boolean;
  bundleName?: string;
  isLoading?: boolean;
  onChangeQuantity?: (choice: QuantityChoice) => void;
  onColorChange?: (choice: ColorChoice) => void;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
};

/** One product where its colour and quantity are chosen or shown. */
export const ProductDetailsCard = ({
  item,
  productName = '',
  description,
  currencyCode,
  image,
  quantity = 0,
  productColors = [],
  colorsNotAvailable = [],
  selectedColor = '',
  showColorPicker = true,
  showQtyInput = true,
  showPrice = true,
  isCartItem = false,
  isBundleLowStock = false,
  bundleName = '',
  isLoading = false,
  onChangeQuantity,
  onColorChange,
  containerStyle,
  imageStyle,
}: Props) => {
  const { hasLargeText } = useAppWindow();
  const isGone = isSoldOut(item, isCartItem ? [] : productColors, colorsNotAvailable);
  const hasStockMessage =
    (showColorPicker && isBundleLowStock) || (showQtyInput && (isGone || item.isLowStock));
  const hasStepper = showQtyInput && (isCartItem || !isGone);
  const about = item.isGift ? undefined : description || item.description;

  const pickColor = (color: string) => {
    onColorChange?.({ ...identityOf(item), color });
    logEvent(events.colour_picked.id, {
      colour: colorLabelOf(color),
      product: productName || bundleName,
    });
  };

  return (
    <View testID={`product ${item.productKey}`} style={[cardLook.row, containerStyle]}>
      <ShopImage
        uri={item.tileImages?.[0]?.imageUrl || image}
        fit="contain"
        style={[cardLook.image, imageStyle]}
      />
      <View style={cardLook.content}>
        {hasStockMessage && <StockMessage isSoldOut={isGone} isLowStock />}
        <Text style={typography.smallStrong}>{productName || item.name}</Text>
        {about ? <Text style={typography.caption}>{about}</Text> : null}
        {isCartItem && showQtyInput && item.color ? (
          <ColorLine
            color={item.color}
            colorLabel={item.colorLabel ?? ''}
            semiCircleHeight={8}
            containerStyle={styles.swatch}
          />
        ) : null}
        {showColorPicker && hasColorChoice(item.productKey) && (
          <View style={!isCartItem && styles.picker}>
            <ColorPicker
              accessibilityKey={String(item.productId)}
              colors={isCartItem ? [selectedColor] : productColors}
              colorsNotAvailable={colorsNotAvailable}
              selectedColor={isCartItem ? undefined : selectedColor}
              disabled={isCartItem}
              onChange={pickColor}
              outerContainerStyle={!isCartItem && styles.ring}
            />
          </View>
        )}
        {(hasStepper || showPrice || item.isGift) && (
          <View style={cardLook.lastLine}>
            {hasStepper && (
              <QtyInput
                quantity={isCartItem ? quantity : item.quantity || quantity}
                isLoading={isLoading}
                onChangeQuantity={(qty) => onChangeQuantity?.({ ...identityOf(item), qty })}
              />
            )}
            {item.isGift ? (
              <>
                <Text style={typography.caption}>{formatString(translations.qty, quantity)}</Text>
                <Text style={typography.smallStrong}>{translations.free}</Text>
              </>
            ) : (
              showPrice && (
                <Prices
                  price={item.price}
                  strikeoutPrice={item.strikeoutPrice}
                  currency={currencyCode || item.currency}
                  isSmall={isCartItem}
                  style={[cardLook.prices, hasLargeText && cardLook.pricesBelow]}
                />
              )
            )}
          </View>
        )}
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  swatch: { width: 8, height: 8 },
  // The first circle, not its touch area, lines up with the name.
  picker: { marginLeft: -8 },
  ring: { width: '28@ms', height: '28@ms', padding: 1 },
});
