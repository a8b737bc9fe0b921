/*
 * Draws a filled three-pointed crown in yellow; the outline around the fill rounds its sharp
 * corners.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const CrownIcon = (props: IconProps) => (
  <Icon
    solid="M5 18.5L3.5 8.25l4.9 3.6L12 5.5l3.6 6.35 4.9-3.6L19 18.5Z"
    tint={Colors.SUNGLOW}
    {...props}
  />
);
