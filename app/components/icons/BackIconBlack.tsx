/*
 * Draws the same arrow as BackIcon, but in Icon's default dark tint.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { arrowLeft } from './shapes';

export const BackIconBlack = (props: IconProps) => <Icon line={arrowLeft} {...props} />;
