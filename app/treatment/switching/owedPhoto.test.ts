import { SAVE_TREATMENT } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { isOffered } from '../sending/unsentPhotos';
import { unsentNow } from '../sending/unsentList';
import { oweSwitchPhoto, submitOwedPhoto } from './owedPhoto';

jest.mock('@/core/logging/developerConsole');

const wear = (current_aligner: number) => {
  const treatment = { id: 7, current_aligner };
  store.dispatch({ type: SAVE_TREATMENT, payload: treatment });
  oweSwitchPhoto(treatment);
  return treatment;
};

const take = (aligner: number, isFiled: boolean) =>
  submitOwedPhoto({
    subject: { treatmentId: 7, aligner },
    photo: `file:///${aligner}.jpg`,
    upload: async () => isFiled,
  });

test('a photo that never arrived waits for the journal under its own aligner, whatever becomes of the next one', async () => {
  const eighth = wear(8);
  await take(8, false);
  expect(unsentNow().some((each) => isOffered(each, eighth))).toBe(false);

  const ninth = wear(9);
  await take(9, true);
  const waiting = unsentNow();
  expect(waiting).toEqual([expect.objectContaining({ treatmentId: 7, aligner: 8 })]);
  expect(waiting.every((each) => each.photo && isOffered(each, ninth))).toBe(true);
});
