/*
 * Fits the assessment's photos to the general row of thumbnails, which works with positions where
 * the rest of the assessment works with pose names.
 */
import { PoseThumbnails } from '@/components/camera/PoseThumbnails';
import { imageTypes } from '@/core/records/Lead';
import type { Pose } from '@/core/records/Lead';
import { translations } from '@/localization/translations';
import { moderateScale } from '@/platform/screen/scaledSizes';

import type { Photos } from './cameraSteps';
import { imageViews, photoPoses } from './cameraTables';

type Props = {
  photos: Photos;
  selected: Pose;
  onSelect: (pose: Pose) => void;
  borderColor: string;
  /** Around the poses that have a photo. */
  doneColor: string;
};

/**
 * The row follows imageTypes while the selection goes in through photoPoses, so both must keep the
 * same order. A position outside the list falls back to the present selection.
 */
export const Thumbnails = ({ photos, selected, onSelect, ...colors }: Props) => (
  <PoseThumbnails
    {...colors}
    poses={imageTypes.map((pose) => ({
      label: translations[imageViews[pose]],
      photo: photos[pose]?.src,
    }))}
    selected={photoPoses[selected]}
    onSelect={(index) => onSelect(imageTypes[index] ?? selected)}
    size={moderateScale(56)}
  />
);
