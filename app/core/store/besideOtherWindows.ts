import { fieldOf, isRecord, listOf, readJson, textOr } from '@/core/records/readRecord';
import type { UnknownRecord } from '@/core/records/readRecord';

const recordIn = (text: unknown): UnknownRecord => {
  const value = readJson(textOr(text, ''), null);
  return isRecord(value) ? value : {};
};

const slicesIn = (saved: string): Readonly<Record<string, UnknownRecord>> =>
  Object.fromEntries(
    Object.entries(recordIn(saved)).map(([name, slice]) => [name, recordIn(slice)]),
  );

const ownerOf = ({ auth }: UnknownRecord) => fieldOf(fieldOf(auth, 'user'), 'id');

const merge = (here: UnknownRecord, before: UnknownRecord = {}, there: UnknownRecord = {}) => {
  const changes = Object.keys({ ...before, ...here })
    .filter((name) => JSON.stringify(here[name]) !== JSON.stringify(before[name]))
    .map((name) => [name, here[name]]);
  return { ...there, ...Object.fromEntries(changes) };
};

const unsentIn = ({ unsent }: UnknownRecord = {}): UnknownRecord =>
  Object.fromEntries(
    listOf(unsent, isRecord).map((each) => [
      JSON.stringify([each.photo, each.treatmentId, each.aligner]),
      each,
    ]),
  );

/**
 * The browser's windows save to one entry, and each knows of its own photos alone. So only what has changed `here`
 * since `before` goes into what is `there`: written whole, it would forget a photo that waits in another window.
 */
export const besideOtherWindows = (here: string, before: string, there: string) => {
  const [ours, last, theirs] = [slicesIn(here), slicesIn(before), slicesIn(there)];
  if (ownerOf(ours) !== ownerOf(theirs))
    // Whoever is just signing in here may be the very person whose it is: their profile will tell.
    return ownerOf(ours) || ownerOf(last) ? here : there;
  const slices = Object.entries(ours).map(([name, slice]) => {
    const merged = merge(slice, last[name], theirs[name]);
    // Both windows may have photos in this list, so each of them is a change of its own.
    const unsent = merge(unsentIn(slice), unsentIn(last[name]), unsentIn(theirs[name]));
    if (merged.unsent) merged.unsent = Object.values(unsent).filter(isRecord);
    return [name, JSON.stringify(merged)];
  });
  return JSON.stringify(Object.fromEntries(slices));
};
