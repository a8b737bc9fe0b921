import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { dayFormat } from '@/core/constants/dateFormats';
import { Logger } from '@/core/logging/Logger';
import { showFailure } from '@/core/messages/showFailure';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Routes } from '@/core/navigation/params/Routes';
import type { Id } from '@/core/records/Id';
import type { PhotoSubject } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import type { TreatmentImageRecord } from '@/core/records/TreatmentImageRecord';
import { isBody } from '@/core/requests/answers';
import { errorMessageOf } from '@/core/requests/errorRecord';
import { currentSession } from '@/core/requests/session/session';
import { deleteFile } from '@/core/storage/keptFiles';
import {
  REMOVE_LUMSMART_SWITCH_PHOTOS,
  STORE_LUMSMART_SWITCH_PHOTOS,
} from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { currentTreatment } from '@/core/treatment/keeper';
import { keptSwitchPhotos, subjectOf } from '@/core/treatment/keptPhotos';
import { runSubmission } from '@/core/treatment/photoSubmissions';
import type { SentPhotos } from '@/core/treatment/photoPlaces';
import { streamsOf } from '@/core/treatment/rules/aligners';
import {
  getAlignerNumberForTracking,
  getDaysToSwitchForTracking,
} from '@/core/treatment/rules/tracking';
import { englishDate } from '@/localization/dayjs';
import { followPhotosElsewhere } from '@/treatment/switching/waitingSwitch';

import { cancelPhotoReminder, sendPhotos, underNewNames } from '../../sending/sendPhotos';
import { switchPhotoRecord } from './switchPoses';

const report = (reason: string) =>
  Logger.error(new Error(reason), 'Error uploading image lumsmart');

const logStream2PhotosSent = (treatment: Treatment) =>
  logEvent(events.lumSmart_s2_photo_submitted_success.id, {
    screen_name: 'LumSmart S2 Photo Submitted Success',
    aligner_set_number: getAlignerNumberForTracking(treatment),
    date_diff_from_expected_switch_date: getDaysToSwitchForTracking(treatment),
    day_of_week: englishDate(new Date(), dayFormat),
  });

export const submissionNameOf = ({ treatmentId, aligner }: PhotoSubject) =>
  `switch photos ${treatmentId}/${aligner}`;

/** The dashboard goes on with the switch, or tells what comes next. */
export const showThatPhotosArrived = () => navigateTo('TMHome', { comingFrom: 'TMCamera' });

const SLOTS = [0, 1, 2] as const;

const keptNow = () => {
  const { photo1, photo2, photo3 } = store.getState().auth.lumsmart_switch_photos;
  return [photo1, photo2, photo3] as const;
};

/** Noted with the photos themselves, so that it outlasts a restart of the app. */
const placesOf = (photos: readonly string[]): SentPhotos => ({
  get: (photo) => keptNow()[photos.indexOf(photo)]?.sent,
  set: (photo, sent) => {
    // Another photo may have been taken in its place while this one is on its way.
    const index = SLOTS.find((slot) => photos[slot] === photo);
    const kept = index !== undefined && keptNow()[index];
    if (kept)
      store.dispatch({
        type: STORE_LUMSMART_SWITCH_PHOTOS,
        payload: { photo: { ...kept, sent }, index },
      });
  },
});

/** Sends the three photos for review. They stay kept on the phone unless that succeeds. */
export const submitSwitchPhotos = async (
  treatment: Treatment | null,
  { aligner, isPhotoResubmission, trackingDetails }: NonNullable<Routes['TMCamera']>,
) => {
  const keptUris = () =>
    keptSwitchPhotos(store.getState().auth.lumsmart_switch_photos, treatment).flatMap(
      (photo) => photo?.uri ?? [],
    );
  const sent = new Set<string>();
  const session = currentSession();

  const sendKept = async (record: TreatmentImageRecord, id: Id): Promise<boolean> => {
    const photos = keptUris();
    photos.forEach((photo) => sent.add(photo));
    const answer = await sendPhotos(record, underNewNames(...photos), id, placesOf(photos));
    if (!isBody(answer)) {
      report(errorMessageOf(answer?.details) || 'The photos were not sent.');
      return false;
    }
    // One that was taken anew meanwhile follows, and takes the place of the one that has arrived.
    return keptUris().every((photo) => sent.has(photo)) || sendKept(record, id);
  };

  const send = async () => {
    const event = isPhotoResubmission ? events.lumSmart_s2_resubmit_photos : events.photo_submitted;
    logEvent(event.id, { ...trackingDetails });

    const record = treatment && switchPhotoRecord(treatment, aligner);
    if (!record || treatment.id === undefined) {
      report('The treatment names no photo views.');
      showFailure();
      return false;
    }
    const haveArrived = await sendKept(record, treatment.id);
    if (!haveArrived) return false;
    cancelPhotoReminder();
    if (streamsOf(treatment).isLumSmartStream2) logStream2PhotosSent(currentTreatment());
    return true;
  };

  await runSubmission(submissionNameOf(subjectOf(treatment)), {
    send,
    followElsewhere: followPhotosElsewhere,
    clear: () => store.dispatch({ type: REMOVE_LUMSMART_SWITCH_PHOTOS, payload: [...sent] }),
  });
  // They may wait until their patient has signed in again.
  if (session !== currentSession()) return;
  // Also those in whose place others were taken while these were on their way.
  const still = keptNow().map((photo) => photo?.uri);
  await Promise.all([...sent].filter((photo) => !still.includes(photo)).map(deleteFile));
};
