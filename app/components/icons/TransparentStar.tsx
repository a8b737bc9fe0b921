import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { star } from './shapes';

export const TransparentStar = (props: IconProps) => (
  <Icon
    solid={`M0 0h24v24H0Z${star}`}
    size={9}
    viewBox="3 3 18 18"
    tint={Colors.WHITE}
    lineWidth={0}
    {...props}
  />
);
