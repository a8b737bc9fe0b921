import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Logger } from '@/core/logging/Logger';
import { showFailure } from '@/core/messages/showFailure';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Routes } from '@/core/navigation/params/Routes';
import type { PhotoSubject } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import { errorMessageOf } from '@/core/requests/errorRecord';
import {
  REMOVE_LUMSMART_SWITCH_PHOTOS,
  STORE_LUMSMART_SWITCH_PHOTOS,
} from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { keptSwitchPhotos, subjectOf } from '@/core/treatment/keptPhotos';
import { submitOnce } from '@/core/treatment/photoSubmissions';
import type { SentPhotos } from '@/core/treatment/treatmentImageUpload';
import { deleteFile } from '@/platform/files/files';
import { followPhotosElsewhere } from '@/treatment/switching/waitingSwitch';

import { cancelPhotoReminder, sendPhotos, underNewNames } from '../../sending/sendPhotos';
import { switchPhotoRecord } from './switchPoses';

const report = (reason: string) =>
  Logger.error(new Error(reason), 'Error uploading image lumsmart');

export const submissionNameOf = ({ treatmentId, aligner }: PhotoSubject) =>
  `switch photos ${treatmentId}/${aligner}`;

/** The dashboard goes on with the switch, or tells what comes next. */
export const showThatPhotosArrived = () => navigateTo('TMHome', { comingFrom: 'TMCamera' });

const keptNow = () => {
  const { photo1, photo2, photo3 } = store.getState().auth.lumsmart_switch_photos;
  return [photo1, photo2, photo3] as const;
};

/** Noted with the photos themselves, so that it outlasts a restart of the app. */
const sent: SentPhotos = {
  get: (uri) => keptNow().find((photo) => photo?.uri === uri)?.sentAs,
  set: (uri, sentAs) => {
    for (const index of [0, 1, 2] as const) {
      const photo = keptNow()[index];
      if (photo?.uri === uri)
        store.dispatch({
          type: STORE_LUMSMART_SWITCH_PHOTOS,
          payload: { photo: { ...photo, sentAs }, index },
        });
    }
  },
};

/** Sends the three photos for review. They stay kept on the phone unless that succeeds. */
export const submitSwitchPhotos = async (
  treatment: Treatment | null,
  { aligner, isPhotoResubmission, trackingDetails }: NonNullable<Routes['TMCamera']>,
) => {
  const kept = keptSwitchPhotos(store.getState().auth.lumsmart_switch_photos, treatment);
  const photos = kept.flatMap((photo) => photo?.uri ?? []);

  const send = async () => {
    const event = isPhotoResubmission ? events.lumSmart_s2_resubmit_photos : events.photo_submitted;
    logEvent(event.id, { ...trackingDetails });

    const record = treatment && switchPhotoRecord(treatment, aligner);
    if (!record || treatment.id === undefined) {
      report('The treatment names no photo views.');
      showFailure();
      return false;
    }
    const answer = await sendPhotos(record, underNewNames(...photos), treatment.id, sent);
    if (isBody(answer)) cancelPhotoReminder();
    else report(errorMessageOf(answer?.details) || 'The photos were not sent.');
    return isBody(answer);
  };

  await submitOnce(submissionNameOf(subjectOf(treatment)), {
    send,
    followElsewhere: followPhotosElsewhere,
    // A photo that was taken anew meanwhile, or since a try whose answer was lost, is not among them.
    clear: () =>
      store.dispatch({
        type: REMOVE_LUMSMART_SWITCH_PHOTOS,
        payload: photos.filter((photo) => sent.get(photo)),
      }),
  });
  // Also those in whose place others were taken while these were on their way.
  const still = keptNow().map((photo) => photo?.uri);
  await Promise.allSettled(photos.filter((photo) => !still.includes(photo)).map(deleteFile));
};
