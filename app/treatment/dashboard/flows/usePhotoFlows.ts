import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { Navigation } from '@/core/navigation/ScreenProps';
import { askForCamera } from '@/core/permissions/photoPermissions';
import type { UnsentPhoto } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import { store } from '@/core/store/store';
import { currentTreatment } from '@/core/treatment/keeper';
import { keptSwitchPhotos, subjectOf } from '@/core/treatment/keptPhotos';
import { TM_MODAL_TYPES } from '@/core/treatment/offers';
import { useSubmission } from '@/core/treatment/photoSubmissions';
import { streamsOf } from '@/core/treatment/rules/aligners';
import {
  alignerTracking,
  getAlignerNumberForTracking,
  getSwitchTypeForTracking,
} from '@/core/treatment/rules/tracking';

import {
  oweSwitchPhoto,
  owedPhotoNameOf,
  submitOwedPhoto,
  useOwedPhoto,
} from '../../switching/owedPhoto';
import type { DashboardFront } from '../offers/useFront';
import type { TreatmentState } from '../useTreatment';
import { callUploadPhoto } from './sendSwitchPhoto';

/** Differs with each aligner, and with each photo of it that has not arrived. */
const requestOf = ({ treatmentId, aligner, photo }: UnsentPhoto) =>
  `${treatmentId}/${aligner} ${photo}`;

/** The one photo after a plain switch, and the way to the three that LumSmart wants before one. */
export const usePhotoFlows = (
  navigation: Navigation<'TMHome'>,
  { treatment, progressTypeAtSwitch, isLoading, callGetTreatments }: TreatmentState,
  front: DashboardFront,
) => {
  // The photo is of the aligner with which the camera was opened.
  const [photographed, setPhotographed] = useState<Treatment>();
  const camera = photographed !== undefined;
  const [lowResolutionImage, setLowResolutionImage] = useState('');
  const [photoPromptShown, setPhotoPromptShown] = useState(false);

  const closeCamera = () => {
    setPhotographed(undefined);
    setLowResolutionImage('');
  };

  const submission = owedPhotoNameOf(subjectOf(photographed ?? treatment));
  const leadOn = () => {
    closeCamera();
    front.openPopUp(TM_MODAL_TYPES.UploadPictureSuccessMessage);
    void callGetTreatments({ type: 'PHOTO' });
  };
  const isSendingPhoto = useSubmission(submission, leadOn, camera, closeCamera);

  const lastRequest = useRef<string>(undefined);
  const askForSwitchPhoto = () => {
    lastRequest.current = requestOf(oweSwitchPhoto(currentTreatment()));
    setPhotoPromptShown(true);
    front.openPopUp(TM_MODAL_TYPES.UploadPictureAfterSwitchAligner);
  };

  // The switch may have ended, or the upload failed, while the patient was elsewhere.
  const { owed, isInQuestion } = useOwedPhoto(treatment);
  // Nor may the journal, which has made a switch, be at its photo.
  const isIdle = useIsFocused() && !isLoading && !camera && !isSendingPhoto;
  const request =
    owed && isIdle && !treatment.switch_photo_upload_skipped ? requestOf(owed) : undefined;
  const askAgain = useEffectEvent(askForSwitchPhoto);
  useEffect(() => {
    if (request && request !== lastRequest.current) askAgain();
  }, [request]);

  const takePhotoForSwitchAligner = () =>
    askForCamera(() => {
      logEvent(events.take_photo_clicked.id, {
        ...alignerTracking(treatment),
        switch_type: getSwitchTypeForTracking(progressTypeAtSwitch),
      });
      setPhotographed(treatment);
    });

  // The camera stays until the photo has arrived: after a failure it is there to be sent again.
  const handleSubmitPhoto = (cameraImage: string) => {
    if (photographed)
      void submitOwedPhoto({
        subject: subjectOf(photographed),
        photo: cameraImage,
        upload: (sent, kept) =>
          callUploadPhoto({
            treatment: photographed,
            cameraImage: kept,
            lowResolutionImage,
            sent,
          }),
      });
  };

  const openLumSmartCamera = async (aligner: 'currentAligner' | 'previousAligner') => {
    const trackingDetails = {
      topic: streamsOf(treatment).isLumSmartStream2 ? 'LumSmart S2' : 'Lumsmart Aligner Switch',
      aligner_set_number: getAlignerNumberForTracking(treatment),
    };
    const { auth } = store.getState();
    if (keptSwitchPhotos(auth.lumsmart_switch_photos, auth.treatment).every(Boolean))
      await askForCamera(() => navigation.navigate('TMCamera', { aligner, trackingDetails }));
    else navigation.navigate('LumSmartCameraGuide', { aligner, trackingDetails });
  };

  return {
    camera,
    closeCamera,
    isSendingPhoto,
    /** Taken on an earlier visit to the camera, and not sent yet. */
    owedPhoto: owed?.photo,
    isPhotoInQuestion: isInQuestion,
    setLowResolutionImage,
    photoPromptShown,
    setPhotoPromptShown,
    askForSwitchPhoto,
    takePhotoForSwitchAligner,
    handleSubmitPhoto,
    openLumSmartCamera,
  };
};

export type PhotoFlows = ReturnType<typeof usePhotoFlows>;
