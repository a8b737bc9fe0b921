import { useEffect, useRef } from 'react';

import { showToast } from '@/core/messages/showToast';
import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import type { MediaItem, SentPhoto, UnsentPhoto } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import type { TreatmentImageRecord } from '@/core/records/TreatmentImageRecord';
import { isBody } from '@/core/requests/answers';
import { mayStillArrive } from '@/core/requests/sendOnce';
import { isOfAlignerWorn } from '@/core/treatment/keptPhotos';
import { isFiled } from '@/core/treatment/photoPlaces';
import { runSubmission } from '@/core/treatment/photoSubmissions';
import { translations } from '@/localization/translations';

import { keepPhotoOfSession } from './keepPhoto';
import { cancelPhotoReminder, sendPhotos, underNewNames } from './sendPhotos';
import {
  addUnsent,
  changeUnsent,
  forgetUnsent,
  placeOfUnsent,
  switchRecord,
  unsentNow,
} from './unsentList';

// A photo is kept from the moment its patient sends it. Its page can try again; once that has been left, or the app
// was closed, the journal offers it.

const thisStart = Date.now();

/** The dashboard asks for the photo of the aligner that is worn. */
export const isOffered = (unsent: UnsentPhoto, treatment: Treatment | null) =>
  unsent.photo !== undefined &&
  unsent.heldSince !== thisStart &&
  (unsent.record !== undefined || !isOfAlignerWorn(unsent, treatment));

const ownSent = (unsent: UnsentPhoto) =>
  (unsent.sent ?? []).filter(({ photo }) => photo === unsent.photo);

export const hasArrivedAmong = (filed: readonly MediaItem[], unsent: UnsentPhoto) =>
  ownSent(unsent).some((sent) => isFiled(filed, sent));

export const isStillOpen = (unsent: UnsentPhoto) =>
  ownSent(unsent).some(({ openSince }) => openSince !== undefined && mayStillArrive(openSince));

/** An older one that was to replace the same photo has lost its place to this. */
const forgetFiled = (photo: string) => {
  const all = unsentNow();
  const filed = all.findIndex((each) => each.photo === photo);
  const replacedBy = ({ record }: UnsentPhoto) => record?.replace_ids?.[0];
  for (const older of all.slice(0, Math.max(filed, 0)))
    if (
      older.heldSince !== thisStart &&
      sameId(replacedBy(older), all[filed] && replacedBy(all[filed]))
    )
      forgetUnsent(older.photo);
  forgetUnsent(photo);
};

type JournalPhoto = {
  record: TreatmentImageRecord;
  photo: string;
  /** Of its file, from which the storage key is made. */
  name?: string;
  treatmentId: Id;
};

/** The one photo that a page has for the journal. */
export const useJournalUpload = () => {
  const held = useRef<{ takenAs: string; photo: string }>(undefined);
  /** Of those that had this one's place before. */
  const sentBefore = useRef<readonly SentPhoto[]>([]);
  /** Whoever comes back to a page that was covered meanwhile may send it once more. */
  const filed = useRef<string>(undefined);
  const isOpen = useRef(true);
  const isSending = useRef(false);

  const release = () => {
    if (held.current && !isOpen.current && !isSending.current)
      changeUnsent(held.current.photo, { heldSince: undefined });
  };
  const letGo = (drop: (photo: string) => void) => {
    if (!held.current) return;
    const { photo } = held.current;
    sentBefore.current = placeOfUnsent(photo).get(photo) ?? [];
    drop(photo);
    held.current = undefined;
  };
  /** Another one is taken in its place. */
  const forget = () => letGo(forgetUnsent);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      release();
    };
  }, []);

  const submit = async ({ record, photo: takenAs, name, treatmentId }: JournalPhoto) => {
    if (filed.current === takenAs) return {};
    if (held.current?.takenAs !== takenAs) {
      forget();
      const kept = await keepPhotoOfSession(takenAs);
      if (!kept) return undefined;
      held.current = { takenAs, photo: kept };
      addUnsent({
        photo: kept,
        record,
        treatmentId,
        heldSince: thisStart,
        sent: sentBefore.current,
      });
    }
    isSending.current = true;
    const { photo } = held.current;
    const files = name ? { [name]: photo } : underNewNames(photo);
    const answer = await sendPhotos(record, files, treatmentId, placeOfUnsent(photo));
    isSending.current = false;
    if (isBody(answer)) {
      filed.current = takenAs;
      letGo(forgetFiled);
    } else release();
    return answer;
  };
  return { submit, forget };
};

export const UNSENT = 'unsent photo';

export const sendAgain = (unsent: UnsentPhoto) => {
  const { photo = '', treatmentId = '', record = switchRecord(unsent) } = unsent;
  const files = underNewNames(photo);
  return runSubmission(UNSENT, {
    send: async () => isBody(await sendPhotos(record, files, treatmentId, placeOfUnsent(photo))),
    clear: () => {
      cancelPhotoReminder();
      forgetFiled(photo);
      showToast({
        type: 'success',
        position: 'bottom',
        content: record.replace ? translations.looking_good_replaced : translations.looking_good,
      });
    },
    followElsewhere: () => undefined,
  });
};
