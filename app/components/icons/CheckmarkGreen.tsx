/*
 * Draws a white tick over a filled green ring; CheckmarkSeal puts the same tick on a badge.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring, tickInRing } from './shapes';

export const CheckmarkGreen = (props: IconProps) => (
  <Icon solid={ring} mark={tickInRing} tint={Colors.PERSIAN_GREEN} {...props} />
);
