import { useEffect } from 'react';

import { sameId } from '@/core/records/Id';
import type { PhotoSubject, UnsentPhoto } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import { useLoad } from '@/core/requests/useLoad';
import { deleteFile } from '@/core/storage/keptFiles';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { currentTreatment } from '@/core/treatment/keeper';
import { isOfAlignerWorn, subjectOf } from '@/core/treatment/keptPhotos';
import type { SentPhotos } from '@/core/treatment/photoPlaces';
import { runSubmission } from '@/core/treatment/photoSubmissions';
import { fetchPhotoUploadDetails } from '@/core/treatment/treatmentRequests';
import { translations } from '@/localization/translations';

import { keepPhotoOfSession } from '../sending/keepPhoto';
import {
  keepUnsent,
  placeOfUnsent,
  switchRecord,
  unsentIn,
  unsentNow,
} from '../sending/unsentList';
import { showToast } from './toasts';

// A plain switch is followed by one photo. It is owed until it is filed, whichever screen made the switch,
// and however often its upload fails or the patient goes elsewhere meanwhile.

const isOwed = (unsent: UnsentPhoto, { treatmentId, aligner }: PhotoSubject) =>
  !unsent.record && sameId(unsent.treatmentId, treatmentId) && unsent.aligner === aligner;

const owedFor = (subject: PhotoSubject) => unsentNow().find((each) => isOwed(each, subject));

const replaceOwed = (subject: PhotoSubject, ...owed: readonly UnsentPhoto[]) =>
  keepUnsent([...unsentNow().filter((each) => !isOwed(each, subject)), ...owed]);

export const oweSwitchPhoto = (treatment: Treatment): UnsentPhoto => {
  const subject = subjectOf(treatment);
  const known = owedFor(subject);
  if (known) return known;
  // One of an earlier aligner that was taken still belongs into the journal.
  const worn = currentTreatment();
  keepUnsent([
    ...unsentNow().filter((each) => each.photo !== undefined || isOfAlignerWorn(each, worn)),
    subject,
  ]);
  return subject;
};

/** The patient has filed one from another phone. What was taken here can still go into the journal. */
const forgive = (subject: PhotoSubject) => {
  const owed = owedFor(subject);
  if (owed?.photo) replaceOwed(subject, { ...owed, record: switchRecord(subject) });
  else replaceOwed(subject);
};

/**
 * What is owed for the aligner worn now, with the photo if one has been taken already. After a switch it
 * is in question until the server has told whether it has one.
 */
export const useOwedPhoto = (treatment: Treatment | null) => {
  const { treatmentId, aligner } = subjectOf(treatment);
  const owed = useAppSelector((state) =>
    unsentIn(state).find((each) => isOwed(each, { treatmentId, aligner })),
  );
  const isKnown = owed && treatmentId !== undefined && aligner !== undefined;
  const there = useLoad(fetchPhotoUploadDetails, isKnown ? [treatmentId, aligner, 'SWITCH'] : null);
  const isThere = Boolean(there.body);
  useEffect(() => {
    if (isThere) forgive({ treatmentId, aligner });
  }, [isThere, treatmentId, aligner]);
  const isInQuestion = there.status === 'loading';
  return { owed: isThere || isInQuestion ? undefined : owed, isInQuestion };
};

export const owedPhotoNameOf = ({ treatmentId, aligner }: PhotoSubject) =>
  `switch photo ${treatmentId}/${aligner}`;

type OwedUpload = {
  subject: PhotoSubject;
  photo: string;
  /** Sends the photo from where it is kept, and gives whether it was filed. */
  upload: (sent: SentPhotos, kept: string) => Promise<boolean>;
};

/** Sends the photo, and keeps it on the phone until that has succeeded. */
export const submitOwedPhoto = ({ subject, photo, upload }: OwedUpload) => {
  const keep = async () => {
    const earlier = owedFor(subject);
    if (earlier?.photo && [earlier.photo, earlier.takenAs].includes(photo)) return earlier.photo;
    const kept = await keepPhotoOfSession(photo);
    if (!kept) return undefined;
    replaceOwed(subject, { ...subject, photo: kept, takenAs: photo, sent: earlier?.sent });
    if (earlier?.photo) void deleteFile(earlier.photo);
    return kept;
  };
  const send = async () => {
    const kept = await keep();
    return kept !== undefined && upload(placeOfUnsent(kept), kept);
  };
  return runSubmission(owedPhotoNameOf(subject), {
    send,
    followElsewhere: () => showToast('success', translations.nice_photos_submitted),
    clear: () => {
      const filed = owedFor(subject)?.photo;
      replaceOwed(subject);
      // Away from Wi-Fi a small copy was sent, and the photo itself stays on the phone.
      const { photos = [] } = store.getState().photos;
      if (filed && !photos.some(({ image }) => image === filed)) void deleteFile(filed);
    },
  });
};
