/**
 * The services write some ids as numbers and others as texts, and may take them back no other way: records hold them
 * as they came. `sameId` compares them.
 */
export type Id = string | number;

export const isId = (value: unknown): value is Id =>
  typeof value === 'number' || (typeof value === 'string' && value !== '');

/** For what is found by its id, for routes and for owners: a text, however a service writes it. */
export const idText = (value: unknown) => (isId(value) ? String(value) : undefined);

/** The value, where it is an id. */
export const idIn = (value: unknown) => (isId(value) ? value : undefined);

/** One service may write as a number what another writes as a text. */
export const sameId = (one: Id | undefined, other: Id | undefined) =>
  one !== undefined && other !== undefined && String(one) === String(other);
