import { useRef } from 'react';
import { Platform, View } from 'react-native';
import type { ColorValue, GestureResponderEvent, KeyDownEvent } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { HeldTouches } from '@/platform/input/HeldTouches';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  value: number;
  /** The values at the left and the right end. */
  minimum?: number;
  maximum: number;
  step?: number;
  color: ColorValue;
  trackColor?: ColorValue;
  onSlideStart?: () => void;
  onSlide: (value: number) => void;
  /** Also when the touch is taken away. */
  onSlideComplete?: () => void;
  accessibilityLabel: string;
  /** The value as it is read out. */
  valueText?: string;
};

/** A whole number of steps; only the far end gives what is left of one. */
const slideValue = (share: number, maximum: number, step: number) =>
  share >= 1
    ? maximum
    : Math.min(maximum, Math.round((Math.max(0, share) * maximum) / step) * step);

export const Slider = ({
  value,
  minimum = 0,
  maximum,
  step = 1,
  color,
  trackColor = Colors.HEAVY_GREY,
  onSlideStart,
  onSlide,
  onSlideComplete,
  accessibilityLabel,
  valueText,
}: Props) => {
  const width = useRef(0);
  const left = useRef(0);
  const span = maximum - minimum;
  const share = span > 0 ? Math.min(1, Math.max(0, (value - minimum) / span)) : 0;

  const slideTo = ({ nativeEvent }: GestureResponderEvent) =>
    onSlide(
      minimum + slideValue((nativeEvent.pageX - left.current) / (width.current || 1), span, step),
    );

  const move = (direction: number) =>
    onSlide(Math.min(maximum, Math.max(minimum, value + direction * step)));

  const byKeyboard = {
    tabIndex: 0 as const,
    onKeyDown: (event: KeyDownEvent) => {
      const directions: Record<string, number> = {
        ArrowRight: 1,
        ArrowUp: 1,
        ArrowLeft: -1,
        ArrowDown: -1,
      };
      const direction = directions[event.nativeEvent.key];
      if (!direction) return;
      event.preventDefault();
      move(direction);
    },
  };

  return (
    <HeldTouches>
      <View
        accessible
        accessibilityRole="adjustable"
        aria-label={accessibilityLabel}
        aria-valuemin={minimum}
        aria-valuemax={Math.round(maximum)}
        aria-valuenow={Math.round(value)}
        aria-valuetext={valueText}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          move(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        {...(Platform.OS === 'web' && byKeyboard)}
        onLayout={({ nativeEvent }) => {
          width.current = nativeEvent.layout.width;
        }}
        onStartShouldSetResponder={() => span > 0}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => {
          left.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
          onSlideStart?.();
          slideTo(event);
          // Keeps the touch from an enclosing scroll view on Android.
          return true;
        }}
        onResponderMove={slideTo}
        onResponderRelease={onSlideComplete}
        onResponderTerminate={onSlideComplete}
        style={[styles.touchArea, Platform.OS === 'web' && draggable]}
      >
        <View style={[styles.track, { backgroundColor: trackColor }]}>
          <View style={[styles.fill, { width: `${share * 100}%`, backgroundColor: color }]} />
        </View>
        <View style={[styles.thumb, { left: `${share * 100}%`, backgroundColor: color }]} />
      </View>
    </HeldTouches>
  );
};

// Without this the browser scrolls the page instead of moving the thumb.
const draggable: object = { touchAction: 'none', cursor: 'pointer' };

const styles = ScaledSheet.create({
  touchArea: { flex: 1, height: 44, justifyContent: 'center', userSelect: 'none' },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', pointerEvents: 'none' },
  fill: { height: '100%' },
  thumb: {
    position: 'absolute',
    width: 14,
    height: 14,
    marginLeft: -7,
    borderRadius: 7,
    pointerEvents: 'none',
  },
});
