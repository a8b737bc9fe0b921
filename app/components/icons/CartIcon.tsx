/*
 * Draws a shopping cart in lines; the two wheels are near-zero strokes that round caps turn into
 * dots.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const CartIcon = (props: IconProps) => (
  <Icon
    line="M2.75 4h1.7a1.5 1.5 0 0 1 1.5 1.2l1.8 9a1.75 1.75 0 0 0 1.7 1.4h7.9a1.75 1.75 0 0 0 1.7-1.3l1.5-5.7a1.25 1.25 0 0 0-1.2-1.6H6.4M9.5 19.75v.01M17 19.75v.01"
    {...props}
  />
);
