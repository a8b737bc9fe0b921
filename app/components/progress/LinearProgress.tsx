import { useEffect, useState } from 'react';
import type { ComponentType } from 'react';
import { Animated, Text, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet, verticalScale } from '@/platform/screen/scaledSizes';

import { GiftIcon } from '../icons/GiftIcon';
import type { IconProps } from '../icons/Icon';
import { useReducedMotion } from '../layout/motion';
import { typography } from '../text/typography';

type Props = {
  /** Where the bar is full. */
  threshold: number;
  current?: number;
  Icon?: ComponentType<IconProps>;
  incompleteIconColor?: string;
  text?: string;
};

/** A bar that fills towards a goal, whose icon lights up when it is reached. */
export const LinearProgress = ({
  threshold,
  current = 0,
  Icon = GiftIcon,
  incompleteIconColor = Colors.GRAY_40,
  text = '',
}: Props) => {
  const isMotionReduced = useReducedMotion();
  const isComplete = threshold - current <= 0;
  // Phones hand a screen reader 32-bit whole numbers, which a month in milliseconds overflows.
  const percent = isComplete ? 100 : Math.floor((current / threshold) * 100);
  const [value] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // A width and a colour are beyond the phones' own driver.
    const animation = Animated.timing(value, {
      toValue: current,
      duration: isMotionReduced ? 0 : 600,
      delay: isMotionReduced ? 0 : 200,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [current, isMotionReduced, value]);

  const along = <Output extends string>(empty: Output, full: Output) =>
    value.interpolate({
      inputRange: [0, Math.max(threshold, Number.MIN_VALUE)],
      outputRange: [empty, full],
      extrapolate: 'clamp',
    });

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text || translations.progress}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
    >
      <View style={styles.row}>
        <View style={styles.track}>
          <Animated.View style={[styles.fill, { width: along('0%', '100%') }]} />
        </View>
        <Animated.View
          style={[
            styles.circle,
            isComplete && { backgroundColor: along(Colors.GRAY_92, Colors.LIGHT_BLUE) },
          ]}
        >
          <Icon
            width={verticalScale(20)}
            height={verticalScale(20)}
            color={isComplete ? Colors.WHITE : incompleteIconColor}
          />
        </Animated.View>
      </View>
      {text ? <Text style={[styles.text, isComplete && styles.completeText]}>{text}</Text> : null}
    </View>
  );
};

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  track: {
    flex: 1,
    height: '8@vs',
    overflow: 'hidden',
    borderTopLeftRadius: '4@vs',
    borderBottomLeftRadius: '4@vs',
    backgroundColor: Colors.GRAY_92,
  },
  fill: { height: '100%', backgroundColor: Colors.LIGHT_BLUE },
  circle: {
    width: '36@vs',
    height: '36@vs',
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: -3,
    borderRadius: '18@vs',
    backgroundColor: Colors.GRAY_92,
  },
  text: { ...typography.small, marginTop: '8@ms' },
  completeText: { color: Colors.LIGHT_BLUE },
});
