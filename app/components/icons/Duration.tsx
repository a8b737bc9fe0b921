/*
 * Draws an hourglass whose halves meet at 12,12. At size 48 the box is doubled, so the 1.25 line
 * comes out 2.5 wide before screen scaling.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const Duration = (props: IconProps) => (
  <Icon
    line="M6 3.5h12M6 20.5h12M7.75 3.5v3.3a3 3 0 0 0 1 2.25L12 12l3.25-2.95a3 3 0 0 0 1-2.25V3.5M7.75 20.5v-3.3a3 3 0 0 1 1-2.25L12 12l3.25 2.95a3 3 0 0 1 1 2.25v3.3M10.5 17.5h3"
    size={48}
    tint={Colors.LIGHT_BLUE}
    lineWidth={1.25}
    {...props}
  />
);
