import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { onceSeen } from '@/platform/screen/onceSeen';

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * A question that takes the place of another one, with a key of its own: the second tap of a double tap
 * on the one before answers nothing that nobody has seen.
 */
export const NextStep = ({ style, children }: Props) => {
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => onceSeen(() => setIsSeen(true)), []);
  return <View style={[style, { pointerEvents: isSeen ? 'auto' : 'none' }]}>{children}</View>;
};
