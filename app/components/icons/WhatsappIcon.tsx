import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { roundBubble } from './shapes';

export const WhatsappIcon = (props: IconProps) => (
  <Icon
    line={`${roundBubble}M9.1 8.6c-.7.8-.7 2 .6 3.6s2.9 2.6 4 2.6c.7 0 1.4-.4 1.7-1l-1.9-1.4-1 .7c-.9-.5-1.4-1-1.8-1.8l.8-.9-1.1-2c-.5-.1-.9 0-1.3.2Z`}
    {...props}
  />
);
