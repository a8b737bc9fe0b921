/*
 * Draws the filled camera in yellow, with the lens in white so that it shows against the fill.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { camera, lens } from './shapes';

export const CameraYellow = (props: IconProps) => (
  <Icon solid={camera} mark={lens} tint={Colors.MOON_YELLOW} {...props} />
);
