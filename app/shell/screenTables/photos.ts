import type { PhotosRoutes } from '@/core/navigation/params/photos';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';
import { ScreenToCome } from '../ScreenToCome';

export const photosScreens: ScreenTable<PhotosRoutes> = {
  Camera: ScreenToCome,
  TMCamera: ScreenToCome,
  TMCameraV2: ScreenToCome,
  TMCapturePhoto: lazyScreen(() => import('@/treatment/dashboard/firstAndLastPhoto/TMCapturePhoto'), 'TMCapturePhoto'),
  TMAddImage: ScreenToCome,
  SubmitPhotos: ScreenToCome,
  PhotoEdit: ScreenToCome,
  ImageZoomViewer: lazyScreen(() => import('@/treatment/photos/viewers/ImageZoomViewer'), 'ImageZoomViewer'),
  OffboardingCamera: ScreenToCome,
  DentistReview: ScreenToCome,
  LumSmartCameraGuide: ScreenToCome,
  LumSmartPhotoSummary: ScreenToCome,
};
