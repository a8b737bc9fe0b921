/*
 * Draws a globe: the shared ring, an equator, and one closed lens shape serving as two meridians.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring } from './shapes';

export const LanguageIcon = (props: IconProps) => (
  <Icon
    line={`${ring}M3 12h18M12 3c2.6 2.5 3.9 5.5 3.9 9s-1.3 6.5-3.9 9c-2.6-2.5-3.9-5.5-3.9-9S9.4 5.5 12 3Z`}
    size={20}
    {...props}
  />
);
