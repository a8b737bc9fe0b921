import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** As long as the animated picture plays. */
const CELEBRATION = 1620;

type Stage = 'celebrating' | 'settling' | 'offering';

/** The steps of the success pop-up, each from 0 to 1, once from its creation. */
export const useSuccessTimeline = (isMotionReduced: boolean) => {
  const [stage, setStage] = useState<Stage>('celebrating');
  const [steps] = useState(() => ({
    message: new Animated.Value(0),
    rise: new Animated.Value(0),
    rule: new Animated.Value(0),
    offer: new Animated.Value(0),
  }));

  useEffect(() => {
    if (isMotionReduced) {
      Object.values(steps).forEach((value) => value.setValue(1));
      return;
    }
    // Sizes and margins move, which the phones' own driver cannot do.
    const step = (value: Animated.Value, duration: number, delay = 0) =>
      Animated.timing(value, { toValue: 1, duration, delay, useNativeDriver: false });
    const settling = Animated.sequence([
      step(steps.message, 240),
      step(steps.rise, 600, 120),
      step(steps.rule, 480, 1),
    ]);
    const offering = step(steps.offer, 600, 1);
    const timer = setTimeout(() => {
      setStage('settling');
      settling.start(({ finished }) => {
        if (!finished) return;
        setStage('offering');
        offering.start();
      });
    }, CELEBRATION);
    return () => {
      clearTimeout(timer);
      Object.values(steps).forEach((value) => value.stopAnimation());
    };
  }, [isMotionReduced, steps]);

  return { ...steps, stage: isMotionReduced ? 'offering' : stage };
};
