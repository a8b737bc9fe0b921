import { useRef, useState } from 'react';
import { Animated, Image, Platform, StyleSheet, Text, View } from 'react-native';
import type {
  GestureResponderEvent,
  ImageSourcePropType,
  KeyDownEvent,
  LayoutChangeEvent,
} from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { useTimeout } from '@/platform/device/useTimeout';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { CompareHandle } from './CompareHandle';
import { heldWithin, isForThePage } from './dragRules';
import { usePictureHeight } from './usePictureHeight';
import { LoadFailure } from '../loading/LoadFailure';
import { typography } from '../text/typography';

type Props = {
  before: ImageSourcePropType;
  /** Its proportions set the height. */
  after: ImageSourcePropType;
  /** "circle" has captions and a dimmed picture before; "cylindrical" has neither. */
  separatorType?: 'circle' | 'cylindrical';
  /** Tells the page around whether it may scroll. */
  setEnableScroll?: (isEnabled: boolean) => void;
  /** Keeps the touch from controls of the phone, such as the page's own scrolling. */
  shouldBlockNativeResponder?: boolean;
  /** Stands in a pale square, also while the pictures load. */
  showSkeleton?: boolean;
};

type Drag = { pageX: number; pageY: number; origin: number };

const CAPTION_TIME = 2000;
const KEY_STEP = 0.05;

const noop = () => undefined;

/** Two pictures over one another, with a line between them that is dragged to compare them. */
export const CustomCompareImage = ({
  before,
  after,
  separatorType = 'circle',
  setEnableScroll = noop,
  shouldBlockNativeResponder = true,
  showSkeleton = false,
}: Props) => {
  const isCircle = separatorType === 'circle';
  const [width, setWidth] = useState(0);
  const { height, hasFailed, tryAgain } = usePictureHeight(after, width);
  const [areCaptionsShown, setAreCaptionsShown] = useState(true);
  const [divider] = useState(() => new Animated.Value(0));
  const position = useRef(0);
  const [share, setShare] = useState(50);
  const drag = useRef<Drag | null>(null);

  useTimeout(() => setAreCaptionsShown(false), CAPTION_TIME, areCaptionsShown);

  const moveTo = (to: number, within = width) => {
    position.current = heldWithin(within, to);
    divider.setValue(position.current);
  };
  const settle = (within = width) =>
    setShare(within ? Math.round((position.current / within) * 100) : 50);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout.width;
    // The page above may grow and move the comparer: that leaves the line where it is.
    if (measured === width) return;
    setWidth(measured);
    moveTo(measured / 2, measured);
    settle(measured);
  };

  const startDrag = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, pageY, locationX } = nativeEvent;
    drag.current = { pageX, pageY, origin: pageX - locationX };
    return shouldBlockNativeResponder;
  };
  const followDrag = ({ nativeEvent }: GestureResponderEvent) => {
    if (!drag.current) return;
    setEnableScroll(isForThePage(drag.current, nativeEvent));
    moveTo(nativeEvent.pageX - drag.current.origin);
  };
  // A touch that is taken away ends as one that is lifted: the page must scroll again.
  const endDrag = () => {
    drag.current = null;
    setEnableScroll(true);
    settle();
  };

  const step = (direction: number) => {
    moveTo(position.current + direction * KEY_STEP * width);
    settle();
  };
  const byKeyboard = {
    tabIndex: 0 as const,
    onKeyDown: (event: KeyDownEvent) => {
      const { key } = event.nativeEvent;
      if (key !== 'ArrowLeft' && key !== 'ArrowRight') return;
      event.preventDefault();
      step(key === 'ArrowLeft' ? -1 : 1);
    },
  };

  const picture = { width, height };
  const backwards = Animated.multiply(divider, -1);

  return (
    <View onLayout={measure} style={[styles.frame, showSkeleton && styles.square]}>
      {hasFailed && (
        <LoadFailure message={translations.something_went_wrong_title} onTryAgain={tryAgain} />
      )}
      {height > 0 && (
        <View
          accessible
          accessibilityRole="adjustable"
          aria-label={`${translations.before} / ${translations.after}`}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={share}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) =>
            step(nativeEvent.actionName === 'increment' ? 1 : -1)
          }
          {...(Platform.OS === 'web' && byKeyboard)}
          onStartShouldSetResponderCapture={() => true}
          onMoveShouldSetResponderCapture={() => true}
          onResponderTerminationRequest={() => true}
          onResponderGrant={startDrag}
          onResponderMove={followDrag}
          onResponderRelease={endDrag}
          onResponderTerminate={endDrag}
          accessibilityIgnoresInvertColors
          testID="compare-image"
          style={[styles.box, { height }, Platform.OS === 'web' && draggable]}
        >
          <View style={styles.untouchable}>
            <Image
              source={before}
              resizeMode="contain"
              style={[picture, isCircle && styles.dimmed]}
            />
            {isCircle && areCaptionsShown && <Caption text={translations.before} side="left" />}
            <Animated.View style={[styles.window, { transform: [{ translateX: divider }] }]}>
              <Animated.View style={{ transform: [{ translateX: backwards }] }}>
                <Image source={after} resizeMode="contain" style={picture} />
              </Animated.View>
            </Animated.View>
            {isCircle && areCaptionsShown && <Caption text={translations.after} side="right" />}
            <Animated.View style={[styles.divider, { transform: [{ translateX: divider }] }]}>
              <CompareHandle isCircle={isCircle} />
            </Animated.View>
          </View>
        </View>
      )}
    </View>
  );
};

const Caption = ({ text, side }: { text: string; side: 'left' | 'right' }) => (
  <View style={[styles.caption, { [side]: 10 }]}>
    <Text style={typography.captionStrong}>{text}</Text>
  </View>
);

// The browser still scrolls the page up and down; sideways the finger moves the line.
const draggable: object = { touchAction: 'pan-y', cursor: 'ew-resize' };

const styles = ScaledSheet.create({
  frame: { width: '100%' },
  square: { aspectRatio: 1, justifyContent: 'center', backgroundColor: Colors.SNOW },
  box: { width: '100%', overflow: 'hidden', userSelect: 'none' },
  // Where in the box a touch began is only told when it begins on the box itself.
  untouchable: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dimmed: { opacity: 0.6 },
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  divider: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  caption: {
    position: 'absolute',
    top: 10,
    paddingVertical: '3@ms',
    paddingHorizontal: '10@ms',
    borderRadius: '12@ms',
    backgroundColor: Colors.WHITE,
  },
});
