/*
 * Draws a white tick on a ten-pointed badge. The badge is made of straight edges between 20
 * corners, which the solid part's outline softens with its round joins.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { tickInRing } from './shapes';

export const CheckmarkSeal = (props: IconProps) => (
  <Icon
    solid="M12 2.8L14.4 4.7L17.4 4.6L18.2 7.5L20.7 9.2L19.7 12L20.7 14.8L18.2 16.5L17.4 19.4L14.4 19.3L12 21.2L9.6 19.3L6.6 19.4L5.8 16.5L3.3 14.8L4.3 12L3.3 9.2L5.8 7.5L6.6 4.6L9.6 4.7Z"
    mark={tickInRing}
    size={16}
    tint={Colors.LIGHT_BLUE}
    {...props}
  />
);
