import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode, RefObject } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native';
import type { ColorValue, ScrollViewInstance, StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { Modal } from '@/platform/modals/Modal';
import { KeyboardRoom } from '@/platform/input/keyboard';
import { COLUMN_WIDTH, ScaledSheet } from '@/platform/screen/scaledSizes';
import { useWindowSize } from '@/platform/screen/useWindowSize';

import { useNativeDriver, useReducedMotion } from '../layout/motion';
import { createSheetSwipe } from './sheetSwipe';

type Props = {
  /** The owner's: the sheet never hides by itself. */
  isVisible?: boolean;
  children?: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
  modalContainerStyle?: StyleProp<ViewStyle>;
  /** Null switches swiping off. */
  swipeDirection?: 'down' | null;
  handleSwipeDown?: () => void;
  /** The phone's back button and Escape count as the backdrop. */
  handleBackdropPress?: () => void;
  /** Runs once the sheet is gone, when the next dialog or page may show. */
  onModalHide?: () => void;
  animationOutTiming?: number;
  /** Makes no difference: the backdrop always lies under the status bar too. */
  isStatusBarTranslucent?: boolean;
  /** A scroll view in the sheet that a swipe first brings back to its top. */
  scrollViewRef?: RefObject<ScrollViewInstance | null>;
  scrollOffset?: number;
  /** On iOS: continues the sheet under the tab bar. */
  extendForTabBar?: boolean;
  tabBarFillerColor?: ColorValue;
};

const ENTRY = 250;
const BACKDROP_OPACITY = 0.65;
/** A browser's on a phone that is held sideways: it is lower than many a sheet. */
const LOW_WINDOW = 400;

export const CustomBottomSheet = ({
  isVisible = false,
  children,
  customStyle,
  modalContainerStyle,
  swipeDirection = 'down',
  handleSwipeDown,
  handleBackdropPress,
  onModalHide,
  animationOutTiming = 300,
  scrollViewRef,
  scrollOffset = 0,
  extendForTabBar = false,
  tabBarFillerColor = Colors.WHITE,
}: Props) => {
  const isMotionReduced = useReducedMotion();
  const [isMounted, setIsMounted] = useState(isVisible);
  const [swipes, setSwipes] = useState(0);
  const windowHeight = useWindowSize().height;
  const [height] = useState(windowHeight);
  const [offset] = useState(() => new Animated.Value(height));
  if (isVisible && !isMounted) setIsMounted(true);
  const tellHidden = useEffectEvent(() => onModalHide?.());

  // After a swipe too: the sheet goes on from where the finger left it, or comes back.
  useEffect(() => {
    if (!isMounted) return;
    const duration = isVisible ? ENTRY : animationOutTiming;
    const animation = Animated.timing(offset, {
      toValue: isVisible ? 0 : height,
      duration: isMotionReduced ? 0 : duration,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver,
    });
    animation.start(({ finished }) => {
      if (!finished || isVisible) return;
      setIsMounted(false);
      tellHidden();
    });
    return () => animation.stop();
  }, [animationOutTiming, height, isMotionReduced, isMounted, isVisible, offset, swipes]);

  const [swipe] = useState(createSheetSwipe);
  useEffect(() => {
    const scrolled = scrollOffset > 0 ? scrollViewRef?.current : undefined;
    swipe.setOwner({
      canSwipe: isVisible && swipeDirection === 'down',
      follow: (distance) => {
        if (scrolled) scrolled.scrollTo({ y: scrollOffset - distance, animated: false });
        else offset.setValue(distance);
      },
      end: (isCompleted) => {
        if (isCompleted && !scrolled) handleSwipeDown?.();
        setSwipes((count) => count + 1);
      },
    });
  });

  const isExtended = extendForTabBar && Platform.OS === 'ios';
  return (
    <Modal visible={isMounted} onRequestClose={handleBackdropPress}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.backdrop,
          {
            opacity: offset.interpolate({
              inputRange: [0, height],
              outputRange: [BACKDROP_OPACITY, 0],
              extrapolate: 'clamp',
            }),
          },
        ]}
      />
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={handleBackdropPress}
        style={[StyleSheet.absoluteFill, styles.outside]}
        testID="sheet-backdrop"
      />
      <KeyboardRoom pointerEvents="box-none" style={[styles.container, modalContainerStyle]}>
        <View pointerEvents="box-none" style={styles.space}>
          <Animated.View
            {...swipe.panHandlers}
            style={[
              styles.panel,
              { height: height / 3 },
              swipeDirection === 'down' && windowHeight > LOW_WINDOW ? swipeable : scrollable,
              customStyle,
              isExtended && styles.extended,
              { transform: [{ translateY: offset }] },
            ]}
          >
            {children}
            {isExtended && <View style={[styles.filler, { backgroundColor: tabBarFillerColor }]} />}
          </Animated.View>
        </View>
      </KeyboardRoom>
    </Modal>
  );
};

// The browser would scroll the page instead; what scrolls inside the sheet still does.
const swipeable: object = Platform.OS === 'web' ? { touchAction: 'none' } : {};

const scrollable: object = Platform.OS === 'web' ? { overflowY: 'auto' } : {};

const styles = ScaledSheet.create({
  backdrop: { backgroundColor: Colors.BLACK },
  outside: { cursor: 'auto' },
  container: { flex: 1, width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center' },
  space: { flex: 1 },
  panel: {
    position: 'absolute',
    bottom: 0,
    zIndex: 100,
    width: '100%',
    maxHeight: '100%',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderTopLeftRadius: '90@ms',
    borderTopRightRadius: '90@ms',
    backgroundColor: Colors.WHITE,
  },
  extended: { marginBottom: '-130@mvs', paddingBottom: '130@mvs', overflow: 'visible' },
  filler: { width: '100%', height: '130@mvs', marginBottom: '-130@mvs' },
});
