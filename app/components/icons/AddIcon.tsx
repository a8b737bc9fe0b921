/*
 * Draws a white plus, two 8-unit bars crossing at 12,12, over a filled green ring.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring } from './shapes';

export const AddIcon = (props: IconProps) => (
  <Icon solid={ring} mark="M12 8v8M8 12h8" tint={Colors.PERSIAN_GREEN} {...props} />
);
