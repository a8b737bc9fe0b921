/*
 * Draws the outlined bulb with its base in yellow. The joined paths need bulbBase to open with its
 * own move command.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { bulb, bulbBase } from './shapes';

export const BulbIconNew = (props: IconProps) => (
  <Icon line={`${bulb}${bulbBase}`} size={32} tint={Colors.MOON_YELLOW} {...props} />
);
