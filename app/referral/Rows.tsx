import type { ComponentType, ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { IconProps } from '@/components/icons/Icon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { scale } from '@/platform/screen/scaledSizes';

import { look } from './referralLook';

type Link = { text: string; onPress: () => void };

/** A grey box of rows that each lead somewhere. */
export const LinkRows = ({ rows, arrow }: { rows: readonly Link[]; arrow: ReactNode }) => (
  <View style={look.greyBox}>
    {rows.map(({ text, onPress }, index) => (
      <Pressable
        key={text}
        role="button"
        onPress={onPress}
        style={({ pressed }) => [
          look.row,
          styles.row,
          index > 0 && look.lineAbove,
          pressed && look.pressed,
        ]}
      >
        <Text style={[typography.body, look.fill]}>{text}</Text>
        {arrow}
      </Pressable>
    ))}
  </View>
);

type TipProps = { icon: ComponentType<IconProps>; hasLineAbove?: boolean; children: ReactNode };

export const TipRow = ({ icon: Icon, hasLineAbove, children }: TipProps) => (
  <View style={[styles.row, styles.tip, hasLineAbove && look.lineAbove]}>
    <Icon width={scale(24)} color={Colors.LIGHT_BLUE} />
    <Text style={[typography.body, look.fill]}>{children}</Text>
  </View>
);

/** A paragraph after a dot, or after its number. */
export const ListItem = ({ number, children }: { number?: number; children: string }) => (
  <View style={styles.item}>
    <Text
      aria-hidden={!number}
      style={[typography.small, number ? styles.number : typography.semiBold]}
    >
      {number ? `${number}.` : '•'}
    </Text>
    <Text style={[typography.small, look.fill]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { paddingVertical: 16 },
  tip: { flexDirection: 'row', gap: 16 },
  item: { flexDirection: 'row', gap: 8 },
  number: { minWidth: 16 },
});
