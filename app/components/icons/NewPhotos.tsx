/*
 * Draws the filled camera in light blue with a white lens, sized to stand in for the outlined
 * CameraIcon.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { camera, lens } from './shapes';

export const NewPhotos = (props: IconProps) => (
  <Icon solid={camera} mark={lens} size={22} tint={Colors.LIGHT_BLUE} {...props} />
);
