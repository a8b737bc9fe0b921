/*
 * Draws a dollar sign in the shared ring; the upright shows only as short strokes above and below
 * the S.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring } from './shapes';

export const DollarIcon = (props: IconProps) => (
  <Icon
    line={`${ring}M14.9 9.6c-.3-1.1-1.4-1.8-2.9-1.8-1.7 0-2.9.8-2.9 2 0 2.9 6 1.4 6 4.4 0 1.2-1.3 2-3.1 2-1.6 0-2.8-.7-3.1-1.9M12 6v1.8M12 16.2V18`}
    {...props}
  />
);
