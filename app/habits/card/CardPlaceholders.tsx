import { StyleSheet, View } from 'react-native';

import { CustomSkeleton } from '@/components/loading/CustomSkeleton';

import { cardStyles, CHECK_SIZE } from './cardStyles';

/** Two cards' shapes, while the habits load. */
export const CardPlaceholders = () =>
  [0, 1].map((index) => (
    <View key={index} style={[cardStyles.card, cardStyles.inactive]}>
      <CustomSkeleton useChildren>
        <View style={cardStyles.row}>
          <View style={styles.bars}>
            <View style={[styles.bar, styles.short]} />
            <View style={styles.bar} />
          </View>
          <View style={[cardStyles.check, styles.round]} />
        </View>
      </CustomSkeleton>
    </View>
  ));

const styles = StyleSheet.create({
  bars: { flex: 1, gap: 12 },
  bar: { height: 14, borderRadius: 7 },
  short: { width: '60%' },
  round: { borderRadius: CHECK_SIZE / 2 },
});
