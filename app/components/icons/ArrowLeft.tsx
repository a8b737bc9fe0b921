/*
 * Draws a left chevron, enlarged 1.5 times by cropping the box to its middle 16 units.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const ArrowLeft = (props: IconProps) => (
  <Icon line="M15 5.5L8.5 12l6.5 6.5" size={10} viewBox="4 4 16 16" lineWidth={2.25} {...props} />
);
