/*
 * Draws a filled triangle pointing down; the solid part's outline makes it slightly larger than
 * its path.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const FilledDownArrow = (props: IconProps) => (
  <Icon solid="M7 9.75h10l-5 5.25Z" size={16} viewBox="4 4 16 16" {...props} />
);
