/*
 * Draws the outline of a U-shaped band as one closed path, symmetrical about x = 12 in the 24-unit
 * box.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const AlignerIcon = (props: IconProps) => (
  <Icon
    line="M2.75 6.9a1.9 1.9 0 0 1 1.9-1.9H6.6a1.9 1.9 0 0 1 1.9 1.9c0 4 1.2 6.1 3.5 6.1s3.5-2.1 3.5-6.1A1.9 1.9 0 0 1 17.4 5h1.95a1.9 1.9 0 0 1 1.9 1.9C21.25 14.3 17.6 19 12 19S2.75 14.3 2.75 6.9Z"
    {...props}
  />
);
