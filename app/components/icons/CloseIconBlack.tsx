/*
 * Draws the shared cross in the default dark tint, enlarged by the cropped box.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { cross } from './shapes';

export const CloseIconBlack = (props: IconProps) => (
  <Icon line={cross} size={16} viewBox="4 4 16 16" {...props} />
);
