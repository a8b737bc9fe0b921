/*
 * Draws the shared right chevron in light blue, in the same cropped box and size as NextArrowIcon.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { chevronRight } from './shapes';

export const BlueArrowRight = (props: IconProps) => (
  <Icon line={chevronRight} size={16} tint={Colors.LIGHT_BLUE} viewBox="4 4 16 16" {...props} />
);
