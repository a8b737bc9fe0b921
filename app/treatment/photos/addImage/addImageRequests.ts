import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { COMPLETED } from '@/core/constants/statuses';
import { showFailure } from '@/core/messages/showFailure';
import { notePlace } from '@/core/navigation/place';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import type { TreatmentImageRecord } from '@/core/records/TreatmentImageRecord';
import { isBody } from '@/core/requests/answers';
import type { Answer } from '@/core/requests/apiCall';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { Storage } from '@/core/storage/Storage';
import { subjectOf } from '@/core/treatment/keptPhotos';
import { fetchAllIds } from '@/core/treatment/mediaRequests';
import { getLatestRetainerDetails } from '@/core/treatment/treatmentRequests';
import { requestSwitch } from '@/treatment/switching/requestSwitch';

import { cancelPhotoReminder } from '../../sending/sendPhotos';
import { switchRecord } from '../../sending/unsentList';
import { isOfLastAligner } from './addImageRules';

const logSwitch = async (treatment: Treatment, alignerSet: string) => {
  const retainer = await getLatestRetainerDetails();
  logEvent(events.aligner_switched.id, {
    aligner_set_number: alignerSet,
    skip_switch: false,
    treatment_type: treatment.opportunity_type,
    retainer_purchased: isBody(retainer) && retainer?.payment_status === COMPLETED,
  });
};

/** Puts in the next aligner; then says whether the treatment could be loaded as it is now. */
export const switchForPhoto = async (treatment: Treatment, alignerSet: string) => {
  // The dashboard reads this flag, for its pop-up on the last aligner.
  const flag = 'last_aligner_photo_upload_via_myprogress';
  if ((await Storage._retrieveDataItem(flag)) !== 'via_myprogress_popup_shown')
    await Storage._storeDataItem(flag, 'via_myprogress');

  const { was } = await requestSwitch({ treatment, isTold: notePlace() });
  if (was !== 'made') return undefined;
  void logSwitch(treatment, alignerSet);
  const all = await fetchAllIds();
  return { isLoaded: (isBody(all) && all.length > 0) || isBody(await getMyTreatment()) };
};

/** What a photo is for. */
export type Purpose =
  | { kind: 'switch' }
  | { kind: 'replace'; id: Id }
  | { kind: 'add'; aligner: number; label: string };

const recordFor = (purpose: Purpose, treatment: Treatment): TreatmentImageRecord => {
  if (purpose.kind === 'switch') return switchRecord(subjectOf(treatment));
  const labels = ['FRONT'];
  return purpose.kind === 'replace'
    ? { img_src: 'MY_PROGRESS', replace: true, replace_ids: [purpose.id], labels }
    : { img_src: 'MY_PROGRESS', aligner: purpose.aligner, labels };
};

/** The dashboard reads both flags. */
const askForRetainersPopUp = async () => {
  if ((await Storage._retrieveDataItem('show_retainers_last_aligner_popup')) === 'seen') return;
  await Storage._storeDataItem('show_retainers_last_aligner_popup', 'to_show');
  await Storage._storeDataItem('last_aligner_photo_upload_success', true);
};

/** `treatment` is that of the moment when the photo was taken. */
export const uploadJournalPhoto = async (
  treatment: Treatment | null,
  purpose: Purpose,
  submit: (record: TreatmentImageRecord, treatmentId: Id) => Promise<Answer<unknown>>,
) => {
  logEvent(events.photo_journal_add_aligner_image.id);
  if (treatment?.id === undefined) {
    showFailure();
    return undefined;
  }
  const answer = await submit(recordFor(purpose, treatment), treatment.id);
  if (!isBody(answer)) return answer;
  logEvent(events.photo_journal_updated.id);
  if (isOfLastAligner(treatment, purpose.kind === 'add' ? purpose.aligner : undefined))
    await askForRetainersPopUp();
  cancelPhotoReminder();
  return answer;
};
