/*
 * Draws two overlapping sheets. The back one is left open where the front covers it, since no fill
 * would hide its lines.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const CopyIcon = (props: IconProps) => (
  <Icon
    line="M10.5 8.5h8a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2ZM5.5 15.5a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2"
    {...props}
  />
);
