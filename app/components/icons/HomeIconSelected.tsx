/*
 * Draws the filled house in light blue, with the smile as a white mark so that it stands out from
 * the fill.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { house, houseSmile } from './shapes';

export const HomeIconSelected = (props: IconProps) => (
  <Icon solid={house} mark={houseSmile} size={22} tint={Colors.LIGHT_BLUE} {...props} />
);
