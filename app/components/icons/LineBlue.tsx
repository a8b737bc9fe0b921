/*
 * Draws a short horizontal dash, 11 units long, in light blue by default.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const LineBlue = (props: IconProps) => (
  <Icon line="M6.5 12h11" tint={Colors.LIGHT_BLUE} {...props} />
);
