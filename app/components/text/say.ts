import { AccessibilityInfo, Platform } from 'react-native';

/** Has a phone's screen reader say it. In a browser the role or `aria-live` of what is drawn does that. */
export const say = (text: string) => {
  // In the queue, as the press that led here is still being read out.
  if (Platform.OS !== 'web' && text.trim())
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
};
