import { Image, Pressable, Text, View } from 'react-native';

import { ChevronRightBlack } from '@/components/icons/ChevronRightBlack';
import { TickGreenFilled2 } from '@/components/icons/TickGreenFilled2';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { detailOf } from './purchasedProducts';
import type { PurchasedProduct } from './purchasedProducts';

type Props = {
  product: PurchasedProduct;
  /** The compact tile of the home screen in place of the full row. */
  component?: boolean;
  onPress: (product: PurchasedProduct) => unknown;
  /** Without the treatment pages of the website a product leads nowhere. */
  skyTrail: boolean;
};

const PICTURES = {
  RETAINER: 'retainer_product',
  WHITENING: 'whitening_product',
  ALIGNER: 'aligner_product',
} as const;

const titleOf = ({ product_type, name }: PurchasedProduct) => {
  if (product_type === 'RETAINER') return translations.dorvik_clear_retainer;
  return product_type === 'WHITENING' ? translations.dorvik_whitening_pen : name;
};

export const ProductCardV2 = ({ product, component = false, onPress, skyTrail }: Props) => (
  <Pressable
    accessibilityRole={skyTrail ? 'button' : undefined}
    focusable={skyTrail}
    onPress={() => onPress(product)}
    style={({ pressed }) => [
      styles.card,
      component ? styles.tile : styles.row,
      pressed && skyTrail && styles.pressed,
    ]}
  >
    <Image source={global_images[PICTURES[product.product_type]]} style={styles.picture} alt="" />
    <View style={styles.lines}>
      <Text style={styles.title}>{titleOf(product)}</Text>
      <View style={styles.detailLine}>
        <Text style={styles.detail}>{detailOf(product)}</Text>
        {skyTrail && !component && !product.tags.includes('DorvikWhitening') && (
          <ChevronRightBlack width={23} height={23} />
        )}
      </View>
      {product.payment_date !== '' && (
        <View style={styles.statusLine}>
          <TickGreenFilled2 width={14} height={14} />
          <Text style={styles.status}>
            {formatString(translations.dorvik_purchased_on, product.payment_date)}
          </Text>
        </View>
      )}
    </View>
  </Pressable>
);

const styles = ScaledSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  row: { paddingVertical: 16, borderBottomWidth: 2, borderBottomColor: Colors.WHITE_SMOKE_1 },
  tile: { padding: 12, borderRadius: 12, backgroundColor: Colors.WHITE_SMOKE },
  pressed: { opacity: 0.7 },
  picture: { width: '50@ms', height: '50@ms', borderRadius: 8 },
  lines: { flex: 1, gap: 2 },
  title: {
    maxWidth: '80%',
    ...typography.smallStrong,
  },
  detailLine: { minHeight: 23, flexDirection: 'row', alignItems: 'center' },
  detail: { ...typography.note, flex: 1 },
  statusLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  status: { ...typography.caption, flex: 1 },
});
