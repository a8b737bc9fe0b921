import { useEffect, useRef } from 'react';
import { Text } from 'react-native';
import type { TextProps } from 'react-native';

import { plainText } from './plainText';
import { say } from './say';

/** A text that is read out when it changes. A phone's `Text` knows no `aria-live`. */
export const LiveText = (props: TextProps) => {
  const text = plainText(props.children);
  const known = useRef(text);
  useEffect(() => {
    if (text === known.current) return;
    known.current = text;
    say(text);
  }, [text]);

  return <Text aria-live="polite" {...props} />;
};
