import { useCallback, useEffect, useRef, useState } from 'react';
import {
  Animated,
  I18nManager,
  Image,
  Platform,
  StyleSheet,
  TouchableOpacity,
  View,
} from 'react-native';
import type { GestureResponderEvent, KeyDownEvent } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { BLUE_GRADIENT } from '@/core/constants/gradients';
import { moderateVerticalScale } from '@/platform/screen/scaledSizes';

import { GradientSurface } from '../layout/GradientSurface';
import { useNativeDriver, useReducedMotion } from '../layout/motion';
import type { SwipeButtonProps } from './swipeButtonProps';
import { endPositionOf, STRIP_BORDER, STRIP_MARGIN } from './swipeRules';

type Props = Pick<
  SwipeButtonProps,
  | 'title'
  | 'railFillBackgroundColor'
  | 'railFillBorderColor'
  | 'railStyles'
  | 'showGradientRailBackground'
  | 'gradientColor'
  | 'thumbIconComponent'
  | 'thumbIconImageSource'
  | 'thumbIconStyles'
  | 'thumbIconBackgroundColor'
  | 'thumbIconBorderColor'
  | 'thumbIconBorderWidth'
  | 'disabledThumbIconBackgroundColor'
  | 'disabledThumbIconBorderColor'
  | 'swipeSuccessThreshold'
  | 'shouldResetAfterSuccess'
  | 'resetAfterSuccessAnimDelay'
  | 'disableResetOnTap'
  | 'enableReverseSwipe'
  | 'onSwipeStart'
  | 'onSwipeSuccess'
  | 'onSwipeFail'
  | 'forceReset'
  | 'setDisableScroll'
> & {
  size: number;
  railWidth: number;
  /** Between the rail's borders. */
  innerWidth: number;
  disabled: boolean;
  isLoading: boolean;
  isScreenReaderOn: boolean;
};

const MOVE_MS = 400;
// So many presses of a key take the thumb to the end.
const KEY_STEPS = 8;

const noop = () => undefined;

/** The strip that grows along the rail, with the thumb at its far end. */
export const SwipeThumb = ({
  title,
  railFillBackgroundColor = Colors.GREEN,
  railFillBorderColor = Colors.GREEN,
  railStyles,
  showGradientRailBackground = false,
  gradientColor = BLUE_GRADIENT,
  thumbIconComponent,
  thumbIconImageSource,
  thumbIconStyles,
  thumbIconBackgroundColor = Colors.WHITE,
  thumbIconBorderColor = Colors.WHITE,
  thumbIconBorderWidth = moderateVerticalScale(2),
  disabledThumbIconBackgroundColor = Colors.GRAY_92,
  disabledThumbIconBorderColor = Colors.GRAY_92,
  swipeSuccessThreshold = 70,
  shouldResetAfterSuccess = false,
  resetAfterSuccessAnimDelay = 0,
  disableResetOnTap = false,
  enableReverseSwipe = false,
  onSwipeStart = noop,
  onSwipeSuccess = noop,
  onSwipeFail = noop,
  forceReset = noop,
  setDisableScroll = noop,
  size,
  railWidth,
  innerWidth,
  disabled,
  isLoading,
  isScreenReaderOn,
}: Props) => {
  const isMotionReduced = useReducedMotion();
  const end = endPositionOf(railWidth);
  const direction = (I18nManager.isRTL ? -1 : 1) * (enableReverseSwipe ? -1 : 1);

  const [position] = useState(() => new Animated.Value(size));
  const [isFilled, setIsFilled] = useState(false);
  const [keySteps, setKeySteps] = useState(0);
  const drag = useRef<{ from: number } | null>(null);
  const isBlocked = useRef(false);
  const resetTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(
    () => () => {
      clearTimeout(resetTimer.current);
      position.stopAnimation();
    },
    [position],
  );

  // Phones don't tell of a touch that ends after its rail is gone, as where they are folded meanwhile.
  useEffect(
    () => () => {
      if (drag.current) setDisableScroll(false);
    },
    [setDisableScroll],
  );

  const put = useCallback(
    (to: number) => {
      position.setValue(to);
      setIsFilled(to > size);
    },
    [position, size],
  );

  const moveTo = (to: number) =>
    Animated.timing(position, {
      toValue: to,
      duration: isMotionReduced ? 0 : MOVE_MS,
      useNativeDriver,
    }).start(({ finished }) => finished && setIsFilled(to > size));

  const reset = useCallback(() => {
    clearTimeout(resetTimer.current);
    isBlocked.current = false;
    setKeySteps(0);
    put(size);
  }, [put, size]);

  useEffect(() => forceReset(reset), [forceReset, reset]);

  const succeed = () => {
    moveTo(end);
    setIsFilled(end > size);
    setKeySteps(KEY_STEPS);
    setDisableScroll(false);
    isBlocked.current = disableResetOnTap;
    onSwipeSuccess();
    if (shouldResetAfterSuccess) {
      resetTimer.current = setTimeout(reset, MOVE_MS + resetAfterSuccessAnimDelay);
    }
  };

  const fail = () => {
    setKeySteps(0);
    moveTo(size);
    onSwipeFail();
  };

  const isInert = () => disabled || isLoading || isBlocked.current;
  const positionAt = (pageX: number) => size + direction * (pageX - (drag.current?.from ?? pageX));

  const startDrag = ({ nativeEvent }: GestureResponderEvent) => {
    if (!isInert()) {
      clearTimeout(resetTimer.current);
      drag.current = { from: nativeEvent.pageX };
      onSwipeStart();
    }
    // Keeps the touch from an enclosing scroll view of the phone.
    return true;
  };
  const followDrag = ({ nativeEvent }: GestureResponderEvent) => {
    if (!drag.current) return;
    setDisableScroll(true);
    put(Math.min(end, Math.max(size, positionAt(nativeEvent.pageX))));
  };
  const endDrag = ({ nativeEvent }: GestureResponderEvent, isReleased: boolean) => {
    if (!drag.current) return;
    const reached = positionAt(nativeEvent.pageX);
    drag.current = null;
    setDisableScroll(false);
    const isFarEnough = reached >= (end * swipeSuccessThreshold) / 100;
    if (isReleased && isFarEnough && !isInert()) succeed();
    else fail();
  };

  const confirm = () => {
    if (!isInert() && keySteps < KEY_STEPS) succeed();
  };
  // Android tells by the one, and iPhones by the other, that a switch, a voice or a key chose the thumb.
  // A finger's tap brings about neither.
  const withoutDrag = {
    accessible: true,
    focusable: true,
    role: 'button' as const,
    'aria-label': title,
    'aria-disabled': disabled || isLoading,
    onClick: confirm,
    onAccessibilityTap: confirm,
  };

  const thumb = (
    <View
      {...(Platform.OS !== 'web' && !isScreenReaderOn && withoutDrag)}
      style={[
        styles.thumb,
        thumbIconStyles,
        {
          width: size,
          height: size,
          borderRadius: size / 2,
          borderWidth: thumbIconBorderWidth,
          borderColor:
            (disabled ? disabledThumbIconBorderColor : thumbIconBorderColor) || Colors.TRANSPARENT,
          backgroundColor:
            (disabled ? disabledThumbIconBackgroundColor : thumbIconBackgroundColor) ||
            Colors.TRANSPARENT,
        },
      ]}
    >
      {thumbIconComponent ??
        (thumbIconImageSource ? <Image source={thumbIconImageSource} /> : null)}
    </View>
  );

  if (isScreenReaderOn) {
    return (
      <TouchableOpacity
        accessible
        accessibilityRole="button"
        accessibilityLabel={`${title}. ${disabled ? 'Disabled' : 'Double-tap to activate'}`}
        disabled={disabled || isLoading}
        onPress={onSwipeSuccess}
        style={[styles.resting, { width: size }, enableReverseSwipe && styles.atEnd]}
      >
        {thumb}
      </TouchableOpacity>
    );
  }

  // Arrow keys drag the thumb, and reaching the end confirms.
  const byKeyboard = {
    tabIndex: disabled ? (-1 as const) : (0 as const),
    role: 'slider' as const,
    'aria-label': title,
    'aria-disabled': disabled || isLoading,
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': Math.round((keySteps / KEY_STEPS) * 100),
    onKeyDown: (event: KeyDownEvent) => {
      const steps: Record<string, number> = {
        ArrowRight: 1,
        ArrowUp: 1,
        ArrowLeft: -1,
        ArrowDown: -1,
      };
      const step = steps[event.nativeEvent.key];
      if (!step || isInert()) return;
      event.preventDefault();
      // A key that is held down must not confirm again.
      const to = Math.min(KEY_STEPS, Math.max(0, keySteps + step));
      if (to === keySteps) return;
      if (keySteps === 0) onSwipeStart();
      if (to === KEY_STEPS) succeed();
      else if (to === 0) fail();
      else {
        setKeySteps(to);
        put(size + ((end - size) * to) / KEY_STEPS);
      }
    },
    onBlur: () => {
      if (keySteps > 0 && keySteps < KEY_STEPS) fail();
    },
  };

  const stripWidth = innerWidth - 2 * STRIP_MARGIN;
  const hidden = stripWidth - size - STRIP_BORDER;
  const translateX = position.interpolate({
    inputRange: [size, Math.max(end, size + 1)],
    outputRange: [-direction * hidden, 0],
    extrapolate: 'clamp',
  });

  return (
    <Animated.View
      {...(Platform.OS === 'web' && byKeyboard)}
      renderToHardwareTextureAndroid
      onStartShouldSetResponderCapture={() => true}
      onMoveShouldSetResponderCapture={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={startDrag}
      onResponderMove={followDrag}
      onResponderRelease={(event) => endDrag(event, true)}
      // A touch that is taken away has confirmed nothing.
      onResponderTerminate={(event) => endDrag(event, false)}
      testID="swipe-thumb"
      style={[
        styles.strip,
        Platform.OS === 'web' && !disabled && grabbable,
        enableReverseSwipe && styles.reversed,
        { width: stripWidth, borderRadius: size / 2 + STRIP_BORDER },
        railStyles,
        {
          borderColor: (isFilled && railFillBorderColor) || Colors.TRANSPARENT,
          backgroundColor: (isFilled && railFillBackgroundColor) || Colors.TRANSPARENT,
          transform: [{ translateX }],
        },
      ]}
    >
      {showGradientRailBackground && (
        <GradientSurface
          colors={gradientColor}
          start={{ x: 0.49, y: 0 }}
          end={{ x: 0.51, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      {thumb}
    </Animated.View>
  );
};

// Without this the browser scrolls the page instead of moving the thumb.
const grabbable: object = { touchAction: 'none', cursor: 'grab' };

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    overflow: 'hidden',
    margin: STRIP_MARGIN,
    borderWidth: STRIP_BORDER,
    userSelect: 'none',
  },
  reversed: { justifyContent: 'flex-start' },
  resting: { justifyContent: 'center', margin: STRIP_MARGIN },
  atEnd: { marginLeft: 'auto' },
  thumb: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
