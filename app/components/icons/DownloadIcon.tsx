/*
 * Draws a down arrow whose tip stops at y = 15.5, just above an open tray.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const DownloadIcon = (props: IconProps) => (
  <Icon
    line="M12 3.5v12M7 10.5l5 5 5-5M4 16.5V18a2.5 2.5 0 0 0 2.5 2.5h11A2.5 2.5 0 0 0 20 18v-1.5"
    {...props}
  />
);
