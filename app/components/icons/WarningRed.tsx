import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring } from './shapes';

export const WarningRed = (props: IconProps) => (
  <Icon solid={ring} mark="M12 7.5v5.25M12 16.4v.01" size={16} tint={Colors.ALIZARIN} {...props} />
);
