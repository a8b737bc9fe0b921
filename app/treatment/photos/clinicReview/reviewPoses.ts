import type { ComponentType } from 'react';

import { CameraGuide4 } from '@/components/icons/CameraGuide4';
import { CameraGuide5 } from '@/components/icons/CameraGuide5';
import { CameraGuide6 } from '@/components/icons/CameraGuide6';
import { CameraGuide7 } from '@/components/icons/CameraGuide7';
import { CameraGuide8 } from '@/components/icons/CameraGuide8';
import type { IconProps } from '@/components/icons/Icon';
import { global_images } from '@/core/constants/global_images';
import { front, left, lower, right, upper } from '@/core/constants/kinds';

import type { Pose } from '../series/GuidedCamera';
import type { CameraSide } from '../series/usePhotoSeries';

/** The front camera shows a mirror image, so the side views change outlines with the camera. */
type ReviewPose = Pose & { outlines: Record<CameraSide, ComponentType<IconProps>> };

export const ReviewPhotoSteps: readonly ReviewPose[] = [
  {
    caption: front,
    picture: global_images.step1,
    instruction: 'bite_down',
    side: 'face_forward',
    outlines: { front: CameraGuide4, back: CameraGuide4 },
  },
  {
    caption: lower,
    picture: global_images.step2,
    instruction: 'tilt_your_chin_down',
    side: 'face_forward',
    outlines: { front: CameraGuide5, back: CameraGuide5 },
  },
  {
    caption: upper,
    picture: global_images.step3,
    instruction: 'tilt_your_chin_up',
    side: 'face_forward',
    outlines: { front: CameraGuide6, back: CameraGuide6 },
  },
  {
    caption: right,
    picture: global_images.step5,
    instruction: 'turn_your_head_side',
    side: 'turn_to_left',
    outlines: { front: CameraGuide7, back: CameraGuide8 },
  },
  {
    caption: left,
    picture: global_images.step4,
    instruction: 'turn_your_head_side',
    side: 'turn_to_right',
    outlines: { front: CameraGuide8, back: CameraGuide7 },
  },
];
