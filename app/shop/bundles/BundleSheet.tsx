import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';

import { CustomBottomSheet } from '@/components/dialogs/CustomBottomSheet';
import { sheetFrame } from '@/components/dialogs/Sheet';
import { SheetHandle } from '@/components/dialogs/SheetHandle';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { getInitialCatalogueVariants } from '@/core/shop/catalogueChoices';
import type { ShopCatalogueEntry } from '@/core/shop/records';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { BundleItems } from '../cards/BundleItems';
import { isSoldOut } from '../cards/cardRules';
import { StockMessage } from '../cards/StockMessage';
import { Badge } from '../components/Badge';
import { QtyInput } from '../components/QtyInput';
import { ReviewRating } from '../components/ReviewRating';
import { ShopImage } from '../components/ShopImage';
import { Title } from '../components/Title';
import { AddedToCartPopup } from '../purchase/AddedToCartPopup';
import type { AddToCart } from '../purchase/addSelection';
import { Footer, useFooterRoom } from '../purchase/Footer';
import { usePurchase } from '../purchase/usePurchase';

type Props = {
  bundle: ShopCatalogueEntry;
  rating?: number;
  cartCount: number;
  handleAddToCart: AddToCart;
  /** It has slid out. What was chosen in it, and the pop-up's timer, end with it. */
  onGone: () => void;
};

/** On iOS the content follows a pull beyond its top, and the sheet does not hear of it. */
const PULL_TO_CLOSE = 80;

export const BundleSheet = ({ bundle, rating, cartCount, handleAddToCart, onGone }: Props) => {
  const { productKey, name, colors, outOfStockColors } = bundle;
  const [isOpen, setIsOpen] = useState(true);
  const closeBundle = () => setIsOpen(false);

  const catalogues = { [productKey]: bundle };
  const purchase = usePurchase({
    catalogues,
    opening: getInitialCatalogueVariants({ catalogues }),
    handleAddToCart,
    onNothingAdded: closeBundle,
    onLeave: closeBundle,
  });
  const paddingBottom = useFooterRoom();
  const variant = purchase.variantOf(productKey);
  if (!variant) return null;
  const isGone = isSoldOut(variant, colors, outOfStockColors);

  return (
    <>
      <CustomBottomSheet
        isVisible={isOpen}
        handleBackdropPress={closeBundle}
        handleSwipeDown={closeBundle}
        onModalHide={onGone}
        customStyle={styles.sheet}
      >
        <View style={styles.header}>
          <SheetHandle onPress={closeBundle} />
          <View style={styles.deal}>
            <Badge text={translations.bundle} style={styles.pill} />
            <Text style={[typography.smallStrong, styles.dealText]}>{translations.more_deals}</Text>
          </View>
        </View>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom }}
          onScrollEndDrag={({ nativeEvent }) => {
            if (nativeEvent.contentOffset.y < -PULL_TO_CLOSE) closeBundle();
          }}
        >
          <ShopImage
            uri={variant.landscapeImages[0]?.imageUrl}
            fit="contain"
            style={styles.banner}
          />
          {variant.discountLabel ? (
            <Badge text={variant.discountLabel} style={styles.discount} />
          ) : null}
          <View style={styles.body}>
            <View style={styles.title}>
              <StockMessage isSoldOut={isGone} isLowStock={!variant.color && variant.isLowStock} />
              <Title name={name} />
              {rating !== undefined && <ReviewRating rating={rating} size={16} />}
            </View>
            {!isGone && (
              <QtyInput
                showLabel
                type="large"
                quantity={purchase.selection[productKey]?.qty}
                onChangeQuantity={(qty) => purchase.changeQuantity({ productKey, qty })}
              />
            )}
            <BundleItems
              bundle={variant}
              bundleName={name}
              colors={colors}
              colorsNotAvailable={outOfStockColors}
              isLowStock={Boolean(variant.color) && variant.isLowStock}
              onChangeColor={(color) => purchase.changeColor({ productKey, color })}
            />
          </View>
        </ScrollView>
        <Footer
          {...purchase.footer}
          disable={purchase.footer.disable || !isOpen}
          saveOffer={variant.discountLabel}
        />
      </CustomBottomSheet>
      {isOpen && purchase.popup && <AddedToCartPopup {...purchase.popup} cartCount={cartCount} />}
    </>
  );
};

const styles = ScaledSheet.create({
  sheet: { ...sheetFrame, height: '90%', overflow: 'hidden' },
  header: { backgroundColor: Colors.JAGUAR },
  deal: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingBottom: 16,
  },
  pill: { alignSelf: 'center', borderWidth: 1, borderColor: Colors.WHITE },
  dealText: { flex: 1, color: Colors.WHITE },
  banner: { width: '100%', aspectRatio: 25 / 14, backgroundColor: Colors.GHOST_WHITE_1 },
  discount: { position: 'absolute', top: 12, left: 20 },
  body: { gap: 20, paddingTop: 20, paddingHorizontal: 20 },
  title: { gap: 4 },
});
