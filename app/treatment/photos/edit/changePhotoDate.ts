import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { toldBy } from '@/core/requests/answers';
import { sendOnce } from '@/core/requests/sendOnce';
import { lookForMedia, updateImageOriginalDate } from '@/core/treatment/mediaRequests';
import { photosInTurn } from '@/core/treatment/treatmentImageUpload';

/** Some services leave out what is less. */
const SECOND = 1000;

/** `date` in ISO 8601. Gives the photo as it is now, as far as that is known; nothing where the date is not changed. */
export const changePhotoDate = async (id: Id, treatmentId: Id | undefined, date: string) => {
  const end = await photosInTurn(() =>
    sendOnce({
      name: `photo ${id}`,
      what: date,
      isMade: async (wanted) =>
        toldBy(await lookForMedia(`treatmentIds=${treatmentId}`), (photos) => {
          const { original_date = '', date_of_upload = '' } =
            photos.find((photo) => sameId(photo.id, id)) ?? {};
          return [original_date, date_of_upload].some(
            (each) => Math.abs(Date.parse(each) - Date.parse(wanted)) < SECOND,
          );
        }),
      send: () => updateImageOriginalDate(id, date),
      isHarmlessTwice: true,
      isBrief: true,
    }),
  );
  return end?.was === 'made' ? (end.body ?? {}) : undefined;
};
