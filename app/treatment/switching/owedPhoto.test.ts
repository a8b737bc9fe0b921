import { store } from '@/core/store/store';

import { oweSwitchPhoto, submitOwedPhoto } from './owedPhoto';

jest.mock('@/core/logging/developerConsole');

test('a photo that never arrived goes to the journal, under its own aligner, when the next one is owed', async () => {
  oweSwitchPhoto({ id: 7, current_aligner: 8 });
  await submitOwedPhoto({
    subject: { treatmentId: 7, aligner: 8 },
    photo: 'file:///smile.jpg',
    upload: async (sent, kept) => {
      sent.set(kept, 'key');
      return false;
    },
  });
  const { photo } = store.getState().photos.switchPhoto ?? {};
  expect(photo).toBeTruthy();

  oweSwitchPhoto({ id: 7, current_aligner: 9 });
  const { switchPhoto, unsent } = store.getState().photos;
  expect(switchPhoto).toEqual({ treatmentId: 7, aligner: 9 });
  expect(unsent).toEqual([
    expect.objectContaining({
      photo,
      treatmentId: 7,
      sentAs: 'key',
      record: expect.objectContaining({ img_src: 'SWITCH', aligner: 8 }),
    }),
  ]);
});
