/*
 * Draws an outlined f in the shared ring, its crossbar a separate stroke.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring } from './shapes';

export const FacebookIcon = (props: IconProps) => (
  <Icon line={`${ring}M15 8h-.9a2.1 2.1 0 0 0-2.1 2.1V17.5M9.5 12.5h5`} {...props} />
);
