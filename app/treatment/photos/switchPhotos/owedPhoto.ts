import { Logger } from '@/core/logging/Logger';
import { sameId } from '@/core/records/Id';
import type { OwedSwitchPhoto, PhotoSubject } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import { currentSession } from '@/core/requests/session/session';
import { KEEP_SWITCH_PHOTO } from '@/core/store/ActionTypes';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { isOfAlignerWorn, subjectOf } from '@/core/treatment/keptPhotos';
import { submitOnce } from '@/core/treatment/photoSubmissions';
import type { SentPhotos } from '@/core/treatment/treatmentImageUpload';
import { translations } from '@/localization/translations';
import { keepUntilSent } from '@/platform/camera/photoStore';
import { deleteFile } from '@/platform/files/files';
import { showToast } from '@/treatment/dashboard/flows/toasts';

// A plain switch is followed by one photo. It is owed until it is filed, whichever screen made the switch,
// and however often its upload fails or the patient goes elsewhere meanwhile.

const keep = (payload: OwedSwitchPhoto | undefined) =>
  store.dispatch({ type: KEEP_SWITCH_PHOTO, payload });

const owedNow = () => store.getState().photos.switchPhoto;

export const oweSwitchPhoto = (treatment: Treatment): OwedSwitchPhoto => {
  const known = owedNow();
  if (known && isOfAlignerWorn(known, treatment)) return known;
  const owed = subjectOf(treatment);
  keep(owed);
  return owed;
};

/** What is owed for the aligner worn now, with the photo if one has been taken already. */
export const useOwedPhoto = (treatment: Treatment | null) => {
  const owed = useAppSelector(({ photos }) => photos.switchPhoto);
  return owed && isOfAlignerWorn(owed, treatment) ? owed : undefined;
};

export const owedPhotoNameOf = ({ treatmentId, aligner }: PhotoSubject) =>
  `switch photo ${treatmentId}/${aligner}`;

/** Another may be owed by the time that an upload ends: the next aligner's. */
const isStillOwed = ({ treatmentId, aligner }: PhotoSubject) => {
  const owed = owedNow();
  return sameId(owed?.treatmentId, treatmentId) && owed?.aligner === aligner;
};

const sentOf = (subject: PhotoSubject): SentPhotos => ({
  get: () => owedNow()?.sentAs,
  set: (_, sentAs) => isStillOwed(subject) && keep({ ...owedNow(), sentAs }),
});

type OwedUpload = {
  subject: PhotoSubject;
  photo: string;
  /** Gives whether the photo was filed. */
  upload: (sent: SentPhotos) => Promise<boolean>;
};

/** Sends the photo, and keeps it on the phone until that has succeeded. */
export const submitOwedPhoto = ({ subject, photo, upload }: OwedUpload) => {
  const send = async () => {
    const session = currentSession();
    const earlier = owedNow();
    if (earlier?.photo !== photo && earlier?.takenAs !== photo) {
      const kept = await keepUntilSent(photo).catch((error: unknown) => {
        Logger.error(error, 'The switch photo was not copied');
        return photo;
      });
      if (session !== currentSession()) {
        deleteFile(kept).catch(() => undefined);
        return false;
      }
      keep({ ...subject, photo: kept, takenAs: photo });
      if (earlier?.photo) deleteFile(earlier.photo).catch(() => undefined);
    }
    return upload(sentOf(subject));
  };
  return submitOnce(owedPhotoNameOf(subject), {
    send,
    followElsewhere: () => showToast('success', translations.nice_photos_submitted),
    clear: () => {
      if (!isStillOwed(subject)) return;
      const filed = owedNow()?.photo;
      keep(undefined);
      // Away from Wi-Fi a small copy was sent, and the photo itself goes on waiting.
      const { photos = [] } = store.getState().photos;
      if (filed && !photos.some(({ image }) => image === filed))
        deleteFile(filed).catch(() => undefined);
    },
  });
};
