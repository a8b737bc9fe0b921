import { Logger } from '@/core/logging/Logger';

import type { Answer } from './apiCall';
import { isErrorRecord } from './errorRecord';

/** Only a body is success: nothing also comes of a request that failed, or was never sent. */
export const isBody = <Body>(answer: Answer<Body>): answer is Body =>
  answer !== undefined && !isErrorRecord(answer);

/** The server has looked at the request and said no. After any other failure its work may be done. */
export const isRefused = (answer: unknown) => {
  const status = isErrorRecord(answer) ? (answer.statusCode ?? 0) : 0;
  return status >= 400 && status < 500 && status !== 408 && status !== 429;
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
