import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';

import { progressLook } from './progressLook';

type Props = {
  text: string;
  isSelected: boolean;
  selectedColor?: string;
  onPress: () => void;
  /** A control beside the caption, over the same underline. */
  children?: ReactNode;
};

/** One of the captions at the foot of a page's header. */
export const CaptionTab = ({
  text,
  isSelected,
  selectedColor = Colors.LIGHT_BLUE,
  onPress,
  children,
}: Props) => (
  <View style={[styles.tab, children ? styles.wider : null, isSelected && styles.underlined]}>
    <Pressable
      role="button"
      {...currentProps(isSelected)}
      onPress={onPress}
      style={({ pressed }) => [styles.caption, pressed && progressLook.pressed]}
    >
      <Text
        maxFontSizeMultiplier={1.3}
        style={[
          typography.note,
          progressLook.strong,
          typography.centred,
          { color: isSelected ? selectedColor : Colors.GRAY_35 },
        ]}
      >
        {text}
      </Text>
    </Pressable>
    {children}
  </View>
);

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    flexDirection: 'row',
    borderBottomWidth: 2,
    borderBottomColor: Colors.TRANSPARENT,
  },
  wider: { flex: 1.3 },
  underlined: { borderBottomColor: Colors.LIGHT_BLUE },
  caption: { flex: 1, minHeight: 44, justifyContent: 'center', paddingVertical: 4 },
});
