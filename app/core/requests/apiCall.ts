import { Logger } from '@/core/logging/Logger';
import { SentryService } from '@/core/logging/SentryService';
import { Storage } from '@/core/storage/Storage';
import dayjs from '@/localization/dayjs';
import { translations } from '@/localization/translations';

import { ShowNotification } from './ShowNotification';
import { errorCodeOf, errorMessageOf, errorRecordOf } from './errorRecord';
import type { ErrorRecord } from './errorRecord';
import { loggableAddress } from './httpClient';
import { refreshSession } from './session/refreshSession';
import { payloadOf, sendRequest } from './sendRequest';
import { hasLeftSession } from './session/sessionCount';
import { handleSessionExpire } from './session/sessionEnd';
import type { ApiRequest, ExtraPayload, Failure, Outcome } from './sendRequest';

export type { ApiRequest, ExtraPayload } from './sendRequest';
export { isErrorRecord } from './errorRecord';
export type { ErrorRecord } from './errorRecord';

/** The body as it was read, an error record where the request asks for one, or nothing. */
export type Answer<Body> = Body | ErrorRecord | undefined;

type FailedOutcome = Extract<Outcome, { kind: 'failed' }>;

export const getErrorMessage = (
  messages: ExtraPayload['messages'],
  serverMessage = '',
  status?: number,
) => {
  const generic = translations.something_went_wrong_title;
  const title = (status !== undefined && messages[status]) || serverMessage || generic;
  return {
    title,
    description: title === generic ? translations.something_went_wrong_description : '',
  };
};

/** The support team reads these times in their own zone. */
const supportTime = (date: Date) =>
  dayjs(date).locale('en').utcOffset('+05:30').format('YYYY-MM-DD hh:mm:ss a');

/** Uploads and aligner switches must not get lost unseen. */
const reportFailure = (request: ApiRequest, { address, startedAt, failure }: FailedOutcome) => {
  const where = loggableAddress(address);
  if (!request.isMultipart && !where.includes('/switch-aligner')) return;
  SentryService.addBreadcrumb(
    'API failure',
    `API - ${where}, Start Time - ${supportTime(startedAt)}, End Time - ${supportTime(new Date())}`,
  );
  const reason = `${failure.status ?? 'no answer'} ${errorMessageOf(failure.body)}`.trim();
  Logger.error(new Error(`${request.API_CALL.method} ${where}: ${reason}`), 'Error on calling API');
};

const showFailure = (request: ApiRequest, outcome: FailedOutcome) => {
  const { messages, isShowNotification } = payloadOf(request);
  const { status, body } = outcome.failure;
  const code = errorCodeOf(body);
  if (code === 'CART_ITEM_QUANTITY_EXCEEDED') {
    ShowNotification({
      title: translations.item_quantity_reached,
      description: translations.item_quantity_reached_content,
    });
    return;
  }
  reportFailure(request, outcome);
  if (isShowNotification || code === 'ERROR_FOUND')
    ShowNotification(getErrorMessage(messages, errorMessageOf(body), status));
};

/** What an answer says about the token it was sent with. */
const verdictOf = ({ status, body }: Failure): 'expired' | 'denied' | 'refused' | undefined => {
  const message = errorMessageOf(body);
  if (status === 403) return message === 'Forbidden resource' ? 'refused' : undefined;
  if (status !== 401) return undefined;
  if (message === 'The incoming token has expired') return 'expired';
  return message === 'access denied' ? 'denied' : 'refused';
};

/** The alert of a silent request, for a caller that first had to see whether its work was done after all. */
export const showHeldFailure = ({ statusCode: status, details: body }: ErrorRecord) => {
  const wasTold =
    verdictOf({ status, body }) !== undefined ||
    ['ERROR_FOUND', 'CART_ITEM_QUANTITY_EXCEEDED'].includes(errorCodeOf(body));
  if (!wasTold) ShowNotification(getErrorMessage({}, errorMessageOf(body), status));
};

const perform = async (request: ApiRequest, mayRefresh: boolean): Promise<Outcome> => {
  const outcome = await sendRequest(request);
  if (outcome.kind !== 'failed') return outcome;

  const verdict = request.isOutsideSession ? undefined : verdictOf(outcome.failure);
  if (!verdict) {
    showFailure(request, outcome);
    return outcome;
  }

  // While this request was under way, another may have renewed the session or ended it.
  const storedToken = await Storage._retrieveUserToken();
  const isCurrent = outcome.sentToken === storedToken;
  if (verdict === 'expired') {
    if (!isCurrent) return storedToken ? perform(request, mayRefresh) : outcome;
    const refresh = mayRefresh ? await refreshSession() : undefined;
    if (refresh?.kind === 'renewed')
      return (await Storage._retrieveUserToken()) ? perform(request, false) : outcome;
    if (refresh?.kind === 'failed') {
      const unanswered: FailedOutcome = { ...outcome, failure: refresh.failure };
      showFailure(request, unanswered);
      return unanswered;
    }
  }
  // What was on its way to being sent when a session ended goes out without a token: that end is known.
  const hasEnded = storedToken === null && hasLeftSession();
  // Not waited for: the caller goes on while the session ends.
  if (isCurrent && !hasEnded) void handleSessionExpire(payloadOf(request), verdict !== 'denied');
  return outcome;
};

/**
 * Sends a request to the back-end and never throws. `read` checks the body that came and gives it
 * its type; without one the body stays unknown.
 */
export function apiCall(request: ApiRequest): Promise<unknown>;
export function apiCall<Body>(
  request: ApiRequest,
  read: (body: unknown) => Body,
): Promise<Answer<Body>>;
export async function apiCall(request: ApiRequest, read = (body: unknown) => body) {
  const { messages, dispatchError } = payloadOf(request);
  const outcome = await perform(request, true);
  if (outcome.kind === 'failed') return dispatchError ? errorRecordOf(outcome.failure) : undefined;
  if (outcome.kind === 'accepted') return undefined;
  if (messages[200]) ShowNotification({ title: messages[200] });
  return read(outcome.body);
}
