/*
 * Draws texts as a list, with a dot or a running number before each.
 */
import { Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { progressLook } from '../progressLook';

export type ListType = 'bullets' | 'numbers';

/**
 * Only 'bullets' gives dots; a list with no listType is numbered, from 1.
 */
type Props = { items: readonly string[]; listType?: ListType };

/**
 * The position serves as the key, so the same text may occur twice. That suits rows that hold no
 * state of their own.
 */
export const TextList = ({ items, listType }: Props) => (
  <View role="list" style={styles.list}>
    {items.map((item, index) => (
      <View key={index} role="listitem" style={styles.row}>
        {listType === 'bullets' ? (
          <View style={styles.dot} />
        ) : (
          <Text style={[typography.smallStrong, styles.number]}>{index + 1}.</Text>
        )}
        <Text style={[typography.note, progressLook.rest]}>{item}</Text>
      </View>
    ))}
  </View>
);

/**
 * The minimum width lines up the texts behind numbers of different widths.
 */
const styles = ScaledSheet.create({
  list: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  dot: {
    width: 6,
    height: 6,
    marginTop: '7@ms',
    marginHorizontal: 2,
    borderRadius: 3,
    backgroundColor: Colors.LIGHT_BLUE,
  },
  number: { minWidth: '16@ms' },
});
