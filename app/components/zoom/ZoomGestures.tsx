import type { ReactElement } from 'react';
import { Platform } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import type { Point } from './zoomRules';

/** Places are measured from the frame's top left corner. */
export type ZoomGesturesProps = {
  /** Otherwise a drag belongs to the pager or page around. */
  isMovable: boolean;
  onPinchStart: () => void;
  /** `scale` is that of the whole pinch so far. */
  onPinch: (scale: number, place?: Point) => void;
  onMove: (way: Point) => void;
  onRelease: () => void;
  onDoubleTap: (place?: Point) => void;
  children: ReactElement;
};

/** Android's pagers take a finger that has moved a little, before the pinch is one. This takes two fingers at once. */
const heldFromPager = () =>
  Platform.OS === 'android' ? [Gesture.Pan().runOnJS(true).minPointers(2).minDistance(0)] : [];

export const ZoomGestures = (props: ZoomGesturesProps) => {
  const { isMovable, onPinchStart, onPinch, onMove, onRelease, onDoubleTap, children } = props;
  const gesture = Gesture.Simultaneous(
    ...heldFromPager(),
    Gesture.Pinch()
      .runOnJS(true)
      .onStart(onPinchStart)
      .onUpdate(({ scale, focalX, focalY, numberOfPointers }) => {
        // As the first finger lifts, iOS reports the other one as the middle of the pinch.
        if (numberOfPointers > 1) onPinch(scale, { x: focalX, y: focalY });
      })
      .onEnd(onRelease),
    Gesture.Pan()
      .runOnJS(true)
      .enabled(isMovable)
      .minDistance(4)
      .averageTouches(true)
      .onChange(({ changeX, changeY }) => onMove({ x: changeX, y: changeY })),
    Gesture.Tap()
      .runOnJS(true)
      .numberOfTaps(2)
      .maxDistance(24)
      .onStart(({ x, y }) => onDoubleTap({ x, y })),
  );
  return <GestureDetector gesture={gesture}>{children}</GestureDetector>;
};
