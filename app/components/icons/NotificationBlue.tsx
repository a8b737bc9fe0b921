/*
 * Draws a filled blue bell. The clapper is a line rather than a mark, so it takes the bell's
 * colour, not white.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { bell, bellClapper } from './shapes';

export const NotificationBlue = (props: IconProps) => (
  <Icon solid={bell} line={bellClapper} tint={Colors.DODGER_BLUE_2} {...props} />
);
