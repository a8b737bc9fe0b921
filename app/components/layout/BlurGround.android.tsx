import { StyleSheet, View } from 'react-native';

/** Android's blur is slow: a white veil takes its place, the thicker the more blur is asked for. */
export const BlurGround = ({ amount }: { amount: number }) => (
  <View
    style={[
      StyleSheet.absoluteFill,
      { backgroundColor: `rgba(255, 255, 255, ${scrimOpacity(amount)})` },
    ]}
  />
);

export const scrimOpacity = (amount: number) =>
  Math.min(0.92, Math.max(0.75, 0.75 + amount * 0.01));
