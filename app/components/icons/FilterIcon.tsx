/*
 * Draws two sliders. Each track is broken around its knob: the upper one stops at 12.5 and resumes
 * at 18.5, around a knob from 12.75 to 18.25.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const FilterIcon = (props: IconProps) => (
  <Icon
    line="M3.5 7h9M18.5 7h2M3.5 17h2M11.5 17h9M18.25 7a2.75 2.75 0 1 1-5.5 0 2.75 2.75 0 0 1 5.5 0ZM11.25 17a2.75 2.75 0 1 1-5.5 0 2.75 2.75 0 0 1 5.5 0Z"
    {...props}
  />
);
