import { useContext, useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { useNativeDriver, useReducedMotion } from '../layout/motion';

type Props = {
  isShown: boolean;
  isFullScreen: boolean;
  /** The keyboard reached one of the controls, or is used there. */
  onFocus: () => void;
  /** The button in the middle, and the row along the lower edge. */
  children: [ReactNode, ReactNode];
};

const FADE = 200;

/** Dims the video under its controls. Faded out they let touches through, and stay for the keyboard. */
export const ControlsOverlay = ({ isShown, isFullScreen, onFocus, children }: Props) => {
  const isMotionReduced = useReducedMotion();
  const insets = useContext(SafeAreaInsetsContext);
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0));

  useEffect(() => {
    const animation = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: isMotionReduced ? 0 : FADE,
      easing: Easing.out(Easing.quad),
      useNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [isMotionReduced, isShown, opacity]);

  const [button, row] = children;
  return (
    <Animated.View
      onFocus={onFocus}
      onKeyDownCapture={onFocus}
      pointerEvents={isShown ? 'box-none' : 'none'}
      style={[styles.overlay, { opacity }, isFullScreen && insetsStyle(insets)]}
      testID="video-controls"
    >
      <View style={styles.veil} />
      <View style={styles.middle}>{button}</View>
      <View style={styles.row}>{row}</View>
    </Animated.View>
  );
};

type Insets = { top: number; right: number; bottom: number; left: number };

const insetsStyle = (insets: Insets | null) =>
  insets && {
    paddingTop: insets.top,
    paddingRight: insets.right,
    paddingBottom: insets.bottom,
    paddingLeft: insets.left,
  };

const styles = ScaledSheet.create({
  overlay: { ...StyleSheet.absoluteFill },
  veil: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  row: { marginTop: 'auto' },
});
