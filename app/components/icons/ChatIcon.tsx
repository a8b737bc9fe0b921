/*
 * Draws the shared speech bubble with three dots in it, 4 units apart and centred on x = 12.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { speechBubble } from './shapes';

export const ChatIcon = (props: IconProps) => (
  <Icon line={`${speechBubble}M8 10.5v.01M12 10.5v.01M16 10.5v.01`} size={20} {...props} />
);
