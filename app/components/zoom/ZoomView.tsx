import { useImperativeHandle, useRef, useState } from 'react';
import type { ReactNode, Ref } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { useNativeDriver, useReducedMotion } from '../layout/motion';
import { ZoomGestures } from './ZoomGestures';
import { moveBy, scaleTo, UNZOOMED } from './zoomRules';
import type { Point, Zoom, ZoomMode } from './zoomRules';

export type ZoomHandle = { reset: () => void; current: () => Zoom };

type Props = {
  /** The picture, which fills the frame. It takes no touches of its own. */
  children: ReactNode;
  /** What the picture shows. */
  accessibilityLabel: string;
  mode?: ZoomMode;
  minScale?: number;
  maxScale?: number;
  /** A pager around it should stand still while it is enlarged. */
  onZoomedChange?: (isZoomed: boolean) => void;
  /** The frame, which needs a size. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<ZoomHandle>;
};

export const MAX_SCALE = 4;
const DOUBLE_TAP_SCALE = 2.5;
const easing = Easing.out(Easing.cubic);

/** A picture to pinch, drag and tap twice; in the browser also by wheel, +, -, arrows and Enter. */
export const ZoomView = ({
  children,
  accessibilityLabel,
  mode = 'inspect',
  minScale = 1,
  maxScale = MAX_SCALE,
  onZoomedChange,
  style,
  testID,
  ref,
}: Props) => {
  const isMotionReduced = useReducedMotion();
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  const [isZoomed, setIsZoomed] = useState(false);
  const [drawn] = useState(() => ({
    scale: new Animated.Value(1, { useNativeDriver }),
    x: new Animated.Value(0, { useNativeDriver }),
    y: new Animated.Value(0, { useNativeDriver }),
  }));
  const zoom = useRef(UNZOOMED);
  const scaleAtPinch = useRef(1);
  const limits = { mode, minScale, maxScale, frame };

  const show = (next: Zoom, glides = false) => {
    const isLarger = next.scale > 1;
    if (isLarger !== zoom.current.scale > 1) {
      setIsZoomed(isLarger);
      onZoomedChange?.(isLarger);
    }
    zoom.current = next;
    for (const part of ['scale', 'x', 'y'] as const) {
      const toValue = next[part];
      if (glides && !isMotionReduced)
        Animated.timing(drawn[part], { toValue, duration: 220, easing, useNativeDriver }).start();
      else drawn[part].setValue(toValue);
    }
  };
  useImperativeHandle(ref, () => ({ reset: () => show(UNZOOMED), current: () => zoom.current }));

  const scaledAt = (scale: number, place?: Point) => {
    const focus = place && { x: place.x - frame.width / 2, y: place.y - frame.height / 2 };
    return scaleTo(zoom.current, scale, focus ?? UNZOOMED, limits);
  };

  const toggle = (place?: Point) => {
    // A stray tap must not undo a picture that has been lined up with care.
    if (mode !== 'inspect') return;
    show(zoom.current.scale > 1 ? UNZOOMED : scaledAt(DOUBLE_TAP_SCALE, place), true);
  };

  const transform = [{ translateX: drawn.x }, { translateY: drawn.y }, { scale: drawn.scale }];

  return (
    <View style={style} onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}>
      <ZoomGestures
        isMovable={mode === 'align' || (mode === 'inspect' && isZoomed)}
        onPinchStart={() => {
          scaleAtPinch.current = zoom.current.scale;
        }}
        onPinch={(scale, place) => show(scaledAt(scaleAtPinch.current * scale, place))}
        onMove={(way) => show(moveBy(zoom.current, way, limits))}
        onRelease={() => mode === 'peek' && show(UNZOOMED, true)}
        onDoubleTap={toggle}
      >
        <View
          accessible
          role="img"
          aria-label={accessibilityLabel}
          accessibilityActions={mode === 'inspect' ? [{ name: 'activate' }] : undefined}
          onAccessibilityAction={() => toggle()}
          onAccessibilityTap={() => toggle()}
          tabIndex={Platform.OS === 'web' ? 0 : undefined}
          collapsable={false}
          style={styles.frame}
          testID={testID}
        >
          <Animated.View style={[styles.picture, { transform }]}>{children}</Animated.View>
        </View>
      </ZoomGestures>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  picture: { flex: 1, pointerEvents: 'none' },
});
