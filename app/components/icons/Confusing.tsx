/*
 * Draws a face in the shared ring whose mouth is a flat 7-unit line.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { eyes, ring } from './shapes';

export const Confusing = (props: IconProps) => (
  <Icon line={`${ring}${eyes}M8.5 15.25h7`} size={40} lineWidth={1.5} {...props} />
);
