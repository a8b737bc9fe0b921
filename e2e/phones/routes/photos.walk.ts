import type { PhotosRoutes } from '@/core/navigation/params/photos';

import { toCome, walk } from '../walk';

export const photos = walk<PhotosRoutes>({
  Camera: toCome,
  TMCamera: toCome,
  TMCameraV2: toCome,
  TMCapturePhoto: toCome,
  TMAddImage: toCome,
  SubmitPhotos: toCome,
  PhotoEdit: toCome,
  ImageZoomViewer: toCome,
  OffboardingCamera: toCome,
  DentistReview: toCome,
  LumSmartCameraGuide: toCome,
  LumSmartPhotoSummary: toCome,
});
