/*
 * Draws a white cross over a filled red ring. The cross spans only 9 to 15, which leaves a broad
 * red margin.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring } from './shapes';

export const CloseRedFilled = (props: IconProps) => (
  <Icon solid={ring} mark="M9 9l6 6M15 9l-6 6" size={32} tint={Colors.ALIZARIN} {...props} />
);
