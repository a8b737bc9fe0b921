import { Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { typography } from '@/components/text/typography';

type Props = {
  kind?: 'heading' | 'section' | 'strong';
  style?: StyleProp<TextStyle>;
  children: string;
};

export const Heading = ({ kind = 'heading', style, children }: Props) => (
  <Text accessibilityRole="header" style={[typography[kind], style]}>
    {children}
  </Text>
);
