/*
 * Draws a filled red triangle with a white exclamation mark. Its dot is a near-zero line that only
 * round caps make visible.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const DangerRedIcon = (props: IconProps) => (
  <Icon
    solid="M10.6 4.3L3 17.6a1.6 1.6 0 0 0 1.4 2.4h15.2a1.6 1.6 0 0 0 1.4-2.4L13.4 4.3a1.6 1.6 0 0 0-2.8 0Z"
    mark="M12 9.25v4.5M12 16.9v.01"
    tint={Colors.ALIZARIN}
    {...props}
  />
);
