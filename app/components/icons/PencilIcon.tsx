/*
 * Draws a slanted pencil with its tip near 4,20; the short stroke sets off its upper end.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const PencilIcon = (props: IconProps) => (
  <Icon
    line="M4 20l.9-4.2L16.6 4.1a1.9 1.9 0 0 1 2.7 0l.6.6a1.9 1.9 0 0 1 0 2.7L8.2 19.1ZM14.25 6.45l3.3 3.3"
    {...props}
  />
);
