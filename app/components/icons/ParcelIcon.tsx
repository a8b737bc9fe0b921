/*
 * Draws a box seen from a corner: three inner edges meet at 12,11.75, and a slanted line across
 * the lid suggests tape.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const ParcelIcon = (props: IconProps) => (
  <Icon
    line="M11.1 3.5a1.9 1.9 0 0 1 1.8 0l6.1 3.3a1.9 1.9 0 0 1 1 1.7v7a1.9 1.9 0 0 1-1 1.7l-6.1 3.3a1.9 1.9 0 0 1-1.8 0L5 17.2a1.9 1.9 0 0 1-1-1.7v-7a1.9 1.9 0 0 1 1-1.7ZM4.4 7.5L12 11.75l7.6-4.25M12 11.75V20.7M8.1 5.2l7.7 4.3"
    {...props}
  />
);
