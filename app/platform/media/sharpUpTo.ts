import type { ViewStyle } from 'react-native';

/**
 * For a picture that fills its frame and may be enlarged so many times. Phones decode no more of a picture than its
 * view has room for: so the view is as large as the picture will get, and drawn as small as the frame.
 */
export const sharpUpTo = (times: number) =>
  ({
    position: 'absolute',
    width: `${times * 100}%`,
    height: `${times * 100}%`,
    left: `${(1 - times) * 50}%`,
    top: `${(1 - times) * 50}%`,
    transform: [{ scale: 1 / times }],
  }) satisfies ViewStyle;
