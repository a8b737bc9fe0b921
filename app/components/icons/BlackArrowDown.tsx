/*
 * Draws a down chevron 13 units wide, nearly filling the cropped 16-unit box.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const BlackArrowDown = (props: IconProps) => (
  <Icon line="M5.5 9l6.5 6.5L18.5 9" size={16} viewBox="4 4 16 16" {...props} />
);
