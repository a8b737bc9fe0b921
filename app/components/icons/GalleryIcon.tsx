/*
 * Draws a framed picture with two hills and a small sun. The hill lines end at or near the frame,
 * because nothing clips what would cross it.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const GalleryIcon = (props: IconProps) => (
  <Icon
    line="M5.5 4h13A2.5 2.5 0 0 1 21 6.5v11a2.5 2.5 0 0 1-2.5 2.5h-13A2.5 2.5 0 0 1 3 17.5v-11A2.5 2.5 0 0 1 5.5 4ZM3.25 16.5l4.2-4a1.8 1.8 0 0 1 2.5 0l7.6 7.4M13.6 16l1.7-1.6a1.8 1.8 0 0 1 2.4 0l3.2 2.9M16.75 9.25a1.25 1.25 0 1 1-2.5 0 1.25 1.25 0 0 1 2.5 0Z"
    {...props}
  />
);
