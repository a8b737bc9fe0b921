import { Logger } from '@/core/logging/Logger';

import type { Answer } from './apiCall';
import { isErrorRecord, isRefusal } from './errorRecord';

/** Only a body is success: nothing also comes of a request that failed, or was never sent. */
export const isBody = <Body>(answer: Answer<Body>): answer is Body =>
  answer !== undefined && !isErrorRecord(answer);

/** The server has said no. After any other failure its work may be done. */
export const isRefused = (answer: unknown) => isErrorRecord(answer) && isRefusal(answer.statusCode);

/** What throws is reported and gives nothing, so that no screen is left waiting. */
export const answerOf = async <Result>(step: () => Result | Promise<Result>) => {
  try {
    return await step();
  } catch (error) {
    Logger.error(error, 'A request failed in the app itself');
    return undefined;
  }
};
