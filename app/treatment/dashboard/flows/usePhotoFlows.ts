import { useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { Navigation } from '@/core/navigation/ScreenProps';
import { store } from '@/core/store/store';
import { keptSwitchPhotos } from '@/core/treatment/keptPhotos';
import { TM_MODAL_TYPES } from '@/core/treatment/dashboardConstants';

import { askForCamera } from '@/shell/shared/photoPermissions';
import type { DashboardStage } from '../offers/useStage';
import { streamsOf } from '@/core/treatment/rules/aligners';
import {
  alignerTracking,
  getAlignerNumberForTracking,
  getSwitchTypeForTracking,
} from '@/core/treatment/rules/tracking';
import type { TreatmentState } from '../useTreatment';
import { callUploadPhoto } from './switchPhotos';

/** The one photo after a plain switch, and the way to the three that LumSmart wants before one. */
export const usePhotoFlows = (
  navigation: Navigation<'TMHome'>,
  { treatment, progressTypeAtSwitch, runFlow, callGetTreatments }: TreatmentState,
  stage: DashboardStage,
) => {
  const [camera, setCamera] = useState(false);
  const [lowResolutionImage, setLowResolutionImage] = useState('');
  const [photoPromptShown, setPhotoPromptShown] = useState(false);

  const askForSwitchPhoto = () => {
    setPhotoPromptShown(true);
    stage.openPopUp(TM_MODAL_TYPES.UploadPictureAfterSwitchAligner);
  };

  const takePhotoForSwitchAligner = () =>
    void askForCamera(() => {
      logEvent(events.take_photo_clicked.id, {
        ...alignerTracking(treatment),
        switch_type: getSwitchTypeForTracking(progressTypeAtSwitch),
      });
      setCamera(true);
    });

  // The camera stays until the photo has arrived: after a failure it is there to be sent again.
  const handleSubmitPhoto = (cameraImage: string) =>
    runFlow(async () => {
      if (!(await callUploadPhoto({ treatment, cameraImage, lowResolutionImage }))) return;
      setCamera(false);
      setLowResolutionImage('');
      stage.openPopUp(TM_MODAL_TYPES.UploadPictureSuccessMessage);
      void callGetTreatments({ type: 'PHOTO' });
    });

  const openLumSmartCamera = (aligner: 'currentAligner' | 'previousAligner') => {
    const trackingDetails = {
      topic: streamsOf(treatment).isLumSmartStream2 ? 'LumSmart S2' : 'Lumsmart Aligner Switch',
      aligner_set_number: getAlignerNumberForTracking(treatment),
    };
    const { auth } = store.getState();
    if (keptSwitchPhotos(auth.lumsmart_switch_photos, auth.treatment).every(Boolean))
      void askForCamera(() =>
        navigation.navigate('TMCamera', { aligner, comingFrom: 'TMHome', trackingDetails }),
      );
    else navigation.navigate('LumSmartCameraGuide', { aligner, trackingDetails });
  };

  return {
    camera,
    setCamera,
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
