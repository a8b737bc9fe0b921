import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { person } from './shapes';

export const ProfileIconSelected = (props: IconProps) => (
  <Icon solid={person} size={22} tint={Colors.LIGHT_BLUE} {...props} />
);
