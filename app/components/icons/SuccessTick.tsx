import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring, tickInRing } from './shapes';

export const SuccessTick = (props: IconProps) => (
  <Icon solid={ring} mark={tickInRing} size={32} tint={Colors.PERSIAN_GREEN} {...props} />
);
