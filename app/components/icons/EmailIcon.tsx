/*
 * Draws an envelope: the shared card outline with a flap whose fold is rounded.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { card } from './shapes';

export const EmailIcon = (props: IconProps) => (
  <Icon line={`${card}M3.6 7.4l7.1 5.3a2.2 2.2 0 0 0 2.6 0l7.1-5.3`} size={20} {...props} />
);
