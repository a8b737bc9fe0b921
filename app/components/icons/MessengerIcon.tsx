/*
 * Draws two overlapping speech bubbles. The front one has the tail; the back one is left open
 * where the front covers it.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const MessengerIcon = (props: IconProps) => (
  <Icon
    line="M11.5 3.75h6A3 3 0 0 1 20.5 6.75v3.5a3 3 0 0 1-3 3M6.5 7.75H13a3 3 0 0 1 3 3V14a3 3 0 0 1-3 3h-2.5l-3.1 2.9a.6.6 0 0 1-1-.45V17a3 3 0 0 1-2.9-3v-3.25a3 3 0 0 1 3-3Z"
    {...props}
  />
);
