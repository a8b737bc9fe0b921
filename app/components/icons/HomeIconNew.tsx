/*
 * Draws the outlined house with its smile in grey; HomeIconSelected is the filled counterpart at
 * the same size.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { house, houseSmile } from './shapes';

export const HomeIconNew = (props: IconProps) => (
  <Icon line={`${house}${houseSmile}`} size={22} tint={Colors.GRAY_40} {...props} />
);
