import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { speechBubble } from './shapes';

export const SmsIcon = (props: IconProps) => (
  <Icon line={`${speechBubble}M7.5 8.75h9M7.5 12.25h5.5`} {...props} />
);
