import { imageTypes } from '@/core/records/Lead';
import type { Pose } from '@/core/records/Lead';
import { fieldOf, textOr } from '@/core/records/readRecord';

/** The uploaded photos: an address that shows each, and its key in storage. */
export type Photos = Readonly<Partial<Record<Pose, { src: string; imageKey: string }>>>;

export type CameraStep = {
  pose: Pose;
  /** A retake shows its pose alone. `rejected`: the poses that a review asks for after this one. */
  retake?: { rejected?: readonly Pose[] };
};

export type Step = CameraStep | 'summary';

/** Of the lead's records, or of those on a guest's device. */
export const photosIn = (source: unknown): Photos =>
  Object.fromEntries(
    imageTypes.flatMap((pose) => {
      const src = textOr(fieldOf(fieldOf(source, pose), 'src'), '');
      const imageKey = textOr(fieldOf(fieldOf(source, pose), 'imageKey'), '');
      return src && imageKey ? [[pose, { src, imageKey }]] : [];
    }),
  );

/** The first pose without a photo, else the summary. */
export const checkCompletion = (photos: Photos): Step => {
  const pose = imageTypes.find((each) => !photos[each]);
  return pose ? { pose } : 'summary';
};

const retakeOf = ([pose, ...rejected]: readonly Pose[]) => pose && { pose, retake: { rejected } };

export const firstStep = (photos: Photos, rejected: readonly Pose[]): Step =>
  retakeOf(rejected) ?? checkCompletion(photos);

/** What follows an upload. Nothing follows the last of the rejected photos: the smile profile sends them. */
export const stepAfter = ({ retake }: CameraStep, photos: Photos): Step | undefined =>
  retake?.rejected ? retakeOf(retake.rejected) : checkCompletion(photos);
