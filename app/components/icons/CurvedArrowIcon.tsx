/*
 * Draws a curve rising from the lower right to an arrowhead at 7,5.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const CurvedArrowIcon = (props: IconProps) => (
  <Icon line="M18.5 19.5C11 19.5 7 14.5 7 5M3.5 8.5L7 5l3.5 3.5" {...props} />
);
