import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';

import { ACCENT, staffLook } from '../staffLook';

type Props = { title: string; isTicked: boolean; onChange: (isTicked: boolean) => void };

export const TickRow = ({ title, isTicked, onChange }: Props) => (
  <Pressable
    role="checkbox"
    aria-checked={isTicked}
    onPress={() => onChange(!isTicked)}
    style={({ pressed }) => [staffLook.row, styles.row, pressed && staffLook.pressed]}
  >
    <View style={[styles.box, isTicked && styles.ticked]}>
      <Image aria-hidden source={global_images.icon_tick_white} style={styles.tick} />
    </View>
    <Text style={[typography.body, staffLook.fill]}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { minHeight: 44, gap: 12 },
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.NOBEL,
    borderRadius: 5,
  },
  ticked: { borderColor: ACCENT, backgroundColor: ACCENT },
  tick: { width: 14, height: 14 },
});
