import { Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { look } from './warrantyLook';

type Props = {
  kind?: 'heading' | 'section' | 'subtitle';
  style?: StyleProp<TextStyle>;
  children: string;
};

export const Heading = ({ kind = 'heading', style, children }: Props) => (
  <Text accessibilityRole="header" style={[look[kind], style]}>
    {children}
  </Text>
);
