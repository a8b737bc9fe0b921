import { BlurView } from 'expo-blur';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';

/** Blurs what lies behind it; plain white where the phone is set to less transparency. */
export const BlurGround = ({ amount }: { amount: number }) => {
  const [isOpaque, setIsOpaque] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isReduceTransparencyEnabled().then(setIsOpaque);
    const subscription = AccessibilityInfo.addEventListener(
      'reduceTransparencyChanged',
      setIsOpaque,
    );
    return () => subscription.remove();
  }, []);

  return isOpaque ? (
    <View style={[StyleSheet.absoluteFill, styles.opaque]} />
  ) : (
    <BlurView
      tint="light"
      intensity={Math.min(100, Math.max(0, amount * 5))}
      style={StyleSheet.absoluteFill}
    />
  );
};

const styles = StyleSheet.create({ opaque: { backgroundColor: Colors.WHITE } });
