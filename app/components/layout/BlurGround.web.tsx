import { StyleSheet, View } from 'react-native';

export const BlurGround = ({ amount }: { amount: number }) => {
  const blur: object = { backdropFilter: `saturate(1.6) blur(${Math.max(0, amount)}px)` };
  return <View style={[StyleSheet.absoluteFill, styles.ground, blur]} />;
};

const styles = StyleSheet.create({ ground: { backgroundColor: 'rgba(255, 255, 255, 0.9)' } });
