import { randomInt } from 'node:crypto';

import { now } from './clock';
import { deliverCode } from './messages';
import { onReset } from './service';

const minute = 60_000;
const codeLifetime = 10 * minute;
const mostCodesAMinute = 10;
const mostWrongTries = 5;

type Recipient = { code: string | undefined; sentAt: number[]; wrongTries: number[] };

const recipients = new Map<string, Recipient>();
onReset(() => recipients.clear());

const recipient = (purpose: string, to: string): Recipient => {
  const key = `${purpose}|${to}`;
  const known = recipients.get(key) ?? { code: undefined, sentAt: [], wrongTries: [] };
  recipients.set(key, known);
  const lately = (time: number) => now() - time < minute;
  known.wrongTries = known.wrongTries.filter(lately);
  return known;
};

/** Sends a new 5-digit code, which replaces the one before; false when too many were asked for. */
export const sendOneTimePassword = (purpose: string, to: string) => {
  const known = recipient(purpose, to);
  if (known.sentAt.filter((time) => now() - time < minute).length >= mostCodesAMinute) return false;
  known.code = String(randomInt(100_000)).padStart(5, '0');
  known.sentAt.push(now());
  deliverCode(to, purpose, known.code);
  return true;
};

/** A right code works once, and for ten minutes. */
export const checkOneTimePassword = (purpose: string, to: string, code: unknown) => {
  const known = recipient(purpose, to);
  if (known.wrongTries.length >= mostWrongTries) return 'tooMany';
  const fresh = now() - (known.sentAt.at(-1) ?? 0) < codeLifetime;
  if (known.code === undefined || known.code !== code || !fresh) {
    known.wrongTries.push(now());
    return 'wrong';
  }
  recipients.delete(`${purpose}|${to}`);
  return 'right';
};
