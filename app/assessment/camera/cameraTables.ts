/*
 * Holds what the camera needs to know of each pose: its name, its instruction with example and
 * outline, its place in the order and the stage its photo completes. The tables are keyed by Pose,
 * so a new pose fails to compile until each has an entry.
 */
import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { CameraBottomGuide } from '@/components/icons/CameraBottomGuide';
import { CameraFrontGuide } from '@/components/icons/CameraFrontGuide';
import { CameraSideGuide } from '@/components/icons/CameraSideGuide';
import { CameraTopGuide } from '@/components/icons/CameraTopGuide';
import type { IconProps } from '@/components/icons/Icon';
import { global_images } from '@/core/constants/global_images';
import { imageTypes } from '@/core/records/Lead';
import type { Pose } from '@/core/records/Lead';
import type { TextKey } from '@/localization/translations';

type Instruction = {
  text: TextKey;
  guideImage: ImageSourcePropType;
  outline: ComponentType<IconProps>;
  /** The stage that the assessment has reached once this photo is in. */
  dropOff: string;
};

export const CAMERA_TYPES = { Back: 'back', Front: 'front' } as const;

/** What each pose is called. */
export const imageViews: Readonly<Record<Pose, TextKey>> = {
  front_view: 'front_view',
  lower_view: 'bottom_view',
  upper_view: 'top_view',
  side_view: 'side_view',
};

/**
 * `dropOff` names the step that comes next, not the one just done: the front view is photo 1 and
 * yields 'Photo Upload 2', and the side view, the last, yields 'Summary page'.
 */
export const instructions: Readonly<Record<Pose, Instruction>> = {
  front_view: {
    text: 'OBT_Camera_front_view_instruction',
    guideImage: global_images.teeth_front_view,
    outline: CameraFrontGuide,
    dropOff: 'Photo Upload 2',
  },
  lower_view: {
    text: 'OBT_Camera_bottom_view_instruction',
    guideImage: global_images.teeth_bottom_view,
    outline: CameraBottomGuide,
    dropOff: 'Photo Upload 3',
  },
  upper_view: {
    text: 'OBT_Camera_top_view_instruction',
    guideImage: global_images.teeth_top_view,
    outline: CameraTopGuide,
    dropOff: 'Photo Upload 4',
  },
  side_view: {
    text: 'OBT_Camera_side_view_instruction',
    guideImage: global_images.teeth_side_view,
    outline: CameraSideGuide,
    dropOff: 'Summary page',
  },
};

/**
 * Follows the order of imageTypes, so a stage's index is that of the pose whose photo led to it.
 */
export const dropOffValues = imageTypes.map((pose) => instructions[pose].dropOff);

/**
 * Must agree with the order of imageTypes: Thumbnails marks its selection by these numbers but
 * finds the pressed pose by position in that list.
 */
export const photoPoses: Readonly<Record<Pose, number>> = {
  front_view: 0,
  lower_view: 1,
  upper_view: 2,
  side_view: 3,
};

/** 1 to 4 */
export const numberOf = (pose: Pose) => photoPoses[pose] + 1;
