import { Logger } from '@/core/logging/Logger';

import { isAboutSession } from './apiCall';
import type { Answer } from './apiCall';
import { isErrorRecord, isRefusal } from './errorRecord';
import type { ErrorRecord } from './errorRecord';

/** Only a body is success: nothing also comes of a request that failed, or was never sent. */
export const isBody = <Body>(answer: Answer<Body>): answer is Body =>
  answer !== undefined && !isErrorRecord(answer);

/** The server has said no. After any other failure its work may be done. */
export const isRefused = (answer: unknown) => isErrorRecord(answer) && isRefusal(answer.statusCode);

/** It was what was asked for that the server has refused, and not the session, which says nothing of it. */
export const isTurnedDown = (answer: unknown): answer is ErrorRecord =>
  isErrorRecord(answer) && isRefused(answer) && !isAboutSession(answer);

/**
 * What a record that was asked for tells: "gone" where the server has it no more, or not for this person, and
 * nothing where it could not be had.
 */
export const toldBy = <Body extends object, Told>(
  answer: Answer<Body | undefined>,
  tell: (body: Body) => Told,
) => {
  if (answer && isBody(answer)) return tell(answer);
  return isTurnedDown(answer) ? ('gone' as const) : undefined;
};

/** What throws is reported and gives nothing, so that no screen is left waiting. */
export const answerOf = async <Result>(step: () => Result | Promise<Result>) => {
  try {
    return await step();
  } catch (error) {
    Logger.error(error, 'A request failed in the app itself');
    return undefined;
  }
};
