/*
 * Draws the shared left arrow in white unless the caller passes a colour; ArrowBackIcon is another
 * name for it.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { arrowLeft } from './shapes';

export const BackIcon = (props: IconProps) => (
  <Icon line={arrowLeft} tint={Colors.WHITE} {...props} />
);
