import { randomUUID } from 'node:crypto';

import { personById } from './people';
import type { Person } from './people';
import { onReset } from './service';

const tokens = new Map<string, string>();
onReset(() => tokens.clear());

/** What the app's back-end gives a signed-in person to prove at the messenger who they are. */
export const issueMessengerToken = (person: Person) => {
  const token = randomUUID();
  tokens.set(token, person.id);
  return token;
};

export const personWithMessengerToken = (token: unknown) =>
  typeof token === 'string' ? personById(tokens.get(token) ?? '') : undefined;
