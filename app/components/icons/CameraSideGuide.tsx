/*
 * Draws the side teeth outline as a wide guide. The box sets the proportion: a width of 300 gives
 * a height of 124. CameraGuide7 is the same component.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { sideTeeth } from './teethOutlines';

export const CameraSideGuide = (props: IconProps) => (
  <Icon
    line={sideTeeth}
    size={300}
    viewBox="0 0 300 124"
    tint={Colors.DODGER_BLUE_2}
    lineWidth={2}
    {...props}
  />
);
