/** The services write some ids as numbers and others as texts; the app only hands them on. */
export type Id = string | number;

export const isId = (value: unknown): value is Id =>
  typeof value === 'number' || (typeof value === 'string' && value !== '');

/** For what is found by its id, and for routes: a text, however a service writes it. */
export const idText = (value: unknown) => (isId(value) ? String(value) : undefined);

/** The value, where it is an id. */
export const idIn = (value: unknown) => (isId(value) ? value : undefined);

/** One service may write as a number what another writes as a text. */
export const sameId = (one: Id | undefined, other: Id | undefined) =>
  one !== undefined && other !== undefined && String(one) === String(other);
