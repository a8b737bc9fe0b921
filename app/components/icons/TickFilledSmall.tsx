import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring, tickInRing } from './shapes';

export const TickFilledSmall = (props: IconProps) => (
  <Icon solid={ring} mark={tickInRing} size={16} tint={Colors.DEEP_SEA} {...props} />
);
