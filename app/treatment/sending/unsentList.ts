import type { PhotoSubject, UnsentPhoto } from '@/core/records/PhotoRecords';
import type { TreatmentImageRecord } from '@/core/records/TreatmentImageRecord';
import { deleteFile } from '@/core/storage/keptFiles';
import { KEEP_UNSENT_PHOTOS } from '@/core/store/ActionTypes';
import type { RootState } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import type { SentPhotos } from '@/core/treatment/photoPlaces';

// The single photos that the server does not have yet: those for the journal, and the one that is owed for each plain
// switch. The series that a dentist looks through are kept apart from them.

export const unsentIn = ({ photos: { unsent = [] } }: RootState) => unsent;

export const unsentNow = () => unsentIn(store.getState());

export const keepUnsent = (payload: readonly UnsentPhoto[]) =>
  store.dispatch({ type: KEEP_UNSENT_PHOTOS, payload });

/** Of the one photo that follows a plain switch. */
export const switchRecord = ({ aligner }: PhotoSubject): TreatmentImageRecord => ({
  img_src: 'SWITCH',
  skip: false,
  aligner,
  labels: ['FRONT'],
});

export const addUnsent = (unsent: UnsentPhoto) => keepUnsent([...unsentNow(), unsent]);

export const changeUnsent = (photo: string, more: Partial<UnsentPhoto>) =>
  keepUnsent(unsentNow().map((each) => (each.photo === photo ? { ...each, ...more } : each)));

export const forgetUnsent = (photo: string | undefined) => {
  if (photo === undefined) return;
  keepUnsent(unsentNow().filter((each) => each.photo !== photo));
  void deleteFile(photo);
};

export const placeOfUnsent = (photo: string): SentPhotos => ({
  get: () => unsentNow().find((each) => each.photo === photo)?.sent,
  set: (_, sent) => changeUnsent(photo, { sent }),
});
