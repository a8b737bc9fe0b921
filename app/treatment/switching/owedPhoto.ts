import { sameId } from '@/core/records/Id';
import type { OwedSwitchPhoto, PhotoSubject } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import { KEEP_SWITCH_PHOTO } from '@/core/store/ActionTypes';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { isOfAlignerWorn, subjectOf } from '@/core/treatment/keptPhotos';
import { submitOnce } from '@/core/treatment/photoSubmissions';
import type { SentPhotos } from '@/core/treatment/treatmentImageUpload';
import { translations } from '@/localization/translations';
import { deleteFile } from '@/platform/files/files';
import { showToast } from '@/treatment/switching/toasts';

import { keepPhotoOfSession } from '../sending/keepPhoto';
import { offerInJournal } from '../sending/unsentPhotos';

// A plain switch is followed by one photo. It is owed until it is filed, whichever screen made the switch,
// and however often its upload fails or the patient goes elsewhere meanwhile.

const keep = (payload: OwedSwitchPhoto | undefined) =>
  store.dispatch({ type: KEEP_SWITCH_PHOTO, payload });

const owedNow = () => store.getState().photos.switchPhoto;

export const oweSwitchPhoto = (treatment: Treatment): OwedSwitchPhoto => {
  const known = owedNow();
  if (known && isOfAlignerWorn(known, treatment)) return known;
  const owed = subjectOf(treatment);
  // One of an earlier aligner that never arrived still belongs into the journal.
  if (known?.photo && known.treatmentId !== undefined)
    offerInJournal({
      photo: known.photo,
      record: { img_src: 'SWITCH', skip: false, aligner: known.aligner, labels: ['FRONT'] },
      treatmentId: known.treatmentId,
      sentAs: known.sentAs,
    });
  keep(owed);
  return owed;
};

/** For a switch that is asked for: whether it was made may only show days later, in the treatment. */
export const oweNextSwitchPhoto = ({ id, current_aligner = 0 }: Treatment) =>
  oweSwitchPhoto({ id, current_aligner: current_aligner + 1 });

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
  /** Sends the photo from where it is kept, and gives whether it was filed. */
  upload: (sent: SentPhotos, kept: string) => Promise<boolean>;
};

/** Sends the photo, and keeps it on the phone until that has succeeded. */
export const submitOwedPhoto = ({ subject, photo, upload }: OwedUpload) => {
  const send = async () => {
    const earlier = owedNow();
    if (earlier?.photo !== photo && earlier?.takenAs !== photo) {
      const kept = await keepPhotoOfSession(photo);
      if (!kept) return false;
      keep({ ...subject, photo: kept, takenAs: photo });
      if (earlier?.photo) deleteFile(earlier.photo).catch(() => undefined);
    }
    return upload(sentOf(subject), owedNow()?.photo ?? photo);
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
