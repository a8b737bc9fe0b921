/*
 * Draws a clock whose two hands are one stroke, bending at the centre 12,12.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring } from './shapes';

export const ClockIcon = (props: IconProps) => <Icon line={`${ring}M12 7v5l3.25 2`} {...props} />;
