import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { PlusIconBlack } from '../icons/PlusIconBlack';
import { SlideIn } from '../layout/SlideIn';
import { typography } from '../text/typography';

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
    {isOpen && (
      <SlideIn from={-8} style={[styles.answer, answerStyle]}>
        {children}
      </SlideIn>
    )}
  </View>
);

export const ICON_SIZE = 20;

const styles = ScaledSheet.create({
  header: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: '16@ms',
    paddingVertical: '12@ms',
  },
  pressed: { opacity: 0.6 },
  title: { ...typography.body, flex: 1 },
  openTitle: { color: Colors.LIGHT_BLUE },
  icon: { width: ICON_SIZE, alignItems: 'center' },
  answer: { paddingBottom: '16@ms' },
});
