import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { star } from './shapes';

export const StarYellow = (props: IconProps) => (
  <Icon solid={star} size={16} tint={Colors.SUNGLOW} {...props} />
);
