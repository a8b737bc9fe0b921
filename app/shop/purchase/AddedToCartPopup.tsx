import { use, useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CloseButton } from '@/components/buttons/CloseButton';
import { TickWithCircle } from '@/components/icons/TickWithCircle';
import { SlideIn } from '@/components/layout/SlideIn';
import { say } from '@/components/text/say';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { formatCurrency } from '@/localization/formatters';
import { formatString, translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { COLUMN_WIDTH, ScaledSheet } from '@/platform/screen/scaledSizes';

import { cardLook } from '../cards/cardLook';
import { ColorLine } from '../components/ColorView';
import { ShopImage } from '../components/ShopImage';
import type { Line } from './choice';

type Props = {
  itemsAdded: readonly Line[];
  subtotal: number;
  /** The units in the whole cart. */
  cartCount?: number;
  handleClose: () => void;
  handleViewCart: () => void;
  handleCheckout: () => void;
};

/** Confirms what went into the cart, for as long as its owner draws it. */
export const AddedToCartPopup = ({
  itemsAdded,
  subtotal,
  cartCount = 0,
  handleClose,
  handleViewCart,
  handleCheckout,
}: Props) => {
  const paddingTop = use(SafeAreaInsetsContext)?.top;
  const currency = itemsAdded[0]?.catalogue.currency;
  // There is something in it: none are known of only while the cart could not be loaded.
  const count = cartCount > 0 ? ` (${cartCount})` : '';
  useEffect(() => say(translations.added_to_cart), []);
  return (
    <Modal onRequestClose={handleClose}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        testID="popup-backdrop"
        onPress={handleClose}
        style={[StyleSheet.absoluteFill, styles.backdrop]}
      />
      <SlideIn from={-24} style={[styles.panel, { paddingTop }]}>
        <View style={styles.header}>
          <TickWithCircle color={Colors.PERSIAN_GREEN} />
          <Text role="heading" style={[typography.strong, styles.title]}>
            {translations.added_to_cart}
          </Text>
          <CloseButton onPress={handleClose} style={styles.close} />
        </View>
        <ScrollView contentContainerStyle={styles.lines}>
          {itemsAdded.map(({ productKey, catalogue, variant, qty }) => (
            <View key={productKey} style={cardLook.row}>
              <ShopImage uri={variant.tileImages[0]?.imageUrl} style={cardLook.image} />
              <View style={cardLook.content}>
                <Text style={typography.smallStrong}>{catalogue.name}</Text>
                {variant.colorLabel ? (
                  <ColorLine color={variant.color} colorLabel={variant.colorLabel} />
                ) : null}
                <View style={styles.apart}>
                  <Text style={typography.caption}>{formatString(translations.qty, qty)}</Text>
                  <Text style={typography.small}>
                    {formatCurrency(variant.price * qty, currency)}
                  </Text>
                </View>
              </View>
            </View>
          ))}
        </ScrollView>
        <View style={[styles.apart, styles.subtotal]}>
          <Text style={typography.strong}>{translations.subtotal}</Text>
          <Text style={typography.strong}>{formatCurrency(subtotal, currency)}</Text>
        </View>
        <View style={styles.buttons}>
          <ActionButton
            text={translations.view_cart + count}
            onPress={handleViewCart}
            style={styles.button}
          />
          <ActionButton
            kind="outlined"
            text={translations.checkout + count}
            onPress={handleCheckout}
            style={styles.button}
          />
        </View>
      </SlideIn>
    </Modal>
  );
};

const styles = ScaledSheet.create({
  backdrop: { backgroundColor: Colors.NEW_MIDNIGHT_BLUE, cursor: 'auto' },
  panel: {
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    maxHeight: '90%',
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingBottom: 20,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: Colors.WHITE,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 16 },
  title: { flex: 1 },
  close: { padding: 4 },
  lines: { gap: 12 },
  apart: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  subtotal: { marginTop: 16, paddingVertical: 16, borderTopWidth: 1, borderColor: Colors.GRAY_92 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '47%' },
});
