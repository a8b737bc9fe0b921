import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { person } from './shapes';

export const ProfileIconNew = (props: IconProps) => (
  <Icon line={person} size={22} tint={Colors.GRAY_40} {...props} />
);
