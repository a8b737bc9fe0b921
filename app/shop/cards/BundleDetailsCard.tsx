import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { TouchReach } from '@/components/buttons/TouchReach';
import { ChevronUpIcon } from '@/components/icons/ChevronUpIcon';
import { cardOutline } from '@/components/layout/cardOutline';
import { SlideIn } from '@/components/layout/SlideIn';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Badge } from '../components/Badge';
import { Prices } from '../components/Prices';
import { QtyInput } from '../components/QtyInput';
import { ShopImage } from '../components/ShopImage';
import { BundleItems } from './BundleItems';
import { cardLook } from './cardLook';
import { identityOf, isSoldOut } from './cardRules';
import type { CardItem, ColorChoice, QuantityChoice } from './cardRules';
import { StockMessage } from './StockMessage';

type Props = {
  bundle: CardItem;
  bundleName: string | undefined;
  bundleColors?: readonly string[];
  colorsNotAvailable?: readonly string[];
  quantity?: number;
  currencyCode?: string;
  isCartItem?: boolean;
  isLoading?: boolean;
  onChangeQuantity?: (choice: QuantityChoice) => void;
  onChangeColor?: (choice: ColorChoice) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const REACH = 8;

/** A bundle of three or more products, which unfolds into them. */
export const BundleDetailsCard = ({
  bundle,
  bundleName,
  bundleColors = [],
  colorsNotAvailable = [],
  quantity,
  currencyCode,
  isCartItem = false,
  isLoading = false,
  onChangeQuantity,
  onChangeColor,
  containerStyle,
}: Props) => {
  const { hasLargeText } = useAppWindow();
  const [isUnfolded, setIsUnfolded] = useState(false);
  // Beside the colour that it is about. The cart says it without being unfolded.
  const isLowInside = !isCartItem && bundleColors.length > 0;
  const isGone = isSoldOut(bundle, isCartItem ? [] : bundleColors, colorsNotAvailable);

  return (
    <View
      testID={`product ${bundle.productKey}`}
      style={[!isCartItem && styles.box, containerStyle]}
    >
      {isCartItem && <Badge text={translations.bundle} style={styles.badge} />}
      <View style={cardLook.row}>
        <ShopImage uri={bundle.tileImages?.[0]?.imageUrl} fit="contain" style={cardLook.image} />
        <View style={cardLook.content}>
          <StockMessage isSoldOut={isGone} isLowStock={!isLowInside && bundle.isLowStock} />
          <Text style={typography.smallStrong}>{bundleName}</Text>
          <View style={cardLook.lastLine}>
            {(isCartItem || !isGone) && (
              <QtyInput
                quantity={quantity || bundle.quantity}
                isLoading={isLoading}
                onChangeQuantity={(qty) => onChangeQuantity?.({ ...identityOf(bundle), qty })}
              />
            )}
            <Prices
              price={bundle.price}
              strikeoutPrice={bundle.strikeoutPrice}
              currency={currencyCode || bundle.currency}
              isSmall={isCartItem}
              style={[cardLook.prices, hasLargeText && cardLook.pricesBelow]}
            />
          </View>
        </View>
      </View>
      <Pressable
        role="button"
        aria-label={translations.products_in_bundle}
        aria-expanded={isUnfolded}
        hitSlop={REACH}
        onPress={() => setIsUnfolded(!isUnfolded)}
        style={({ pressed }) => [
          styles.arrow,
          isCartItem && styles.cartArrow,
          pressed && styles.pressed,
        ]}
      >
        <TouchReach by={REACH} />
        <View style={!isUnfolded && styles.down}>
          <ChevronUpIcon />
        </View>
      </Pressable>
      {isUnfolded && (
        <SlideIn from={-8} style={[styles.items, isCartItem && styles.ruled]}>
          <BundleItems
            {...{ bundle, bundleName, colorsNotAvailable, isCartItem }}
            colors={bundleColors}
            isLowStock={isLowInside && bundle.isLowStock}
            onChangeColor={(color) => onChangeColor?.({ ...identityOf(bundle), color })}
          />
        </SlideIn>
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  box: { ...cardOutline, padding: 12, paddingBottom: 0 },
  badge: { marginBottom: 6 },
  arrow: { height: 28, alignItems: 'center', justifyContent: 'center', marginTop: 8 },
  cartArrow: { width: '80%' },
  pressed: { opacity: 0.5 },
  down: { transform: [{ rotate: '180deg' }] },
  items: { paddingTop: 8, paddingBottom: 12 },
  ruled: { paddingTop: 12, paddingBottom: 0, borderTopWidth: 1, borderColor: Colors.GRAY_92 },
});
