import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, Easing } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { useNativeDriver, useReducedMotion } from './motion';

type Props = {
  /** So far below its place it begins; above it when negative. */
  from: number;
  /** It is there already. */
  isStill?: boolean;
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** What comes next appears on its way to its place. */
export const SlideIn = ({ from, isStill = false, duration = 220, style, children }: Props) => {
  const isMotionReduced = useReducedMotion();
  const [entry] = useState(() => new Animated.Value(isStill || isMotionReduced ? 1 : 0));

  useEffect(() => {
    const animation = Animated.timing(entry, {
      toValue: 1,
      duration: isMotionReduced ? 0 : duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [duration, entry, isMotionReduced]);

  const translateY = entry.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  return (
    <Animated.View style={[style, { opacity: entry, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
};
