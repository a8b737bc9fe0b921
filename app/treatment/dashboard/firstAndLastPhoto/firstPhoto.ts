import { randomUUID } from 'expo-crypto';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { getHourForUtc } from '@/core/constants/getHourForUtc';
import { INPROGRESS } from '@/core/constants/statuses';
import { Logger } from '@/core/logging/Logger';
import { showFailure } from '@/core/messages/showFailure';
import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { resetRoot } from '@/core/navigation/navigationService';
import { notePlace } from '@/core/navigation/place';
import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { isBody } from '@/core/requests/answers';
import { showHeldFailure } from '@/core/requests/apiCall';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { currentSession } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import { fetchAllIds } from '@/core/treatment/mediaRequests';
import { flagsOf, offers } from '@/core/treatment/offers';
import type { SentPhotos } from '@/core/treatment/photoPlaces';
import { NOT_LISTED_YET } from '@/core/treatment/treatmentImageUpload';
import { imageUploadFailed } from '@/core/treatment/treatmentRequests';
import dayjs from '@/localization/dayjs';
import { translations } from '@/localization/translations';
import { utcText } from '@/core/time/days';

import { showToast } from '../../switching/toasts';
import { hasStartedMeanwhile } from '../start/sendStart';
import {
  changeTreatmentStatusToInProgress,
  endDanglingPause,
  uploadFirstPhoto,
} from '../start/startRequests';
import { getStartTypeForTracking, treatmentToStart } from '../start/treatmentToStart';
import { storeFrontPhoto } from './storeFrontPhoto';

export type PhotoContext = {
  /** As the screen holds it when the photo is confirmed; the store's changes on the way. */
  treatment: Treatment | null;
  user: User;
  treatmentType: string;
  /** A file, or the address of an earlier photo in our storage. */
  capturedPhoto: string;
  sent: SentPhotos;
};

export type ProgressSetters = {
  setLoading: (isLoading: boolean) => void;
  /** Of the controls that would send the photo again. */
  setIsDisabled: (isDisabled: boolean) => void;
};

const ERROR_CONTEXT = 'error with uploading onboarding photo';

const errorhandlingForUploadMedia = async (treatmentId: Id) => {
  // The server files a first photo that failed with those of the switches.
  const report = await imageUploadFailed(`id=${encodeURIComponent(treatmentId)}&photo_from=SWITCH`);
  if (!isErrorRecord(report)) return;
  const message = `errorhandlingForUploadMedia: API failed with status code - ${report.statusCode}`;
  Logger.error(new Error(message), ERROR_CONTEXT);
};

/** The start goes on without the profile image. */
const callUploadAvatar = async ({ user, capturedPhoto }: PhotoContext, treatmentId: Id) => {
  const image = { uri: capturedPhoto, type: 'image/jpeg', name: `${randomUUID()}.jpeg` };
  const answer = await uploadFirstPhoto(user.id, [['image', image]]);
  if (isErrorRecord(answer)) void errorhandlingForUploadMedia(treatmentId);
};

/** The reload decides, not the request's reply: that may have got lost after the start was made. */
const putInProgress = async (treatmentId: Id) => {
  const changed = await changeTreatmentStatusToInProgress();
  const current = await getMyTreatment();
  const all = await fetchAllIds();
  const reloaded = [isBody(current) ? current : undefined, isBody(all) ? all.at(-1) : undefined];
  // The treatment before a refinement is in progress too.
  const started = reloaded.find(
    (each) => each?.treatment_status === INPROGRESS && sameId(each.id, treatmentId),
  );
  if (!started && isErrorRecord(changed)) showHeldFailure(changed);
  // The list's request says so itself.
  else if (!started && isBody(all)) showFailure();
  return started;
};

const recordStart = async (started: Treatment, previousId: Id | undefined) => {
  const isAfterSales = started.opportunity_type === 'AFTER_SALES';
  if (!isAfterSales && previousId !== undefined && started.start_date) {
    const pauseEnd = utcText(dayjs(started.start_date).subtract(1, 'minute'));
    await endDanglingPause(encodeURIComponent(getHourForUtc()), previousId, pauseEnd);
  }
  const treatment_type = isAfterSales ? 'aftersales' : 'refinement';
  logEvent(events.treatment_started.id, { treatment_type });
  logEvent(events.treatment_adherence.id, {
    treatment_type,
    actual_start_date: started.start_date,
    expected_end_date: started.end_date,
  });
};

/** Gives whether the treatment has started. */
const startWithPhoto = async (context: PhotoContext, setters: ProgressSetters) => {
  const { treatment, treatmentType, capturedPhoto, sent } = context;
  const treatmentId = treatmentToStart(treatment, treatmentType)?.id;
  if (treatmentId === undefined) {
    showFailure();
    return false;
  }

  const session = currentSession();
  setters.setLoading(true);
  // The page then gives way by itself. What was tried from here goes on: the start may be its own, with the answer lost.
  const wasTried = Boolean(sent.get(capturedPhoto)?.length);
  if (!wasTried && (await hasStartedMeanwhile(treatmentId))) return false;
  if (session !== currentSession()) return false;
  const name = `${randomUUID()}.jpeg`;
  const storePhoto = () => storeFrontPhoto('ONBOARDING', name, capturedPhoto, treatmentId, sent);
  const stored = await storePhoto();
  if (!isBody(stored) && stored !== NOT_LISTED_YET) {
    if (isErrorRecord(stored)) void errorhandlingForUploadMedia(treatmentId);
    return false;
  }
  setters.setIsDisabled(true);
  setters.setLoading(false);

  await callUploadAvatar(context, treatmentId);
  const anew = offers.filter(({ isPerTreatment }) => isPerTreatment);
  for (const flag of flagsOf(anew)) await Storage._storeDataItem(flag, false);
  // The server starts the treatment of whoever asks.
  if (session !== currentSession()) return false;
  const started = await putInProgress(treatmentId);
  if (!started) return false;
  // It is sent again only where the list, which is there by now, lacks it.
  if (stored === NOT_LISTED_YET) await storePhoto();
  await recordStart(started, treatment?.id);
  return true;
};

/**
 * Starts the treatment with this photo and opens it for somebody who still waits for that; where it
 * fails, the screen can try again.
 */
export const handleUploadFirstPhoto = async (
  context: PhotoContext,
  setters: ProgressSetters,
  skyTrail: boolean,
) => {
  const isInFront = notePlace();
  const hasStarted = await startWithPhoto(context, setters).catch((error: unknown) => {
    Logger.error(error, ERROR_CONTEXT);
    return false;
  });
  if (!hasStarted) {
    setters.setLoading(false);
    setters.setIsDisabled(false);
    return;
  }
  if (!isInFront()) return showToast('success', translations.Appointments_started_treatment);
  resetRoot([{ name: 'NewHome' }]);
  if (!skyTrail) navigateToProfileStack('TMHome', { comingFrom: 'NewHome' });
};

/** The same for a photo from the camera. */
export const callUploadFirstPhoto: typeof handleUploadFirstPhoto = (context, setters, skyTrail) => {
  const { treatment, treatmentType } = context;
  logEvent(events.photo_submitted.id, {
    aligner_set_number: `1/${treatmentToStart(treatment, treatmentType)?.no_of_aligner ?? 0}`,
    topic: 'Onboarding',
    treatment_type: getStartTypeForTracking(treatmentType),
  });
  return handleUploadFirstPhoto(context, setters, skyTrail);
};
