import type { PhotosRoutes } from '@/core/navigation/params/photos';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';

export const photosScreens: ScreenTable<PhotosRoutes> = {
  Camera: lazyScreen(() => import('@/treatment/photos/journal/Camera'), 'Camera'),
  TMCamera: lazyScreen(() => import('@/treatment/photos/switchPhotos/TMCamera'), 'TMCamera'),
  TMCameraV2: lazyScreen(() => import('@/treatment/photos/progressCamera/TMCameraV2'), 'TMCameraV2'),
  TMCapturePhoto: lazyScreen(() => import('@/treatment/dashboard/firstAndLastPhoto/TMCapturePhoto'), 'TMCapturePhoto'),
  TMAddImage: lazyScreen(() => import('@/treatment/photos/addImage/TMAddImage'), 'TMAddImage'),
  // The summary is a step of the review's camera, which opens on it once all photos are there.
  SubmitPhotos: lazyScreen(() => import('@/treatment/photos/clinicReview/OffboardingCamera'), 'OffboardingCamera'),
  PhotoEdit: lazyScreen(() => import('@/treatment/photos/edit/PhotoEdit'), 'PhotoEdit'),
  ImageZoomViewer: lazyScreen(() => import('@/treatment/photos/viewers/ImageZoomViewer'), 'ImageZoomViewer'),
  OffboardingCamera: lazyScreen(() => import('@/treatment/photos/clinicReview/OffboardingCamera'), 'OffboardingCamera'),
  DentistReview: lazyScreen(() => import('@/treatment/photos/clinicReview/DentistReview'), 'DentistReview'),
  LumSmartCameraGuide: lazyScreen(() => import('@/treatment/photos/guide/LumSmartCameraGuide'), 'LumSmartCameraGuide'),
  LumSmartPhotoSummary: lazyScreen(() => import('@/treatment/photos/switchPhotos/LumSmartPhotoSummary'), 'LumSmartPhotoSummary'),
};
