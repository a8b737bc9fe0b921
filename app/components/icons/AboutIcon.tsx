import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring } from './shapes';

/**
 * Draws an i in the shared ring, its dot a near-zero line made round by Icon's round caps.
 */
export const AboutIcon = (props: IconProps) => (
  <Icon line={`${ring}M12 11v5.25M12 7.75v.01`} size={20} {...props} />
);
