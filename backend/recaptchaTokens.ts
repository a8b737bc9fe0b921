import { randomBytes } from 'node:crypto';

import { now } from './clock';
import { onReset } from './service';

/** Milliseconds for which a token can be used. */
export const tokenLifetime = 120_000;

const issued = new Map<string, number>();
onReset(() => issued.clear());

export const issueRecaptchaToken = () => {
  const token = randomBytes(24).toString('base64url');
  issued.set(token, now());
  return token;
};

/** A token counts once. */
export const spendRecaptchaToken = (token: unknown) => {
  const issuedAt = issued.get(String(token)) ?? 0;
  issued.delete(String(token));
  return now() - issuedAt < tokenLifetime;
};
