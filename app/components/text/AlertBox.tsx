import { useEffect, useEffectEvent } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ViewProps } from 'react-native';

import { plainText } from './plainText';
import { say } from './say';

type Props = ViewProps & {
  /** What a screen reader says as the box appears, and again when this changes. */
  words: ReactNode;
};

/**
 * Tells of something that has just happened. A browser reads it out for its role; iOS does not, and
 * Android reads its live regions only when they change.
 */
export const AlertBox = ({ words, ...box }: Props) => {
  const text = plainText(words);
  const sayIt = useEffectEvent(() => say(text));
  // A countdown is read out once, not every second.
  const message = text.replace(/\d+/g, '');
  useEffect(() => sayIt(), [message]);

  return <View accessibilityRole="alert" {...box} />;
};
