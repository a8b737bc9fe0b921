/*
 * Draws a gift as four filled blocks under an outlined bow. The ribbon is the gap between them:
 * 3.6 units, of which the blocks' outlines leave about 1.85.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const GiftIcon = (props: IconProps) => (
  <Icon
    solid="M4 8.4h6.2v1.9H4ZM13.8 8.4H20v1.9h-6.2ZM5 13.4h5.2v6.3H6.4A1.4 1.4 0 0 1 5 18.3ZM13.8 13.4H19v4.9a1.4 1.4 0 0 1-1.4 1.4h-3.8Z"
    line="M11.4 6.2C10.6 4.3 9.5 3.2 8.3 3.2a1.5 1.5 0 0 0 0 3ZM12.6 6.2c.8-1.9 1.9-3 3.1-3a1.5 1.5 0 0 1 0 3Z"
    {...props}
  />
);
