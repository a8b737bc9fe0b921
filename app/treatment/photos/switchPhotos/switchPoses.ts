import { global_images } from '@/core/constants/global_images';
import { front, left, right } from '@/core/constants/kinds';
import type { Routes } from '@/core/navigation/params/Routes';
import type { Treatment } from '@/core/records/Treatment';
import type { TreatmentImageRecord } from '@/core/records/TreatmentImageRecord';
import type { TextKey } from '@/localization/translations';
import { photoSpecificationOf } from '@/core/treatment/rules/aligners';

import type { Pose } from '../series/GuidedCamera';

export const CarouselTitles = [
  { instruction: 'face_forward_part_teeth', side: 'face_forward' },
  { instruction: 'turn_your_head_left', side: 'face_left' },
  { instruction: 'turn_your_head_right', side: 'face_right' },
] as const;

export const TMCameraInstructions: readonly Pose[] = [
  { caption: front, picture: global_images.switchImage1, ...CarouselTitles[0] },
  { caption: left, picture: global_images.switchImage2, ...CarouselTitles[1] },
  { caption: right, picture: global_images.switchImage3, ...CarouselTitles[2] },
];

export const PhotoTips: readonly TextKey[] = [
  'camera_tip_1',
  'camera_tip_2_side',
  'camera_tip_3',
  'camera_tip_4',
];

export const photoTipsFor = (pose: number) =>
  PhotoTips.map((tip) => (pose === 0 && tip === 'camera_tip_2_side' ? 'camera_tip_2_front' : tip));

/** What is told of the three photos; nothing where the treatment does not name their views. */
export const switchPhotoRecord = (
  treatment: Treatment,
  aligner: NonNullable<Routes['TMCamera']>['aligner'],
): TreatmentImageRecord | undefined => {
  const { photo_view_list: views, instruction_type } = photoSpecificationOf(treatment) ?? {};
  if (!views) return undefined;
  return {
    img_src: 'SWITCH',
    skip: false,
    aligner: treatment.current_aligner,
    labels: [views].flat(),
    late_aligner_switch: aligner !== 'currentAligner' || instruction_type === 'NORMAL',
  };
};
