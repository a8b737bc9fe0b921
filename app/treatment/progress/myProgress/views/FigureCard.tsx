import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { IconProps } from '@/components/icons/Icon';
import { Colors } from '@/core/constants/Colors';

import { FillBar } from '../../FillBar';
import { progressLook } from '../../progressLook';

type Props = {
  Icon: ComponentType<IconProps>;
  label: string;
  /** Without it the card shows dashes. */
  value: string | number | undefined;
  unit?: string;
  /** How much of its goal it is, from 0 to 1. */
  share?: number;
};

/** One figure of the summary. */
export const FigureCard = ({ Icon, label, value, unit, share }: Props) => (
  <View accessible style={[progressLook.card, styles.card]}>
    <View style={progressLook.badge}>
      <Icon width={22} color={Colors.LIGHT_BLUE} />
    </View>
    <View style={styles.figure}>
      <View style={styles.row}>
        <Text style={[progressLook.text, progressLook.rest]}>{label}</Text>
        <Text style={progressLook.section}>
          {value ?? '--'}
          {unit && value !== undefined ? <Text style={progressLook.text}> {unit}</Text> : null}
        </Text>
      </View>
      {share !== undefined && (
        <FillBar
          share={share}
          color={share >= 1 ? Colors.PERSIAN_GREEN : Colors.LIGHT_BLUE}
          trackColor={Colors.SOLITUDE_GRAY}
        />
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  figure: { flex: 1, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
