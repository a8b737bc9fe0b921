import { useEffect, useRef } from 'react';

import { showToast } from '@/core/messages/showToast';
import type { Id } from '@/core/records/Id';
import type { UnsentPhoto } from '@/core/records/PhotoRecords';
import type { TreatmentImageRecord } from '@/core/records/TreatmentImageRecord';
import { isBody } from '@/core/requests/answers';
import { KEEP_UNSENT_PHOTOS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { submitOnce } from '@/core/treatment/photoSubmissions';
import type { SentPhotos } from '@/core/treatment/treatmentImageUpload';
import { translations } from '@/localization/translations';
import { deleteFile } from '@/platform/files/files';

import { keepPhotoOfSession } from './keepPhoto';
import { cancelPhotoReminder, sendPhotos, underNewNames } from './sendPhotos';

// A photo is kept from the moment its patient sends it. Its page can try again; once that has been left, or the app
// was closed, the journal offers it.

const thisStart = Date.now();

const unsentNow = () => store.getState().photos.unsent ?? [];

const keep = (payload: readonly UnsentPhoto[]) =>
  store.dispatch({ type: KEEP_UNSENT_PHOTOS, payload });

export const offerInJournal = (photo: UnsentPhoto) => keep([...unsentNow(), photo]);

export const forgetUnsent = ({ photo }: Pick<UnsentPhoto, 'photo'>) => {
  keep(unsentNow().filter((each) => each.photo !== photo));
  deleteFile(photo).catch(() => undefined);
};

const change = (photo: string, more: Partial<UnsentPhoto>) =>
  keep(unsentNow().map((each) => (each.photo === photo ? { ...each, ...more } : each)));

const sentOf = (photo: string): SentPhotos => ({
  get: () => unsentNow().find((each) => each.photo === photo)?.sentAs,
  set: (_, sentAs) => change(photo, { sentAs }),
});

export const isOffered = ({ heldSince }: UnsentPhoto) => heldSince !== thisStart;

type JournalPhoto = {
  record: TreatmentImageRecord;
  photo: string;
  /** Of its file, from which the storage key is made. */
  name?: string;
  treatmentId: Id;
};

/** The one photo that a page has for the journal. */
export const useJournalPhoto = () => {
  const held = useRef<{ takenAs: string; photo: string }>(undefined);
  /** Whoever comes back to a page that was covered meanwhile may send it once more. */
  const filed = useRef<string>(undefined);
  const isOpen = useRef(true);
  const isSending = useRef(false);

  const release = () => {
    if (held.current && !isOpen.current && !isSending.current)
      change(held.current.photo, { heldSince: undefined });
  };
  /** Another one is taken in its place. */
  const forget = () => {
    if (held.current) forgetUnsent(held.current);
    held.current = undefined;
  };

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
      offerInJournal({ photo: kept, record, treatmentId, heldSince: thisStart });
    }
    isSending.current = true;
    const { photo } = held.current;
    const files = name ? { [name]: photo } : underNewNames(photo);
    const answer = await sendPhotos(record, files, treatmentId, sentOf(photo));
    isSending.current = false;
    if (isBody(answer)) {
      filed.current = takenAs;
      forget();
    } else release();
    return answer;
  };
  return { submit, forget };
};

export const UNSENT = 'unsent photo';

export const sendAgain = (unsent: UnsentPhoto) => {
  const { photo, record, treatmentId } = unsent;
  const tell = () =>
    showToast({
      type: 'success',
      position: 'bottom',
      content: record.replace ? translations.looking_good_replaced : translations.looking_good,
    });
  return submitOnce(UNSENT, {
    send: async () =>
      isBody(await sendPhotos(record, underNewNames(photo), treatmentId, sentOf(photo))),
    clear: () => {
      cancelPhotoReminder();
      forgetUnsent(unsent);
      tell();
    },
    followElsewhere: () => undefined,
  });
};
