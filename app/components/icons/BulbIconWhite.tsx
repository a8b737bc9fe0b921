/*
 * Draws the same outlined bulb as BulbIconNew, but white and at 20 instead of 32.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { bulb, bulbBase } from './shapes';

export const BulbIconWhite = (props: IconProps) => (
  <Icon line={`${bulb}${bulbBase}`} size={20} tint={Colors.WHITE} {...props} />
);
