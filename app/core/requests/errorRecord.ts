import { fieldOf, isRecord, textOr } from '@/core/records/readRecord';

import type { Failure } from './sendRequest';

/** What the services send with a failure; none of it is sure to be there. */
type ErrorDetails = Readonly<Record<string, unknown>>;

export type ErrorRecord = {
  error: true;
  /** The body of the answer; absent where none came. */
  details?: ErrorDetails;
  statusCode?: number;
};

export const isErrorRecord = (answer: unknown): answer is ErrorRecord =>
  isRecord(answer) && answer.error === true;

/** The server has looked at the request and said no: too many of them, and its own trouble, refuse nothing. */
export const isRefusal = (status = 0) =>
  status >= 400 && status < 500 && status !== 408 && status !== 429;

export const errorRecordOf = ({ status, body }: Failure): ErrorRecord => ({
  error: true,
  ...(isRecord(body) && { details: body }),
  ...(status !== undefined && { statusCode: status }),
});

const firstText = (value: unknown) => textOr(Array.isArray(value) ? value[0] : value, '');

/** The server's own words, of a list the first; empty where it sent none. */
export const errorMessageOf = (details: unknown): string =>
  firstText(fieldOf(details, 'message')) ||
  firstText(fieldOf(fieldOf(details, 'error'), 'message'));

export const errorCodeOf = (details: unknown): string =>
  textOr(fieldOf(fieldOf(details, 'error'), 'code'), '') ||
  textOr(fieldOf(fieldOf(details, 'errors'), 'errorCode'), '');
