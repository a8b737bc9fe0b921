import { imageTypes } from '@/core/records/Lead';
import type { Pose } from '@/core/records/Lead';

/** The four photos' keys in storage, under the names that a lead has for them. */
export const pictureFields = (keyOf: (pose: Pose) => string | undefined) =>
  Object.fromEntries(imageTypes.map((pose, index) => [`picture_upload_${index + 1}`, keyOf(pose)]));
