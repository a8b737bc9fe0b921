import type { ReactNode } from 'react';
import { Pressable, Text } from 'react-native';

import { typography } from '@/components/text/typography';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  text: string;
  onPress: () => void;
  /** Stands before the underlined words. */
  children?: ReactNode;
};

/** One centred line that leads somewhere else; all of it can be pressed. */
export const LinkLine = ({ text, onPress, children }: Props) => (
  <Pressable
    role="link"
    onPress={onPress}
    style={({ pressed }) => [styles.line, pressed && styles.pressed]}
  >
    <Text style={[typography.note, typography.centred]}>
      {children}
      <Text style={typography.link}>{text}</Text>
    </Text>
  </Pressable>
);

const styles = ScaledSheet.create({
  line: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
