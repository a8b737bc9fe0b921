import type { ComponentType, ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ArrowRightLarge } from '@/components/icons/ArrowRightLarge';
import type { IconProps } from '@/components/icons/Icon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  title: string;
  onPress: () => void;
  icon?: ComponentType<IconProps>;
  /** Stands behind the title. */
  mark?: ReactNode;
  /** No rule under it. */
  isLast?: boolean;
};

/** One line that leads somewhere. */
export const PageRow = ({ title, onPress, icon: RowIcon, mark, isLast = false }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, isLast && styles.lastRow, pressed && styles.pressed]}
  >
    {RowIcon && <RowIcon width={20} height={20} />}
    <View style={styles.line}>
      <Text style={[typography.body, styles.title]}>{title}</Text>
      {mark}
    </View>
    <ArrowRightLarge width={20} height={20} color={Colors.GRAY_40} />
  </Pressable>
);

const styles = ScaledSheet.create({
  row: {
    minHeight: '56@ms',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.GRAY_92,
  },
  lastRow: { borderBottomWidth: 0 },
  pressed: { opacity: 0.5 },
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
});
