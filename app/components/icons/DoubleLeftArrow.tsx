/*
 * Draws two chevrons side by side, 7 units apart and both pointing right, in white by default.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const DoubleLeftArrow = (props: IconProps) => (
  <Icon line="M5.5 5.5L12 12l-6.5 6.5M12.5 5.5L19 12l-6.5 6.5" tint={Colors.WHITE} {...props} />
);
