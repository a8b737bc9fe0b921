/*
 * Draws an up chevron, the mirror image of BlackArrowDown about y = 12.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const ChevronUpIcon = (props: IconProps) => (
  <Icon line="M5.5 15L12 8.5l6.5 6.5" size={16} viewBox="4 4 16 16" {...props} />
);
