export type PhotosRoutes = {
  Camera: undefined;
  TMCamera: undefined;
  TMCameraV2: undefined;
  TMCapturePhoto: undefined;
  TMAddImage: undefined;
  SubmitPhotos: undefined;
  PhotoEdit: undefined;
  ImageZoomViewer: undefined;
  OffboardingCamera: undefined;
  DentistReview: undefined;
  LumSmartCameraGuide: undefined;
  LumSmartPhotoSummary: undefined;
};
