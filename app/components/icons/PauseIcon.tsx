/*
 * Draws two filled bars; the default outline widens each from 1.5 to 3.25 units.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const PauseIcon = (props: IconProps) => (
  <Icon solid="M7.25 5.5h1.5v13h-1.5ZM15.25 5.5h1.5v13h-1.5Z" {...props} />
);
