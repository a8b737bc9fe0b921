/*
 * Draws the filled round bubble with its smile in white, sized like LineIconOutlined.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { bubbleSmile, roundBubble } from './shapes';

export const LineShareIcon2 = (props: IconProps) => (
  <Icon solid={roundBubble} mark={bubbleSmile} size={20} {...props} />
);
