import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Animated, Easing, Text } from 'react-native';

import { useNativeDriver, useReducedMotion } from '@/components/layout/motion';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const swing = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: 500, easing: Easing.linear, useNativeDriver });

/** Rocks, so that people notice what they have not opened yet. */
export const NewTag = () => {
  const isMotionReduced = useReducedMotion();
  const [rocking] = useState(() => new Animated.Value(0));
  // Under another page it would keep the phone drawing for nobody.
  useFocusEffect(
    useCallback(() => {
      if (isMotionReduced) return;
      const animation = Animated.loop(Animated.sequence([swing(rocking, 1), swing(rocking, 0)]));
      animation.start();
      return () => animation.stop();
    }, [isMotionReduced, rocking]),
  );

  const rotate = rocking.interpolate({ inputRange: [0, 1], outputRange: ['5deg', '-5deg'] });
  return (
    <Animated.View style={[styles.tag, !isMotionReduced && { transform: [{ rotate }] }]}>
      <Text style={styles.text}>{translations.Referafriend_new}</Text>
    </Animated.View>
  );
};

const styles = ScaledSheet.create({
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: Colors.CERULEAN,
  },
  text: { ...typography.captionStrong, color: Colors.WHITE },
});
