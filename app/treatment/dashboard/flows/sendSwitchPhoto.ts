import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { SentPhoto } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import { currentSession } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import { SAVE_PHOTOS_LOCAL } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import type { SentPhotos } from '@/core/treatment/photoPlaces';
import { imageUploadFailed } from '@/core/treatment/treatmentRequests';
import { getNetworkState } from '@/platform/device/networkState';
import {
  isUserOnLastAlignerOfCurrentTreatment,
  photoSpecificationOf,
} from '@/core/treatment/rules/aligners';
import { alignerTracking } from '@/core/treatment/rules/tracking';

import { cancelPhotoReminder, sendPhotos, underNewNames } from '../../sending/sendPhotos';

export const storeImageToDatabase = (image: string) => {
  const { photos = [] } = store.getState().photos;
  store.dispatch({ type: SAVE_PHOTOS_LOCAL, payload: [...photos, { image }] });
};

/** Its small copy stands for the photo itself: another visit to the camera makes a new one. */
const sentAsCopy = (copy: string, photo: string, sent: SentPhotos): SentPhotos => {
  const rename = (all: readonly SentPhoto[], from: string, to: string) =>
    all.map((each) => (each.photo === from ? { ...each, photo: to } : each));
  return {
    get: () => rename(sent.get(photo) ?? [], photo, copy),
    set: (_, all) => sent.set(photo, rename(all, copy, photo)),
  };
};

type SwitchPhoto = {
  treatment: Treatment;
  /** Where it is kept. */
  cameraImage: string;
  /** Empty while the camera has made no small copy. */
  lowResolutionImage: string;
  sent: SentPhotos;
};

/** Sends the one photo of a plain switch, and gives whether it arrived. */
export const callUploadPhoto = async ({
  treatment,
  cameraImage,
  lowResolutionImage,
  sent,
}: SwitchPhoto): Promise<boolean> => {
  const { id = '', current_aligner, patient } = treatment;
  const session = currentSession();
  const isSmall =
    patient?.upload_on_wifi && lowResolutionImage && (await getNetworkState()).type !== 'wifi';
  if (session !== currentSession()) return false;
  const views = photoSpecificationOf(treatment)?.photo_view_list ?? [];

  const reply = await sendPhotos(
    { img_src: 'SWITCH', skip: false, aligner: current_aligner, labels: [[views].flat().join()] },
    underNewNames(isSmall ? lowResolutionImage : cameraImage),
    id,
    isSmall ? sentAsCopy(lowResolutionImage, cameraImage, sent) : sent,
  );
  if (!isBody(reply)) {
    if (reply) void imageUploadFailed(`id=${encodeURIComponent(id)}&photo_from=SWITCH`);
    return false;
  }

  if (isSmall) storeImageToDatabase(cameraImage);
  logEvent(events.aligner_switched_done.id, alignerTracking(treatment));
  cancelPhotoReminder();
  if (isUserOnLastAlignerOfCurrentTreatment(treatment))
    await Storage._storeDataItem('show_retainers_last_aligner_popup', 'to_show');
  return true;
};
