import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { onceSeen } from '@/platform/screen/onceSeen';

type Props = {
  /** What the children do by now. A new one keeps their state and the focus, which a new key would not. */
  step?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * What takes the place of something else, with a step or a key of its own: the second tap of a double tap
 * on the one before does nothing that nobody has seen.
 */
export const NextStep = ({ step, style, children }: Props) => {
  const [drawn, setDrawn] = useState({ step, isSeen: false });
  if (drawn.step !== step) setDrawn({ step, isSeen: false });
  useEffect(() => onceSeen(() => setDrawn({ step, isSeen: true })), [step]);
  return (
    <View collapsable={false} style={[style, !drawn.isSeen && { pointerEvents: 'none' }]}>
      {children}
    </View>
  );
};
