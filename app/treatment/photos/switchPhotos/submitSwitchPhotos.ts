import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Logger } from '@/core/logging/Logger';
import type { Routes } from '@/core/navigation/routes';
import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import { errorMessageOf } from '@/core/requests/errorRecord';
import { REMOVE_LUMSMART_SWITCH_PHOTOS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { deleteFile } from '@/platform/files/files';
import { showFailure } from '@/core/requests/showFailure';

import { cancelPhotoReminder, sendPhotos, underNewNames } from '../shared/sendPhotos';
import { switchPhotoRecord } from './switchPoses';

const report = (reason: string) =>
  Logger.error(new Error(reason), 'Error uploading image lumsmart');

/** Sends the three photos for review. They stay kept on the phone unless that succeeds. */
export const submitSwitchPhotos = async (
  treatment: Treatment | null,
  photos: readonly string[],
  { aligner, isPhotoResubmission, trackingDetails }: NonNullable<Routes['TMCamera']>,
) => {
  const event = isPhotoResubmission ? events.lumSmart_s2_resubmit_photos : events.photo_submitted;
  logEvent(event.id, { ...trackingDetails });

  const record = treatment && switchPhotoRecord(treatment, aligner);
  if (!record || treatment.id === undefined) {
    report('The treatment names no photo views.');
    showFailure();
    return undefined;
  }
  const answer = await sendPhotos(record, underNewNames(...photos), treatment.id);
  if (!isBody(answer)) {
    report(errorMessageOf(answer?.details) || 'The photos were not sent.');
    return answer;
  }
  cancelPhotoReminder();
  store.dispatch({ type: REMOVE_LUMSMART_SWITCH_PHOTOS });
  void Promise.allSettled(photos.map(deleteFile));
  return answer;
};
