/*
 * Draws three white dots over a filled ring. Each is a .01-unit line, so its round caps alone give
 * it the 2.5-unit width.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring } from './shapes';

export const ActionDots = (props: IconProps) => (
  <Icon
    solid={ring}
    markWidth={2.5}
    mark="M8 12v.01M12 12v.01M16 12v.01"
    size={16}
    tint={Colors.DEEP_SEA}
    {...props}
  />
);
