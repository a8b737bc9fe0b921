import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, Easing, Pressable, Text, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/scaledSizes';
import { PlusIconBlack } from '../icons/PlusIconBlack';
import { useNativeDriver, useReducedMotion } from '../motion';

type Props = {
  header: string;
  isOpen: boolean;
  onToggle: () => void;
  openIcon: ReactNode;
  style?: StyleProp<ViewStyle>;
  openHeaderStyle?: StyleProp<TextStyle>;
  answerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A header that opens what stands below it. */
export const CollapseRow = ({
  header,
  isOpen,
  onToggle,
  openIcon,
  style,
  openHeaderStyle,
  answerStyle,
  children,
}: Props) => (
  <View style={style}>
    <Pressable
      accessibilityRole="button"
      aria-expanded={isOpen}
      onPress={onToggle}
      style={({ pressed }) => [styles.header, pressed && styles.pressed]}
    >
      <Text style={[styles.title, isOpen && [styles.openTitle, openHeaderStyle]]}>{header}</Text>
      <View style={styles.icon}>{isOpen ? openIcon : <PlusIconBlack width={ICON_SIZE} />}</View>
    </Pressable>
    {isOpen && <Answer style={answerStyle}>{children}</Answer>}
  </View>
);

export const ICON_SIZE = 20;
const ENTRY = 220;

const Answer = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => {
  const isMotionReduced = useReducedMotion();
  const [entry] = useState(() => new Animated.Value(isMotionReduced ? 1 : 0));
  useEffect(() => {
    const animation = Animated.timing(entry, {
      toValue: 1,
      duration: isMotionReduced ? 0 : ENTRY,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [entry, isMotionReduced]);

  const translateY = entry.interpolate({ inputRange: [0, 1], outputRange: [-8, 0] });
  return (
    <Animated.View style={[styles.answer, style, { opacity: entry, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
};

const styles = ScaledSheet.create({
  header: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: '16@ms',
    paddingVertical: '12@ms',
  },
  pressed: { opacity: 0.6 },
  title: {
    flex: 1,
    fontFamily: fonts.PRIMARY_FONT_MEDIUM,
    fontSize: '16@ms',
    lineHeight: '22@ms',
    color: Colors.JAGUAR,
  },
  openTitle: { color: Colors.LIGHT_BLUE },
  icon: { width: ICON_SIZE, alignItems: 'center' },
  answer: { paddingBottom: '16@ms' },
});
