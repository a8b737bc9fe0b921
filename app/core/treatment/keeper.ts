import type { Treatment } from '@/core/records/Treatment';
import { answerOf, isBody, isTurnedDown } from '@/core/requests/answers';
import type { Answer } from '@/core/requests/apiCall';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { store } from '@/core/store/store';
import dayjs from '@/localization/dayjs';

import { evaluateTreatment } from './rules/evaluateTreatment';
import type { PhotoState } from './rules/switchProgress';
import { fetchPhotoUploadDetails } from './treatmentRequests';

export const noTreatment: Treatment = {};

/** For steps that have waited for a reply: the treatment they began with may be an old one by now. */
export const currentTreatment = (): Treatment => store.getState().auth.treatment ?? noTreatment;

/** A change may have been answered while a treatment was loaded: the store keeps what is newer. */
export const newestOf = (answer: Answer<Treatment | undefined>): Treatment | undefined =>
  isBody(answer) && answer ? (store.getState().auth.treatment ?? answer) : undefined;

/** Gives the treatment as it is now, or nothing where it could not be had. */
export const loadTreatment = async () => newestOf(await answerOf(getMyTreatment));

/** Whether it shows a change; nothing where it could not be had. One that is not there shows none. */
export const treatmentShows = async (shows: (treatment: Treatment) => boolean) => {
  const answer = await answerOf(getMyTreatment);
  const treatment = newestOf(answer);
  return treatment ? shows(treatment) : isTurnedDown(answer) ? false : undefined;
};

/** How many switch photos the server has of the aligner worn now; nothing where it did not tell. */
export const countSwitchPhotos = async ({ id = '', current_aligner = 0 }: Treatment) => {
  const count = await fetchPhotoUploadDetails(id, current_aligner, 'SWITCH');
  return isBody(count) ? count : undefined;
};

const LUMSMART_PHOTOS = 3;

/** Empty where the server did not tell. */
export const getPhotoUploadDetails = async (treatment: Treatment): Promise<PhotoState> => {
  const count = await countSwitchPhotos(treatment);
  if (count === undefined) return '';
  return count >= LUMSMART_PHOTOS ? 'yes' : 'no';
};

/** What follows from a treatment at this moment. */
export const evaluateNow = (treatment: Treatment, photoState: PhotoState) =>
  evaluateTreatment({
    treatment,
    now: dayjs(),
    photoState,
    clinic_review_photos: store.getState().auth.clinic_review_photos,
  });
