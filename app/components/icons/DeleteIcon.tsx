/*
 * Draws a bin in lines: a lid with its handle, a body that narrows downwards, and two upright
 * slats.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const DeleteIcon = (props: IconProps) => (
  <Icon
    line="M4 6.5h16M9 6.5V5a1.5 1.5 0 0 1 1.5-1.5h3A1.5 1.5 0 0 1 15 5v1.5M5.75 6.5l.8 12.1a2 2 0 0 0 2 1.9h6.9a2 2 0 0 0 2-1.9l.8-12.1M10 10.5v6M14 10.5v6"
    {...props}
  />
);
