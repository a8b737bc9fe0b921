import { showToast } from '@/core/messages/showToast';
import type { Id } from '@/core/records/Id';
import type { UnsentPhoto } from '@/core/records/PhotoRecords';
import type { TreatmentImageRecord } from '@/core/records/TreatmentImageRecord';
import { isBody } from '@/core/requests/answers';
import { currentSession } from '@/core/requests/session/session';
import { KEEP_UNSENT_PHOTOS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { submitOnce } from '@/core/treatment/photoSubmissions';
import type { SentPhotos } from '@/core/treatment/treatmentImageUpload';
import { translations } from '@/localization/translations';
import { deleteFile } from '@/platform/files/files';

import { keepPhotoOfSession } from './keepPhoto';
import { cancelPhotoReminder, sendPhotos, underNewNames } from './sendPhotos';

// A photo that could not be sent stays with its page, for another try. Once that page has been left, the
// journal offers it.

const unsentNow = () => store.getState().photos.unsent ?? [];

const keep = (payload: readonly UnsentPhoto[]) =>
  store.dispatch({ type: KEEP_UNSENT_PHOTOS, payload });

export const offerInJournal = (photo: UnsentPhoto) => keep([...unsentNow(), photo]);

export const forgetUnsent = ({ photo }: UnsentPhoto) => {
  keep(unsentNow().filter((each) => each.photo !== photo));
  deleteFile(photo).catch(() => undefined);
};

type JournalPhoto = {
  record: TreatmentImageRecord;
  files: Readonly<Record<string, string>>;
  treatmentId: Id;
  sent: SentPhotos;
  /** Whether the page that holds the photo is still in front. */
  isInFront: () => boolean;
};

export const sendJournalPhoto = async (journalPhoto: JournalPhoto) => {
  const { record, files, treatmentId, sent, isInFront } = journalPhoto;
  const session = currentSession();
  const answer = await sendPhotos(record, files, treatmentId, sent);
  if (isBody(answer) || isInFront() || session !== currentSession()) return answer;
  for (const photo of Object.values(files)) {
    const kept = await keepPhotoOfSession(photo);
    if (kept) offerInJournal({ photo: kept, record, treatmentId, sentAs: sent.get(photo) });
  }
  return answer;
};

export const UNSENT = 'unsent photo';

export const sendAgain = (unsent: UnsentPhoto) => {
  const { photo, record, treatmentId } = unsent;
  const sent: SentPhotos = {
    get: () => unsentNow().find((each) => each.photo === photo)?.sentAs,
    set: (_, sentAs) =>
      keep(unsentNow().map((each) => (each.photo === photo ? { ...each, sentAs } : each))),
  };
  const tell = () =>
    showToast({
      type: 'success',
      position: 'bottom',
      content: record.replace ? translations.looking_good_replaced : translations.looking_good,
    });
  return submitOnce(UNSENT, {
    send: async () => isBody(await sendPhotos(record, underNewNames(photo), treatmentId, sent)),
    clear: () => {
      cancelPhotoReminder();
      forgetUnsent(unsent);
      tell();
    },
    followElsewhere: () => undefined,
  });
};
