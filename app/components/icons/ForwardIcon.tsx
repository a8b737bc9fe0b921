/*
 * Draws a right arrow in white by default; shaft and head both reach the tip at 20,12.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const ForwardIcon = (props: IconProps) => (
  <Icon line="M4 12h16M13.5 5.5L20 12l-6.5 6.5" tint={Colors.WHITE} {...props} />
);
