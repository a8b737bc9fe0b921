/*
 * Draws a right chevron, 4 units wide and 8 high, inside the shared ring.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring } from './shapes';

export const CircledArrowIcon = (props: IconProps) => (
  <Icon line={`${ring}M10.5 8l4 4-4 4`} {...props} />
);
