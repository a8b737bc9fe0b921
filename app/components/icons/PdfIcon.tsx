/*
 * Draws a page with a folded corner and two lines of text; the drawing contains no letters.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const PdfIcon = (props: IconProps) => (
  <Icon
    line="M7 3h6.5L19 8.5V19a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2ZM13.5 3v3.5a2 2 0 0 0 2 2H19M8.5 13h7M8.5 16.75h4.5"
    {...props}
  />
);
