/*
 * Draws the shared right chevron in the full 24-unit box, so more margin surrounds it than in
 * ArrowRight.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { chevronRight } from './shapes';

export const ArrowRightLarge = (props: IconProps) => (
  <Icon line={chevronRight} size={20} {...props} />
);
