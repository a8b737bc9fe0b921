import { isRecord } from '@/platform/shared/records';

export { isRecord, readJson } from '@/platform/shared/records';

export type UnknownRecord = Readonly<Record<string, unknown>>;

/** The field of a reply, or nothing when the reply is no record. */
export const fieldOf = (value: unknown, name: string): unknown =>
  isRecord(value) ? value[name] : undefined;

/**
 * A reply without the fields that are null: some services write so what others leave out, and to the app
 * it is the same. Elements of a list keep their places.
 */
export const withoutNulls = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withoutNulls);
  if (!isRecord(value)) return value;
  const fields = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)]));
};

/** The elements that pass the check, in their order; none when the value is no list. */
export const listOf = <Item>(
  value: unknown,
  isItem: (item: unknown) => item is Item,
): readonly Item[] => (Array.isArray(value) ? value.filter(isItem) : []);

export const isText = (value: unknown) => typeof value === 'string';

export const textOr = <Default>(value: unknown, otherwise: Default): string | Default =>
  typeof value === 'string' ? value : otherwise;

/** Any number of a service's: some write it as a text. */
export const amountOr = <Default>(value: unknown, otherwise: Default): number | Default => {
  const amount = isText(value) && value.trim() !== '' ? Number(value) : value;
  return typeof amount === 'number' && Number.isFinite(amount) ? amount : otherwise;
};
