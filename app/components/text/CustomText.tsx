import { useMemo } from 'react';
import { Platform, Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

type Run = { text: string; tag?: string };

type Props = {
  /** Marks its runs with tags of one character: "<1>" and "</1>". */
  text: string;
  /** `root` is every run's style; a run's own, named by its tag, comes on top. */
  textStyles?: { root?: StyleProp<TextStyle>; [tag: string]: StyleProp<TextStyle> };
  onPressHandlers?: Record<string, (() => void) | undefined>;
  disabled?: boolean;
};

// The closing tag alone says which mark a run carries.
const runsOf = (text: string): Run[] => {
  const runs: Run[] = [];
  let at = 0;
  while (at < text.length) {
    const opening = text.indexOf('<', at);
    const end = opening === -1 ? text.length : opening;
    const isClosing = text[end + 1] === '/';
    if (end > at)
      runs.push({ text: text.slice(at, end), tag: isClosing ? text[end + 2] : undefined });
    at = end + (isClosing ? 4 : 3);
  }
  return runs;
};

const enterPresses = (press: () => void) => ({
  tabIndex: 0 as const,
  onKeyDown: ({ key }: { key: string }) => {
    if (key === 'Enter') press();
  },
});

/** A marked text as spans, to stand inside a paragraph's `Text`. */
export const CustomText = ({ text, textStyles = {}, onPressHandlers = {}, disabled }: Props) => {
  const runs = useMemo(() => runsOf(text), [text]);

  return runs.map((run, index) => {
    const onPress = disabled || !run.tag ? undefined : onPressHandlers[run.tag];
    return (
      <Text
        key={index}
        style={[textStyles.root, run.tag ? textStyles[run.tag] : undefined]}
        {...(onPress && {
          accessibilityRole: 'link',
          onPress: () => onPress(),
          ...(Platform.OS === 'web' && enterPresses(onPress)),
        })}
      >
        {run.text}
      </Text>
    );
  });
};
