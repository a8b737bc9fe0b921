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
  ImageZoomViewer: {
    person: 'wira',
    params: async (ask) => ({
      imageArray: await ask(
        'GET',
        '/control-panel/v1/treatment/v2/images?treatmentIds=treatment-wira',
      ),
      imageIndex: 2,
    }),
    shows: '3 / 7',
  },
  OffboardingCamera: toCome,
  DentistReview: toCome,
  LumSmartCameraGuide: toCome,
  LumSmartPhotoSummary: toCome,
});
