/*
 * Draws a G as one heavy stroke: an open arc that turns inwards at 20,12.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const Google = (props: IconProps) => (
  <Icon line="M18.4 7.1A8 8 0 1 0 20 12h-7.5" size={20} lineWidth={2.25} {...props} />
);
