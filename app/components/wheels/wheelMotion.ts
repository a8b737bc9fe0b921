import { Animated, Easing } from 'react-native';

import { useNativeDriver } from '../layout/motion';

const easing = Easing.out(Easing.cubic);

type Glide = { from: number; to: number; startedAt: number; duration: number };

/** Where a wheel stands, counted in rows, and how it gets elsewhere. */
export const createWheelMotion = (start: number) => {
  const position = new Animated.Value(start);
  let rest = start;
  let glide: Glide | null = null;

  const put = (to: number) => {
    position.stopAnimation();
    glide = null;
    rest = to;
    position.setValue(to);
  };

  return {
    position,
    put,
    /** Holds the wheel where it is now, and says where that is. */
    stop: () => {
      if (glide) {
        const { from, to, startedAt, duration } = glide;
        const passed = Math.min(1, (performance.now() - startedAt) / duration);
        put(from + (to - from) * easing(passed));
      }
      return rest;
    },
    glideTo: (to: number, duration: number, onRest: () => void) => {
      if (duration === 0) {
        put(to);
        onRest();
        return;
      }
      glide = { from: rest, to, startedAt: performance.now(), duration };
      rest = to;
      Animated.timing(position, { toValue: to, duration, easing, useNativeDriver }).start(
        ({ finished }) => {
          if (!finished) return;
          glide = null;
          onRest();
        },
      );
    },
  };
};
