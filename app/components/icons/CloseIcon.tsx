/*
 * Draws the shared cross in white unless the caller passes a colour, using the full 24-unit box.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { cross } from './shapes';

export const CloseIcon = (props: IconProps) => <Icon line={cross} tint={Colors.WHITE} {...props} />;
