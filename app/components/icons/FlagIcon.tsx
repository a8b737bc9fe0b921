/*
 * Draws a pole and waving cloth in one stroke, the same path as the flag glyph in Icons.tsx.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const FlagIcon = (props: IconProps) => (
  <Icon line="M5.5 21V4.5c4-2.25 8.5 2.25 13 0v9c-4.5 2.25-9-2.25-13 0" {...props} />
);
