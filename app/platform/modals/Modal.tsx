import type { ReactNode } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import { useEffect, useState } from 'react';

import { useWindowSize } from '../screen/useWindowSize';
import type { Level } from './layers';
import { Portal } from './Portal';

export type ModalLevel = Exclude<Level, 'notice'>;

type Props = {
  visible?: boolean;
  /** An "alert" lies over every sheet and dialog of a screen, "blocking" over the alerts too. */
  level?: ModalLevel;
  animationType?: 'none' | 'fade' | 'slide';
  /** In milliseconds. */
  duration?: number;
  /** Its children stay loaded while it is closed. */
  keepsContent?: boolean;
  /** Its name for screen readers, where its first heading is not that. */
  label?: string;
  /** In the browser: what another script draws lies over it, and the keyboard has to reach that. */
  isUnderPage?: boolean;
  /** Android's back button, Escape and the browser's Back. Without it they do nothing. */
  onRequestClose?: () => void;
  children: ReactNode;
};

const DURATION = 220;

/**
 * Lays its children over the whole app, on a clear ground, for as long as its screen shows.
 *
 * `ModalHost` draws them, a moment after their owner. They have the store, the safe area and their
 * screen's navigation and route; any other provider has to stand inside the modal. A ref to one of
 * them is still empty in the effect that opens it: give a field `autoFocus`.
 */
export const Modal = ({
  visible = true,
  level = 'screen',
  animationType = 'none',
  duration = DURATION,
  keepsContent = false,
  children,
  ...layer
}: Props) => {
  const { height } = useWindowSize();
  const [progress] = useState(() => new Animated.Value(0));
  const isAnimated = animationType !== 'none';
  const [isLingering, setIsLingering] = useState(false);
  if (visible && isAnimated && !isLingering) setIsLingering(true);

  useEffect(() => {
    if (!isLingering) return;
    const animation = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start(({ finished }) => {
      if (finished && !visible) setIsLingering(false);
    });
    return () => animation.stop();
  }, [duration, isLingering, progress, visible]);

  const isOpen = visible || isLingering;
  if (!isOpen && !keepsContent) return null;

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Portal isOpen={isOpen} level={level} {...layer}>
      <Animated.View
        pointerEvents={visible ? 'auto' : 'none'}
        style={[
          StyleSheet.absoluteFill,
          animationType === 'fade' && { opacity: progress },
          animationType === 'slide' && { transform: [{ translateY }] },
        ]}
      >
        {children}
      </Animated.View>
    </Portal>
  );
};

/** For toasts and banners: seen over every modal, and covering nothing but their own place. */
export const AboveModals = ({ children }: { children: ReactNode }) => (
  <Portal level="notice">{children}</Portal>
);
