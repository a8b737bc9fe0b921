import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { upperTeeth } from './teethOutlines';

export const CameraGuide6 = (props: IconProps) => (
  <Icon
    line={upperTeeth}
    size={300}
    viewBox="0 0 300 200"
    tint={Colors.DODGER_BLUE_2}
    lineWidth={2}
    {...props}
  />
);
