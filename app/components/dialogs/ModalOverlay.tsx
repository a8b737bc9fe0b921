import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, Easing, Pressable, ScrollView, StyleSheet } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { Modal } from '@/platform/modals/Modal';
import type { ModalLevel } from '@/platform/modals/Modal';
import { KeyboardRoom } from '@/platform/input/keyboard';

import { keepFieldInSight } from '../layout/keepFieldInSight';
import { useNativeDriver, useReducedMotion } from '../layout/motion';

export type ModalOverlayProps = {
  isVisible: boolean;
  children: ReactNode;
  backdropOpacity: number;
  level?: ModalLevel;
  onBackdropPress?: () => void;
  /** The phone's back button, or Escape. */
  onRequestClose?: () => void;
  /** Runs once everything is gone, when the next dialog or page may show. */
  onModalHide?: () => void;
  hideModalContentWhileAnimating?: boolean;
  backdropTransitionOutTiming?: number;
};

const ENTRY = 220;
const EXIT = 180;

/** Lays its content over the whole screen, centred on a dimmed backdrop; taller content scrolls. */
export const ModalOverlay = ({
  isVisible,
  children,
  backdropOpacity,
  level,
  onBackdropPress,
  onRequestClose,
  onModalHide,
  hideModalContentWhileAnimating = false,
  backdropTransitionOutTiming = 300,
}: ModalOverlayProps) => {
  const isMotionReduced = useReducedMotion();
  const scroller = useRef<ScrollViewInstance>(null);
  const [isMounted, setIsMounted] = useState(isVisible);
  // What the last finished animation led to.
  const [settledAs, setSettledAs] = useState<boolean>();
  const [backdrop] = useState(() => new Animated.Value(0));
  const [card] = useState(() => new Animated.Value(0));
  if (isVisible && !isMounted) setIsMounted(true);
  const tellHidden = useEffectEvent(() => onModalHide?.());

  useEffect(() => {
    if (!isMounted) return;
    const move = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, {
        toValue,
        duration: isMotionReduced ? 0 : duration,
        easing: Easing.out(Easing.cubic),
        useNativeDriver,
      });
    const animation = isVisible
      ? Animated.parallel([move(backdrop, 1, ENTRY), move(card, 1, ENTRY)])
      : Animated.parallel([
          move(backdrop, 0, backdropTransitionOutTiming),
          move(card, 0, Math.min(EXIT, backdropTransitionOutTiming)),
        ]);
    animation.start(({ finished }) => {
      if (!finished) return;
      setSettledAs(isVisible);
      if (isVisible) return;
      setIsMounted(false);
      tellHidden();
    });
    return () => animation.stop();
  }, [backdrop, backdropTransitionOutTiming, card, isMotionReduced, isMounted, isVisible]);

  const isHidden = hideModalContentWhileAnimating && settledAs !== isVisible;
  const scale = card.interpolate({ inputRange: [0, 1], outputRange: [0.94, 1] });

  return (
    <Modal visible={isMounted} level={level} onRequestClose={onRequestClose}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.backdrop,
          {
            opacity: backdrop.interpolate({
              inputRange: [0, 1],
              outputRange: [0, backdropOpacity],
            }),
          },
        ]}
      />
      <KeyboardRoom style={styles.frame}>
        <ScrollView
          ref={scroller}
          onLayout={() => keepFieldInSight(scroller.current)}
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <Pressable
            accessible={false}
            focusable={false}
            tabIndex={-1}
            onPress={onBackdropPress}
            style={[StyleSheet.absoluteFill, styles.outside]}
            testID="modal-backdrop"
          />
          <Animated.View
            pointerEvents={isVisible ? 'box-none' : 'none'}
            style={[
              styles.cardFrame,
              isHidden ? styles.hidden : { opacity: card, transform: [{ scale }] },
            ]}
          >
            {children}
          </Animated.View>
        </ScrollView>
      </KeyboardRoom>
    </Modal>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.BLACK },
  frame: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: 40 },
  outside: { cursor: 'auto' },
  cardFrame: { width: '100%', alignItems: 'center' },
  hidden: { opacity: 0 },
});
