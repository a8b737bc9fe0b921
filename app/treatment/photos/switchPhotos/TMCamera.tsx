import { useState } from 'react';

import { CameraFrame } from '@/components/camera/CameraFrame';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { showFailure } from '@/core/messages/showFailure';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useBack } from '@/core/navigation/useBack';
import { getImageDetails } from '@/core/requests/photos/ImageFileHelpers';
import { deleteFile } from '@/core/storage/keptFiles';
import { STORE_LUMSMART_SWITCH_PHOTOS } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { keptSwitchPhotos, subjectOf } from '@/core/treatment/keptPhotos';
import { isSubmitting, useSubmission } from '@/core/treatment/photoSubmissions';
import { streamsOf } from '@/core/treatment/rules/aligners';
import { getServerAlignerNumberForTracking } from '@/core/treatment/rules/tracking';

import { keepPhotoOfSession } from '../../sending/keepPhoto';
import { GuidedCamera } from '../series/GuidedCamera';
import { useEndOfSeries } from '../series/useEndOfSeries';
import { usePhotoSeries } from '../series/usePhotoSeries';
import { PhotoHelp } from './PhotoHelp';
import { PhotoSummary } from './PhotoSummary';
import { showThatPhotosArrived, submissionNameOf, submitSwitchPhotos } from './submitSwitchPhotos';
import { TMCameraInstructions } from './switchPoses';

const SLOTS = [0, 1, 2] as const;

const SwitchCamera = ({ route, onEnd }: ScreenProps<'TMCamera'> & { onEnd: () => void }) => {
  const params = route.params ?? {};
  const dispatch = useAppDispatch();
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const stored = useAppSelector(({ auth }) => auth.lumsmart_switch_photos);
  const kept = keptSwitchPhotos(stored, treatment);
  const subject = subjectOf(treatment);
  const submission = submissionNameOf(subject);
  const isSending = useSubmission(submission, showThatPhotosArrived, true, onEnd);
  // Whoever comes back to an upload that hangs can use the time.
  const [isJoined] = useState(isSending);
  useBack(() => navigateTo('TMMyProgress'), params.comingFrom === 'TMMyProgress');

  const storePhoto = async (taken: string, pose: number) => {
    const index = SLOTS[pose];
    if (index === undefined || subject.treatmentId === undefined) {
      showFailure();
      return false;
    }
    const uri = await keepPhotoOfSession(taken);
    if (!uri) return false;
    const { lumsmart_switch_photos } = store.getState().auth;
    const sent = keptSwitchPhotos(lumsmart_switch_photos, treatment)[index]?.sent;
    dispatch({
      type: STORE_LUMSMART_SWITCH_PHOTOS,
      payload: { photo: { ...getImageDetails(uri), ...subject, ...(sent && { sent }) }, index },
    });
    const replaced = [stored.photo1, stored.photo2, stored.photo3][index];
    if (replaced && replaced.uri !== uri && !isSubmitting(submission))
      void deleteFile(replaced.uri);
    return true;
  };

  const series = usePhotoSeries({
    saved: kept.map((photo) => photo?.uri),
    save: storePhoto,
    trackingDetails: params.trackingDetails,
    countsSince: 'opening',
  });

  const logHelp = () => {
    if (!streamsOf(treatment).isLumSmartStream2) return;
    logEvent(events.lumSmart_s2_photo_help_clicked.id, {
      photo_no: series.pose + 1,
      aligner_set_number: getServerAlignerNumberForTracking(treatment),
    });
  };

  return series.isSummary ? (
    <PhotoSummary
      data={TMCameraInstructions.map(({ caption }, index) => ({
        caption,
        savedImage: kept[index]?.uri,
      }))}
      handleSubmit={() => submitSwitchPhotos(treatment, params)}
      handleRetake={() => series.review(0)}
      isLoading={isSending}
      canRetake={!isSending || isJoined}
    />
  ) : (
    <GuidedCamera
      poses={TMCameraInstructions}
      series={series}
      flash="auto"
      foot={<PhotoHelp pose={series.pose} onOpen={logHelp} />}
    />
  );
};

/** The three photos by which a switch is decided. Each is kept from the moment it is confirmed. */
export const TMCamera = (screen: ScreenProps<'TMCamera'>) => {
  // What is taken here is of the aligner that is worn: with the next one, the series begins anew.
  const subject = useAppSelector(({ auth }) => submissionNameOf(subjectOf(auth.treatment)));
  const { isOver, end } = useEndOfSeries(showThatPhotosArrived);
  return isOver ? (
    <CameraFrame>{null}</CameraFrame>
  ) : (
    <SwitchCamera key={subject} {...screen} onEnd={end} />
  );
};
