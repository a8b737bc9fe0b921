/*
 * Draws three people in lines. Only the middle one is whole; the outer two are open arcs, as if
 * partly hidden behind.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const PeopleIcon = (props: IconProps) => (
  <Icon
    line="M15.25 8.25a3.25 3.25 0 1 1-6.5 0 3.25 3.25 0 0 1 6.5 0ZM12 14.5c-3.3 0-5.5 1.35-6 3.9a1 1 0 0 0 1 1.2h10a1 1 0 0 0 1-1.2c-.5-2.55-2.7-3.9-6-3.9ZM5.6 11.2a2.5 2.5 0 0 1 .4-4.9M3.9 14c-1.1.5-1.8 1.3-2.1 2.4M18.4 11.2a2.5 2.5 0 0 0-.4-4.9M20.1 14c1.1.5 1.8 1.3 2.1 2.4"
    {...props}
  />
);
