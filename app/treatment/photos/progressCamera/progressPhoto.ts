import type { Routes } from '@/core/navigation/params/Routes';
import type { Treatment } from '@/core/records/Treatment';
import type { TreatmentImageRecord } from '@/core/records/TreatmentImageRecord';
import { translations } from '@/localization/translations';
import type { PhotoSize } from '@/platform/camera/photos';
import { photoSpecificationOf } from '@/core/treatment/rules/aligners';

import { treatmentPosition } from '../shared/photoTitles';

type Params = NonNullable<Routes['TMCameraV2']>;

export type UploadSource = 'CAMERA' | 'STORAGE';

const alignerOf = (treatment: Treatment | null, { aligner }: Params) =>
  treatment?.current_aligner ?? (Number(aligner) || undefined);

export const cameraTitle = (
  treatment: Treatment | null,
  allTreatment: readonly Treatment[],
  params: Params,
) => {
  const label =
    treatmentPosition(allTreatment, treatment?.id) > 0
      ? translations.refinement
      : translations.aligners;
  const number = alignerOf(treatment, params) ?? treatment?.aligner_in_effect;
  return number === undefined ? label : `${label} #${number}`;
};

export const progressPhotoRecord = (
  treatment: Treatment,
  source: UploadSource,
  params: Params,
): TreatmentImageRecord => ({
  img_src: 'MY_PROGRESS',
  skip: false,
  labels: [photoSpecificationOf(treatment)?.photo_view_list ?? 'FRONT'].flat(),
  upload_source: source,
  aligner: alignerOf(treatment, params),
  ...(params.replaceImageId !== undefined && {
    replace: true,
    replace_ids: [params.replaceImageId],
    ...(params.retake && { retake: true }),
  }),
});

/** The middle of a photo, as a camera sees it that is zoomed in so far. */
export const zoomedPart =
  (zoom: number) =>
  ({ width, height }: PhotoSize) => ({
    x: Math.floor((width - width / zoom) / 2),
    y: Math.floor((height - height / zoom) / 2),
    width: Math.floor(width / zoom),
    height: Math.floor(height / zoom),
  });
