import { Storage } from '@/core/storage/Storage';
import { BRING_BACK_PHOTOS } from '@/core/store/ActionTypes';
import { saveNow } from '@/core/store/persistence';
import { photosSetAsideFor } from '@/core/store/photosSetAside';
import { store } from '@/core/store/store';

import { currentSession } from './session';

/** What could not be sent before this person's last session ended by itself. */
export const bringBackPhotos = async (person: string) => {
  const session = currentSession();
  const payload = await photosSetAsideFor(person);
  if (!payload || session !== currentSession()) return;
  store.dispatch({ type: BRING_BACK_PHOTOS, payload });
  // The app may be closed at any moment: until they are saved with all else, the note has them.
  await saveNow();
  // A session that has ended meanwhile has left a note of its own.
  if (session !== currentSession()) return;
  await Storage.clearWaitingPhotos(person);
};
