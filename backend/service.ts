import type { Person } from './people';

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** One request as a handler sees it. */
export type Call = {
  method: string;
  path: string;
  /** What stood in the place of ":name" or "*name" in the route's path. */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string | undefined>;
  /** JSON as a value, a multipart form as FormData, anything else as bytes. */
  body: unknown;
  /** The body as it came, for services that check a signature over it. */
  rawBody: Buffer;
  /** The address under which the caller reached this server, for addresses in a reply. */
  address: string;
};

export type Reply = {
  /** 200 where none is given. */
  status?: number;
  /** Sent as JSON, "{backend}" in it as this server's address; a Buffer or text goes out as it is. */
  body?: unknown;
  headers?: Record<string, string>;
};

export type Handler = (call: Call) => Reply | Promise<Reply>;

/**
 * One file in services/ is one service: it exports `service`, and the server finds it by itself.
 * A path is the whole path after the server's address: "GET /ums/v1/users/:id". Where two routes
 * fit, the one with the plain word wins over ":id", and ":id" over a last "*rest", which takes
 * everything that follows.
 */
export type Service = { routes: Partial<Record<`${Method} /${string}`, Handler>> };

/** Ends the request with this status, as the real services do: { message } or { error: { code } }. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: unknown,
  ) {
    super(`refused with ${status}`);
  }
}

export const refuse = (status: number, message: string, code?: string): never => {
  throw new Refusal(status, code ? { message, error: { code, message } } : { message });
};

/** What a JSON body holds under these names, or nothing where it holds no record. */
export const fieldsOf = (body: unknown): Record<string, unknown> =>
  typeof body === 'object' && body !== null && !(body instanceof FormData)
    ? Object.fromEntries(Object.entries(body))
    : {};

type Memory = { clear: () => void; make?: (person: Person) => void };
const memories: Memory[] = [];

/** A value a person: made when first asked for, forgotten when the back-end is reset. */
export const perPerson = <Value>(initial: (person: Person) => Value) => {
  const values = new Map<string, { value: Value }>();
  const of = (person: Person): Value => {
    const held = values.get(person.id) ?? { value: initial(person) };
    values.set(person.id, held);
    return held.value;
  };
  memories.push({ clear: () => values.clear(), make: of });
  return { of, set: (person: Person, value: Value) => values.set(person.id, { value }) };
};

/** Makes what nobody has asked for yet: its dates count from the day on which it is made. */
export const makeEverythingOf = (person: Person) => memories.forEach(({ make }) => make?.(person));

/** Runs when the back-end is put back to how it started. */
export const onReset = (clear: () => void) => memories.push({ clear });

export const forgetEverything = () => memories.forEach((memory) => memory.clear());
