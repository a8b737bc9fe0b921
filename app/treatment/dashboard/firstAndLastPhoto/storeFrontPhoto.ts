import { showFailure } from '@/core/messages/showFailure';
import type { Id } from '@/core/records/Id';
import { treatmentImageUpload } from '@/core/treatment/treatmentImageUpload';
import type { SentPhotos } from '@/core/treatment/photoPlaces';

export const storeFrontPhoto = (
  img_src: 'ONBOARDING' | 'FINAL_IMAGE',
  name: string,
  photo: string,
  treatmentId: Id,
  sent: SentPhotos,
) =>
  treatmentImageUpload({ img_src, labels: ['FRONT'] }, { [name]: photo }, treatmentId, {
    sent,
    onRefused: showFailure,
  });
