import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const ToggleOffIcon = (props: IconProps) => (
  <Icon
    solid="M7 1.5h14a5.5 5.5 0 0 1 0 11H7a5.5 5.5 0 0 1 0-11Z"
    mark="M7 7v.01"
    markWidth={9}
    size={40}
    viewBox="0 0 28 14"
    tint={Colors.GRAY_80}
    {...props}
  />
);
