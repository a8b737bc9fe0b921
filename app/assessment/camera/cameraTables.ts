import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { CameraBottomGuide } from '@/components/icons/CameraBottomGuide';
import { CameraFrontGuide } from '@/components/icons/CameraFrontGuide';
import { CameraSideGuide } from '@/components/icons/CameraSideGuide';
import { CameraTopGuide } from '@/components/icons/CameraTopGuide';
import type { IconProps } from '@/components/icons/Icon';
import { global_images } from '@/core/constants/global_images';
import { poses } from '@/core/records/Lead';
import type { Pose } from '@/core/records/Lead';
import type { TextKey } from '@/localization/translations';

type Instruction = {
  viewName: TextKey;
  text: TextKey;
  guideImage: ImageSourcePropType;
  outline: ComponentType<IconProps>;
  /** The stage that the assessment has reached once this photo is in. */
  dropOff: string;
};

export const instructions: Readonly<Record<Pose, Instruction>> = {
  front_view: {
    viewName: 'front_view',
    text: 'OBT_Camera_front_view_instruction',
    guideImage: global_images.teeth_front_view,
    outline: CameraFrontGuide,
    dropOff: 'Photo Upload 2',
  },
  lower_view: {
    viewName: 'bottom_view',
    text: 'OBT_Camera_bottom_view_instruction',
    guideImage: global_images.teeth_bottom_view,
    outline: CameraBottomGuide,
    dropOff: 'Photo Upload 3',
  },
  upper_view: {
    viewName: 'top_view',
    text: 'OBT_Camera_top_view_instruction',
    guideImage: global_images.teeth_top_view,
    outline: CameraTopGuide,
    dropOff: 'Photo Upload 4',
  },
  side_view: {
    viewName: 'side_view',
    text: 'OBT_Camera_side_view_instruction',
    guideImage: global_images.teeth_side_view,
    outline: CameraSideGuide,
    dropOff: 'Summary page',
  },
};

export const dropOffValues = poses.map((pose) => instructions[pose].dropOff);

/** 1 to 4 */
export const numberOf = (pose: Pose) => poses.indexOf(pose) + 1;
