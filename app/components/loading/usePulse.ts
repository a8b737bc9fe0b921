import { useEffect } from 'react';
import { Animated, Easing } from 'react-native';

import { useReducedMotion } from '../layout/motion';

// One animation for all that wait, so that they breathe together.
const opacity = new Animated.Value(1);
const breathe = (toValue: number) =>
  Animated.timing(opacity, {
    toValue,
    duration: 700,
    easing: Easing.inOut(Easing.quad),
    useNativeDriver: true,
  });
const animation = Animated.loop(Animated.sequence([breathe(0.5), breathe(1)]));
let shown = 0;

/** The style of what slowly fades and returns while something loads. */
export const usePulse = () => {
  const isMotionReduced = useReducedMotion();
  useEffect(() => {
    if (isMotionReduced) return;
    if (shown++ === 0) animation.start();
    return () => {
      if (--shown > 0) return;
      animation.reset();
    };
  }, [isMotionReduced]);
  return isMotionReduced ? null : { opacity };
};
