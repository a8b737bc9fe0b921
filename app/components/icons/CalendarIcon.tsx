/*
 * Draws a rounded page with a rule at y = 10 and two binding pegs that cross its top edge at y =
 * 5.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const CalendarIcon = (props: IconProps) => (
  <Icon
    line="M5.5 5h13A2.5 2.5 0 0 1 21 7.5v10.5a2.5 2.5 0 0 1-2.5 2.5h-13A2.5 2.5 0 0 1 3 18V7.5A2.5 2.5 0 0 1 5.5 5ZM3 10h18M8 3v4M16 3v4"
    size={20}
    {...props}
  />
);
