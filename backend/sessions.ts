import { randomUUID } from 'node:crypto';

import { personById } from './people';
import type { Person } from './people';
import { onReset, refuse } from './service';
import type { Call, Handler } from './service';

type Session = { personId: string; refreshToken: string | undefined };

/** A session has had several id tokens once it was refreshed; each is good until it expires. */
const idTokens = new Map<string, { session: Session; expired: boolean }>();
onReset(() => idTokens.clear());

const issueTokens = (session: Session) => {
  const idToken = randomUUID();
  const refreshToken = randomUUID();
  session.refreshToken = refreshToken;
  idTokens.set(idToken, { session, expired: false });
  return { idToken, refreshToken };
};

export const startSession = (person: Person) =>
  issueTokens({ personId: person.id, refreshToken: undefined });

const bearerOf = (call: Call) => (call.headers.authorization ?? '').replace('Bearer ', '');

/** The person whose token came with the request; refuses the request where none did. */
export const personOf = (call: Call): Person => {
  const token = idTokens.get(bearerOf(call));
  if (token?.expired) refuse(401, 'The incoming token has expired');
  const person = token && personById(token.session.personId);
  return person ?? refuse(401, 'Unauthorized');
};

/** A handler that answers signed-in people only. */
export const signedIn =
  (handle: (person: Person, call: Call) => ReturnType<Handler>): Handler =>
  (call) =>
    handle(personOf(call), call);

export const endSession = (call: Call) => {
  const ended = idTokens.get(bearerOf(call))?.session;
  idTokens.forEach(({ session }, token) => session === ended && idTokens.delete(token));
};

export const expireSessions = () =>
  idTokens.forEach((token) => {
    token.expired = true;
  });

export const forgetRefreshTokens = () =>
  idTokens.forEach(({ session }) => {
    session.refreshToken = undefined;
  });

/** Each refresh token works once: the answer brings the next one. */
export const renewSession = (refreshToken: unknown) => {
  const found =
    typeof refreshToken === 'string' &&
    [...idTokens.values()].find(({ session }) => session.refreshToken === refreshToken);
  return found ? issueTokens(found.session) : refuse(400, 'Invalid refresh token');
};
