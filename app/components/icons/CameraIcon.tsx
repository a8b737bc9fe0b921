/*
 * Draws the outlined camera with its lens in grey, at the same size as its filled counterpart
 * NewPhotos.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { camera, lens } from './shapes';

export const CameraIcon = (props: IconProps) => (
  <Icon line={`${camera}${lens}`} size={22} tint={Colors.GRAY_40} {...props} />
);
