/*
 * Draws the shared right chevron small, with the box cropped to 16 units so that it stays legible.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { chevronRight } from './shapes';

export const ArrowRight = (props: IconProps) => (
  <Icon line={chevronRight} size={10} viewBox="4 4 16 16" lineWidth={2.25} {...props} />
);
