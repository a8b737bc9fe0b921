import { Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { look } from '../retainerLook';

type Props = { text?: string; style?: StyleProp<TextStyle> };

export const SectionTitle = ({ text, style }: Props) =>
  text ? (
    <Text accessibilityRole="header" style={[look.heading, look.centred, style]}>
      {text}
    </Text>
  ) : null;
