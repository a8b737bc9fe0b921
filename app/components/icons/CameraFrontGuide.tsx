/*
 * Draws the front teeth outline as a wide guide. The box sets the proportion: a width of 300 gives
 * a height of 117. CameraGuide4 is the same component.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { frontTeeth } from './teethOutlines';

export const CameraFrontGuide = (props: IconProps) => (
  <Icon
    line={frontTeeth}
    size={300}
    viewBox="0 0 300 117"
    tint={Colors.DODGER_BLUE_2}
    lineWidth={2}
    {...props}
  />
);
