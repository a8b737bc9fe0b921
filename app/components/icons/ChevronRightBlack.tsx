/*
 * Draws the shared right chevron in the full box, slightly larger than ArrowRightLarge.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { chevronRight } from './shapes';

export const ChevronRightBlack = (props: IconProps) => (
  <Icon line={chevronRight} size={23} {...props} />
);
