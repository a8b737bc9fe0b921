import type { Id } from '@/core/records/Id';
import type { SentPhotos } from '@/core/treatment/photoPlaces';

import { sendPhotos } from '../../sending/sendPhotos';

export const storeFrontPhoto = (
  img_src: 'ONBOARDING' | 'FINAL_IMAGE',
  name: string,
  photo: string,
  treatmentId: Id,
  sent: SentPhotos,
) => sendPhotos({ img_src, labels: ['FRONT'] }, { [name]: photo }, treatmentId, sent);
