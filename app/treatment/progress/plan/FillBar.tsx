import { StyleSheet, View } from 'react-native';

type Props = {
  /** From 0 to 1. */
  share: number;
  color: string;
  trackColor: string;
};

export const FillBar = ({ share, color, trackColor }: Props) => (
  <View style={[styles.bar, { backgroundColor: trackColor }]}>
    <View style={[styles.bar, { width: `${Math.min(share, 1) * 100}%`, backgroundColor: color }]} />
  </View>
);

const styles = StyleSheet.create({ bar: { height: 6, borderRadius: 3 } });
