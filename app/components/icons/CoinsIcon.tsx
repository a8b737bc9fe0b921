/*
 * Draws a whole coin with an S-shaped sign and, behind it, only the rim of a second coin that the
 * first leaves visible.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const CoinsIcon = (props: IconProps) => (
  <Icon
    line="M16 9.5a6.5 6.5 0 1 1-13 0 6.5 6.5 0 0 1 13 0ZM11.6 7.9c-.3-.8-1-1.2-2.1-1.2s-1.9.5-1.9 1.3c0 2 3.9 1 3.9 3 0 .8-.8 1.3-2 1.3-1.1 0-1.8-.4-2.1-1.2M17.6 8.2a6.5 6.5 0 1 1-9.3 9.3"
    {...props}
  />
);
