/*
 * Draws a map pin in lines, with a 2.5-unit circle as the hole in its head.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const LocationIcon = (props: IconProps) => (
  <Icon
    line="M12 21.25c4.7-4.5 7-8 7-11.1a7 7 0 1 0-14 0c0 3.1 2.3 6.6 7 11.1ZM14.5 10a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0Z"
    {...props}
  />
);
