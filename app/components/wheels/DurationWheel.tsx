import { Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { typography } from '../text/typography';
import { ValueWheel } from './ValueWheel';

type Props = {
  caption: string;
  list: readonly string[];
  value: string;
  onPick: (value: string) => void;
  /** Gives the wheel its height and width. */
  style: StyleProp<ViewStyle>;
};

/** The hours or the minutes of a duration, under their caption. */
export const DurationWheel = ({ caption, ...wheel }: Props) => (
  <View style={styles.column}>
    <Text style={styles.caption}>{caption}</Text>
    <ValueWheel
      {...wheel}
      accessibilityLabel={caption}
      isCyclic
      itemTextSize={22}
      indicatorWidth={0.5}
    />
  </View>
);

const styles = ScaledSheet.create({
  column: { alignItems: 'center', gap: 8 },
  caption: { ...typography.smallStrong, color: Colors.COMET },
});
