import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { bag, bagHandle, bagSmile } from './shapes';

export const ShopIconSelected = (props: IconProps) => (
  <Icon
    solid={bag}
    line={bagHandle}
    mark={bagSmile}
    size={22}
    tint={Colors.LIGHT_BLUE}
    {...props}
  />
);
