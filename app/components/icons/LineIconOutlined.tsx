/*
 * Draws the round bubble and its smile as lines; LineShareIcon2 is the filled counterpart.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { bubbleSmile, roundBubble } from './shapes';

export const LineIconOutlined = (props: IconProps) => (
  <Icon line={`${roundBubble}${bubbleSmile}`} size={20} {...props} />
);
