/*
 * Draws a receipt with two lines of text; its lower edge zigzags between y = 18.8 and 20.5 like
 * torn paper.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const OrderIcon = (props: IconProps) => (
  <Icon
    line="M5 4.5a1 1 0 0 1 1-1h12a1 1 0 0 1 1 1v16l-2.3-1.7-2.35 1.7L12 18.8l-2.35 1.7-2.35-1.7L5 20.5ZM8.75 8.25h6.5M8.75 12.75h6.5"
    size={20}
    {...props}
  />
);
