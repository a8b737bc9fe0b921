import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { Colors } from '@/core/constants/Colors';

import { progressLook } from './progressLook';

type Props = {
  text: string;
  isSelected: boolean;
  onPress: () => void;
  /** A control beside the caption, over the same underline. */
  children?: ReactNode;
};

/** One of the captions at the foot of a page's header. */
export const CaptionTab = ({ text, isSelected, onPress, children }: Props) => (
  <View style={[styles.tab, children ? styles.wider : null, isSelected && styles.underlined]}>
    <Pressable
      role="button"
      {...currentProps(isSelected)}
      onPress={onPress}
      style={({ pressed }) => [styles.caption, pressed && progressLook.pressed]}
    >
      <Text
        style={[
          progressLook.text,
          progressLook.strong,
          progressLook.centred,
          isSelected ? styles.selected : styles.other,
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
  selected: { color: Colors.LIGHT_BLUE },
  other: { color: Colors.GRAY_40 },
});
