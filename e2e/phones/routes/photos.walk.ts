import type { PhotosRoutes } from '@/core/navigation/params/photos';

import { toCome, walk } from '../walk';

export const photos = walk<PhotosRoutes>({
  Camera: toCome,
  TMCamera: toCome,
  TMCameraV2: toCome,
  TMCapturePhoto: {
    person: 'ploy',
    params: { comingFrom: 'onBoarding' },
    shows: (texts) => texts.smile_for_the_camera,
    andThen: async (phone, texts) => {
      await phone.press(texts.take_a_picture_now);
      await phone.sees(texts.wear_aligners);
    },
  },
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
