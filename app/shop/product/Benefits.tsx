import { Text, View } from 'react-native';

import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { ProductPage } from '@/core/shop/pageRecords';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { ShopImage } from '../components/ShopImage';

export const Benefits = ({ benefits }: Pick<ProductPage, 'benefits'>) => {
  const { hasLargeText } = useAppWindow();
  return benefits?.length ? (
    <View style={styles.row}>
      {benefits.map(({ id, iconImageUrl, name }) => (
        <View key={id} style={[styles.benefit, hasLargeText && styles.wide]}>
          <ShopImage uri={iconImageUrl} fit="contain" style={styles.icon} />
          <Text style={[typography.caption, styles.name]}>{name}</Text>
        </View>
      ))}
    </View>
  ) : null;
};

const styles = ScaledSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: 12,
    marginTop: 4,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: Colors.ALICE_BLUE,
  },
  benefit: { width: '33%', alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  wide: { width: '50%' },
  icon: { width: '32@ms', height: '32@ms' },
  name: { textAlign: 'center', color: Colors.JAGUAR },
});
