/*
 * Draws the same chevron as BlueArrowRight, but in Icon's default dark tint.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { chevronRight } from './shapes';

export const NextArrowIcon = (props: IconProps) => (
  <Icon line={chevronRight} size={16} viewBox="4 4 16 16" {...props} />
);
