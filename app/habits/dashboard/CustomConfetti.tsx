import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useNativeDriver, useReducedMotion } from '@/components/layout/motion';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { Colors } from '@/core/constants/Colors';

type Look = {
  confettiCount?: number;
  /** How long the pieces fly outward, in milliseconds. */
  explosionSpeed?: number;
  /** How long they then fall. */
  duration?: number;
  fadeOut?: boolean;
  origin?: { x: number; y: number };
};

const colors = [
  Colors.LIGHT_BLUE,
  Colors.GREEN,
  Colors.SUNGLOW,
  Colors.BITTERSWEET,
  Colors.HELITROPE,
];

/** The burst takes the one animated value from 0 to 1, the fall on to 2. */
const moments = [0, 1, 2];

const around = (reach: number) => (Math.random() * 2 - 1) * reach;

const Burst = ({
  confettiCount = 150,
  explosionSpeed = 350,
  duration = 2000,
  fadeOut = true,
  origin,
}: Look) => {
  const { width, height } = useAppWindow();
  const { x, y } = origin ?? { x: width / 2, y: height / 6 };
  const [time] = useState(() => new Animated.Value(0));
  const [pieces] = useState(() =>
    Array.from({ length: confettiCount }, (_, index) => {
      const [angle, reach] = [around(Math.PI), (Math.sqrt(Math.random()) * width) / 2];
      const [across, down] = [Math.cos(angle) * reach, Math.sin(angle) * reach];
      const along = <Value extends number | string>(outputRange: Value[]) =>
        time.interpolate({ inputRange: moments, outputRange });
      const turns = () => along(['0deg', `${around(180)}deg`, `${around(1080)}deg`]);
      return {
        width: 8 + around(2),
        height: 12 + around(4),
        backgroundColor: colors[index % colors.length],
        transform: [
          { translateX: along([0, across, across + around(60)]) },
          { translateY: along([0, down, height * (1.3 + around(0.4))]) },
          { rotate: turns() },
          { rotateX: turns() },
        ],
      };
    }),
  );

  useEffect(() => {
    const until = (toValue: number, takes: number, easing: (t: number) => number) =>
      Animated.timing(time, { toValue, duration: takes, easing, useNativeDriver });
    const animation = Animated.sequence([
      until(1, explosionSpeed, Easing.out(Easing.quad)),
      until(2, duration, Easing.in(Easing.quad)),
    ]);
    animation.start();
    return () => animation.stop();
  }, [duration, explosionSpeed, time]);

  const opacity = fadeOut
    ? time.interpolate({ inputRange: [0, 1.6, 2], outputRange: [1, 1, 0] })
    : 1;
  return (
    <View aria-hidden testID="confetti" style={[StyleSheet.absoluteFill, styles.layer]}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        {pieces.map((piece, index) => (
          <Animated.View key={index} style={[styles.piece, { left: x, top: y }, piece]} />
        ))}
      </Animated.View>
    </View>
  );
};

/** Bursts once when `show` turns true; never for people who ask for less motion. */
export const CustomConfetti = ({ show, ...look }: Look & { show: boolean }) => {
  const isMotionReduced = useReducedMotion();
  return show && !isMotionReduced ? <Burst {...look} /> : null;
};

const styles = StyleSheet.create({
  layer: { overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', borderRadius: 2 },
});
