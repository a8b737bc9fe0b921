import { useEffect, useState } from 'react';
import { Animated, Easing, Text } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { useNativeDriver, useReducedMotion } from '../layout/motion';
import { typography } from '../text/typography';

/** A small tag that rocks for as long as it shows. */
export const ReferralGif = ({ content }: { content: string }) => {
  const isMotionReduced = useReducedMotion();
  const [tilt] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isMotionReduced) return;
    const swing = (toValue: number) =>
      Animated.timing(tilt, {
        toValue,
        duration: 500,
        easing: Easing.linear,
        useNativeDriver,
      });
    const rocking = Animated.loop(Animated.sequence([swing(1), swing(0)]));
    rocking.start();
    return () => rocking.stop();
  }, [isMotionReduced, tilt]);

  const rotate = tilt.interpolate({ inputRange: [0, 1], outputRange: ['5deg', '-5deg'] });
  return (
    <Animated.View style={[styles.tag, !isMotionReduced && { transform: [{ rotate }] }]}>
      <Text maxFontSizeMultiplier={1.3} style={styles.text}>
        {content}
      </Text>
    </Animated.View>
  );
};

const styles = ScaledSheet.create({
  tag: {
    paddingVertical: '3@ms',
    paddingHorizontal: '10@ms',
    borderRadius: '20@ms',
    backgroundColor: Colors.PINK,
  },
  text: { ...typography.captionStrong, color: Colors.WHITE },
});
