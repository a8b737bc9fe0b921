import { AppConfig } from '@/core/config/AppConfig';
import { writeError } from '@/core/logging/developerConsole';

import { amountOr, isRecord } from './readRecord';

/** Gives what a service sent as its type has it, or nothing where it is something else. */
export type Read<Value> = (sent: unknown) => Value | undefined;

// Some services write as a number what others write as a text.
export const text: Read<string> = (sent) =>
  typeof sent === 'string' || typeof sent === 'number' ? String(sent) : undefined;

/** A moment that the service keeps in UTC, whether or not it says so. Without a zone, it would be read as the phone's. */
export const utcMoment: Read<string> = (sent) => {
  const moment = text(sent);
  return moment?.replace(/[T ](\d\d:\d\d(:[\d.]+)?)$/, 'T$1Z');
};

export const number: Read<number> = (sent) => amountOr(sent, undefined);

const flags = new Map([
  ['true', true],
  ['1', true],
  ['false', false],
  ['0', false],
]);

/** Some services write it as their database holds it, and others as a text. */
export const flag: Read<boolean> = (sent) =>
  typeof sent === 'boolean' ? sent : flags.get(String(sent).toLowerCase());

/** Whatever it is: only whether it is there counts, or its reader comes later. */
export const anything: Read<unknown> = (sent) => sent;

export const eitherOf =
  <One, Other>(one: Read<One>, other: Read<Other>): Read<One | Other> =>
  (sent) =>
    one(sent) ?? other(sent);

/** An amount for people to read, as it was written. */
export const amount = eitherOf<string, number>(
  (sent) => (typeof sent === 'string' ? sent : undefined),
  number,
);

/** One of a closed list; a word that the app doesn't know counts as missing. */
export const oneOf =
  <Word extends string>(words: readonly Word[]): Read<Word> =>
  (sent) =>
    words.find((word) => word === sent);

/** What the server names itself, each entry of one kind. */
export const tableReader =
  <Value>(read: Read<Value>): Read<Readonly<Record<string, Value | undefined>>> =>
  (sent) =>
    isRecord(sent)
      ? Object.fromEntries(Object.entries(sent).map(([name, value]) => [name, read(value)]))
      : undefined;

/** The elements that can be read, in their order. */
export const listReader =
  <Item>(read: Read<Item>): Read<readonly Item[]> =>
  (sent) =>
    Array.isArray(sent)
      ? sent.map(read).filter((item): item is Awaited<Item> => item !== undefined)
      : undefined;

/** The elements that can be read; none when the value is no list. */
export const readList = <Item>(sent: unknown, read: Read<Item>): readonly Item[] =>
  listReader(read)(sent) ?? [];

type Needed<Value> = { needed: Read<Value>; otherwise?: Value };

/** A record without this field is none, unless something stands in for it. */
export const needed = <Value>(read: Read<Value>, otherwise?: Value): Needed<Value> => ({
  needed: read,
  otherwise,
});

type Fields = Readonly<Record<string, Read<unknown> | Needed<unknown>>>;
type ValueOf<Field> =
  Field extends Needed<infer Value> ? Value : Field extends Read<infer Value> ? Value : never;

/** The record that these fields make. Those that are not needed may be missing. */
export type RecordOf<Known extends Fields> = {
  readonly [Name in keyof Known as Known[Name] extends Needed<unknown> ? Name : never]: ValueOf<
    Known[Name]
  >;
} & {
  readonly [Name in keyof Known as Known[Name] extends Needed<unknown> ? never : Name]?: ValueOf<
    Known[Name]
  >;
};

/**
 * Reads a record field by field. A field of another type counts as missing, so that what is drawn and reckoned
 * with is what its type says. Fields that the app doesn't know stay as they are.
 */
export const recordReader = <Known extends Fields>(
  name: string,
  fields: Known,
): Read<RecordOf<Known>> => {
  const readers = Object.entries(fields).map(([field, how]) =>
    typeof how === 'function'
      ? { field, read: how, otherwise: undefined, isNeeded: false }
      : {
          field,
          read: how.needed,
          otherwise: how.otherwise,
          isNeeded: how.otherwise === undefined,
        },
  );
  const needs = readers.filter(({ isNeeded }) => isNeeded);
  const isKnown = (item: object): item is RecordOf<Known> =>
    needs.every(({ field }) => Reflect.get(item, field) !== undefined);
  return (sent) => {
    if (!isRecord(sent)) return undefined;
    const item = { ...sent };
    for (const { field, read, otherwise, isNeeded } of readers) {
      const value = sent[field] ?? undefined;
      if (value === undefined && !isNeeded) {
        // Never deleted: a browser is slow with records from which something was.
        if (sent[field] === null || otherwise !== undefined) item[field] = otherwise;
        continue;
      }
      const known = read(value);
      if (known === undefined && AppConfig.DEBUG)
        writeError(`${name}.${field} is not what its type says:`, value);
      item[field] = known ?? otherwise;
    }
    return isKnown(item) ? item : undefined;
  };
};

export type RecordIn<Reader extends Read<unknown>> = NonNullable<ReturnType<Reader>>;
