import { Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { typography } from '@/components/text/typography';

type Props = { text?: string; style?: StyleProp<TextStyle> };

export const SectionTitle = ({ text, style }: Props) =>
  text ? (
    <Text accessibilityRole="header" style={[typography.heading, typography.centred, style]}>
      {text}
    </Text>
  ) : null;
