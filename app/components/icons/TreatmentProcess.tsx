import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const TreatmentProcess = (props: IconProps) => (
  <Icon
    line="M8.5 5.75a2.25 2.25 0 1 1-4.5 0 2.25 2.25 0 0 1 4.5 0ZM20 18.25a2.25 2.25 0 1 1-4.5 0 2.25 2.25 0 0 1 4.5 0ZM8.5 5.75h8.4a3.1 3.1 0 0 1 0 6.25H7.1a3.1 3.1 0 0 0 0 6.25h8.4"
    size={48}
    tint={Colors.LIGHT_BLUE}
    lineWidth={1.25}
    {...props}
  />
);
