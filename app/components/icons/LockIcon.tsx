/*
 * Draws a closed padlock; the shackle's ends meet the body's top edge at y = 10.5.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const LockIcon = (props: IconProps) => (
  <Icon
    line="M7 10.5h10a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-6a2 2 0 0 1 2-2ZM8 10.5v-3a4 4 0 0 1 8 0v3M12 14.5v2"
    {...props}
  />
);
