import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import {
  Animated,
  Easing,
  PanResponder,
  Platform,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';

import { DeleteIcon } from '@/components/icons/DeleteIcon';
import { useNativeDriver, useReducedMotion } from '@/components/layout/motion';
import { Colors } from '@/core/constants/Colors';

import { purchaseLook } from '../summaries/purchaseLook';

type Props = {
  isOpen: boolean;
  onOpenChange: (isOpen: boolean) => void;
  /** What the button is called. */
  label: string;
  onDelete: () => void;
  children: ReactNode;
};

const BUTTON_WIDTH = 76;
/** Before that, the finger may still mean to tap. */
const FIRST_MOVE = 10;

/** Made once, so that a swipe goes on while its row is drawn anew. */
const createSwipe = () => {
  const offset = new Animated.Value(0);
  let owner: { rest: number; end: (isOpen: boolean) => void } | undefined;
  const placeAfter = (dx: number) => Math.max(-BUTTON_WIDTH, Math.min(0, (owner?.rest ?? 0) + dx));
  const end = (_: unknown, { dx }: { dx: number }) =>
    owner?.end(placeAfter(dx) < -BUTTON_WIDTH / 2);
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      Math.abs(dx) > Math.max(FIRST_MOVE, 2 * Math.abs(dy)),
    onPanResponderMove: (_, { dx }) => offset.setValue(placeAfter(dx)),
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: end,
    onPanResponderTerminate: end,
  });
  const setOwner = (latest: typeof owner) => {
    owner = latest;
  };
  return { offset, panHandlers, setOwner };
};

/** A row that slides aside for its delete button. Keys and screen readers reach that without a swipe. */
export const SwipeToDelete = ({ isOpen, onOpenChange, label, onDelete, children }: Props) => {
  const [{ offset, panHandlers, setOwner }] = useState(createSwipe);
  const [swipes, setSwipes] = useState(0);
  const isMotionReduced = useReducedMotion();
  const rest = isOpen ? -BUTTON_WIDTH : 0;

  useEffect(() =>
    setOwner({
      rest,
      end: (isNowOpen) => {
        onOpenChange(isNowOpen);
        setSwipes((count) => count + 1);
      },
    }),
  );

  // After a swipe too: the row goes on from where the finger left it, or comes back.
  useEffect(() => {
    const animation = Animated.timing(offset, {
      toValue: rest,
      duration: isMotionReduced ? 0 : 200,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [isMotionReduced, offset, rest, swipes]);

  return (
    <View style={styles.frame}>
      <Animated.View
        {...panHandlers}
        style={[styles.row, swipeable, { transform: [{ translateX: offset }] }]}
      >
        {children}
      </Animated.View>
      <Pressable
        role="button"
        aria-label={label}
        onFocus={() => onOpenChange(true)}
        onBlur={() => onOpenChange(false)}
        onPress={onDelete}
        // VoiceOver would touch the row, which lies over the button.
        onAccessibilityTap={onDelete}
        style={({ pressed }) => [styles.button, pressed && purchaseLook.faded]}
      >
        <DeleteIcon color={Colors.WHITE} />
      </Pressable>
    </View>
  );
};

// The browser would pan the page, or select the row's text.
const swipeable: object = Platform.OS === 'web' ? { touchAction: 'pan-y', userSelect: 'none' } : {};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  row: { zIndex: 1, backgroundColor: Colors.WHITE },
  button: {
    position: 'absolute',
    top: 1,
    right: 0,
    bottom: 1,
    width: BUTTON_WIDTH - 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.ALIZARIN,
  },
});
