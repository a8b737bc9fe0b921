import { sameId } from '@/core/records/Id';
import type { MediaItem, SentPhoto } from '@/core/records/PhotoRecords';
import type { TreatmentImageRecord } from '@/core/records/TreatmentImageRecord';
import { mayStillArrive } from '@/core/requests/sendOnce';

// Photos of the journal follow one another in their places: one is taken anew, or edited, and the server gives it
// another id or another file. An answer may be lost on the way, so the storage keys tell which one stands where.

/**
 * What was sent so far for the place in which a photo stands, by that photo's address. Whoever holds photos holds this
 * too: another try, and another photo in its place, then know of the earlier ones.
 */
export type SentPhotos = {
  get: (photo: string) => readonly SentPhoto[] | undefined;
  set: (photo: string, sent: readonly SentPhoto[]) => unknown;
};

/** For a page that has one photo at a time. */
export const onePlace = (): SentPhotos => {
  let held: readonly SentPhoto[] = [];
  return {
    get: () => held,
    set: (_, sent) => {
      held = sent;
    },
  };
};

/** Also where it was edited since. */
const shows = ({ url, original_url }: MediaItem, { key }: Pick<SentPhoto, 'key'>) => {
  const name = encodeURIComponent(key.slice(key.lastIndexOf('/') + 1));
  return [url, original_url].some((address) => address?.includes(name));
};

export const isFiled = (filed: readonly MediaItem[], sent: Pick<SentPhoto, 'key'>) =>
  filed.some((item) => shows(item, sent));

/** What a record does to a photo that is there. An edit keeps it, and says from what it was made. */
export const kindOf = ({ replace, img_src }: TreatmentImageRecord) => {
  if (!replace) return undefined;
  return img_src === 'SWITCH' ? 'edit' : 'retake';
};

type Wanted = {
  record: TreatmentImageRecord;
  photos: readonly string[];
  sent: Pick<SentPhotos, 'get'>;
  /** The photo to be replaced, as it was last seen. */
  replaced?: MediaItem;
};

export type ToFile = { record: TreatmentImageRecord; photos: readonly string[] };

const inPlaceOf = (
  there: MediaItem | undefined,
  { record, replaced }: Pick<Wanted, 'record' | 'replaced'>,
): TreatmentImageRecord => {
  if (there && kindOf(record) === 'edit')
    return { ...record, original_key: there.original_key ?? record.original_key };
  if (there) return { ...record, img_src: 'MY_PROGRESS', replace: true, replace_ids: [there.id] };
  // It was replaced on another phone: what is there now is not to be lost for a photo that nobody has seen beside it.
  return {
    ...record,
    aligner: record.aligner ?? replaced?.aligner,
    replace: undefined,
    replace_ids: undefined,
    retake: undefined,
  };
};

/**
 * What is still to be filed, by what the server has: nothing where all of it is there. "open" where an earlier try may
 * still arrive and would then be filed too; "gone" where the photo that was edited is there no more.
 */
export const whatToFile = (
  filed: readonly MediaItem[],
  { record, photos, sent, replaced }: Wanted,
): readonly ToFile[] | 'open' | 'gone' => {
  const places = photos.map((photo, index) => {
    const earlier = sent.get(photo) ?? [];
    const there =
      filed.find(({ id }) => sameId(id, record.replace_ids?.[0])) ??
      filed.find((item) => earlier.some((each) => shows(item, each)));
    return {
      photo,
      labels: photos.length > 1 ? record.labels?.slice(index, index + 1) : record.labels,
      there,
      isFiled: earlier.some((each) => each.photo === photo && there && shows(there, each)),
      isOpen: earlier.some(
        (each) =>
          each.openSince !== undefined &&
          (each.as === undefined || (each.as === 'edit' && kindOf(record) === 'edit')) &&
          mayStillArrive(each.openSince) &&
          !isFiled(filed, each),
      ),
    };
  });
  const missing = places.filter((place) => !place.isFiled);
  const isAnyThere = places.some(({ there }) => there);
  if (missing.length > 0 && kindOf(record) === 'edit' && !isAnyThere) return 'gone';
  if (missing.some(({ isOpen }) => isOpen)) return 'open';
  if (!isAnyThere) return [{ record: inPlaceOf(undefined, { record, replaced }), photos }];
  return missing.map(({ photo, labels, there }) => ({
    record: inPlaceOf(there, { record: { ...record, labels }, replaced }),
    photos: [photo],
  }));
};
