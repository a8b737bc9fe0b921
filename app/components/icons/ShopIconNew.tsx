import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { bag, bagHandle, bagSmile } from './shapes';

export const ShopIconNew = (props: IconProps) => (
  <Icon line={`${bag}${bagHandle}${bagSmile}`} size={22} tint={Colors.GRAY_40} {...props} />
);
