import { Children, isValidElement, useEffect, useEffectEvent } from 'react';
import type { ReactNode } from 'react';
import { AccessibilityInfo, Platform, View } from 'react-native';
import type { ViewProps } from 'react-native';

type Props = ViewProps & {
  /** What a screen reader says as the box appears, and again when this changes. */
  words: ReactNode;
};

const plainText = (node: ReactNode): string =>
  Children.toArray(node)
    .map((part) =>
      isValidElement<{ children?: ReactNode }>(part)
        ? plainText(part.props.children)
        : String(part),
    )
    .join('');

/**
 * Tells of something that has just happened. A browser reads it out for its role; iOS does not, and
 * Android reads its live regions only when they change.
 */
export const AlertBox = ({ words, ...box }: Props) => {
  const text = plainText(words);
  const say = useEffectEvent(() => {
    // In the queue, as the press that led here is still being read out.
    if (Platform.OS !== 'web' && text)
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  });
  // A countdown is read out once, not every second.
  const message = text.replace(/\d+/g, '');
  useEffect(() => say(), [message]);

  return <View accessibilityRole="alert" {...box} />;
};
