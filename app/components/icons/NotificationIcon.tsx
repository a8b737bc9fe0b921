/*
 * Draws the bell and clapper as lines in the default tint, slightly smaller than NotificationBlue.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { bell, bellClapper } from './shapes';

export const NotificationIcon = (props: IconProps) => (
  <Icon line={`${bell}${bellClapper}`} size={20} {...props} />
);
