import type { Id } from '@/core/records/Id';

/** Handed from screen to screen, and added to the events of the photos taken there. */
type PhotoTracking = { topic?: string; aligner_set_number?: string; lumsmart_flow?: string };

type SwitchPhotoParams = {
  /** "previousAligner": the switch is made already, and the photos come after it. */
  aligner?: 'currentAligner' | 'previousAligner';
  comingFrom?: 'lumSmartOnBoarding' | 'TMMyProgress';
  trackingDetails?: PhotoTracking;
};

export type PhotosRoutes = {
  Camera: undefined;
  TMCamera: (SwitchPhotoParams & { isPhotoResubmission?: boolean }) | undefined;
  TMCameraV2:
    | {
        /** For a treatment that names no current aligner. */
        aligner?: string | number;
        /** Where it goes once the photo is sent. */
        comingFrom?: 'Camera' | 'TMHome' | 'TMMyProgress';
        trackingDetails?: PhotoTracking;
        replaceImageId?: Id;
        retake?: boolean;
      }
    | undefined;
  TMCapturePhoto:
    | {
        treatmentType?: string;
        subHeading?: string;
        imageCaption?: string;
        comingFrom?: 'onBoarding' | 'WrapUp';
      }
    | undefined;
  TMAddImage: { replaceImage?: { id: Id; url?: string; date?: string } } | undefined;
  SubmitPhotos: undefined;
  PhotoEdit: {
    title?: string;
    image: { uri?: string; aligner?: number; treatment_id?: Id; upload_source?: string };
    oldImageId?: Id;
    treatmentId?: Id;
    original_key?: string;
    original_url?: string;
    date_of_upload?: string;
  };
  ImageZoomViewer: { imageArray: readonly { url?: string }[]; imageIndex?: number };
  OffboardingCamera: undefined;
  DentistReview: undefined;
  LumSmartCameraGuide: (SwitchPhotoParams & { treatmentType?: string }) | undefined;
  LumSmartPhotoSummary: { alignerSet?: string } | undefined;
};
