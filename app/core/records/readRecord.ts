import { isRecord } from '@/platform/outside/shared/records';

export { isRecord, readJson } from '@/platform/outside/shared/records';

export type UnknownRecord = Readonly<Record<string, unknown>>;

/** The field of a reply, or nothing when the reply is no record. */
export const fieldOf = (value: unknown, name: string): unknown =>
  isRecord(value) ? value[name] : undefined;

/** The elements that pass the check, in their order; none when the value is no list. */
export const listOf = <Item>(
  value: unknown,
  isItem: (item: unknown) => item is Item,
): readonly Item[] => (Array.isArray(value) ? value.filter(isItem) : []);

export const isText = (value: unknown) => typeof value === 'string';

export const textOr = <Default>(value: unknown, otherwise: Default): string | Default =>
  typeof value === 'string' ? value : otherwise;

export const numberOr = <Default>(value: unknown, otherwise: Default): number | Default =>
  typeof value === 'number' ? value : otherwise;
