import { Logger } from '@/core/logging/Logger';
import { SentryService } from '@/core/logging/SentryService';
import { showMessage } from '@/core/messages/showMessage';
import dayjs, { englishDate } from '@/localization/dayjs';
import { translations } from '@/localization/translations';
import { getNetworkState } from '@/platform/device/networkState';

import { isRepeated } from './failedLoads';
import { errorCodeOf, errorMessageOf, errorRecordOf } from './errorRecord';
import type { ErrorRecord } from './errorRecord';
import { loggableAddress } from './httpClient';
import { refreshSession, takeNewerToken } from './session/refreshSession';
import { payloadOf, sendRequest } from './sendRequest';
import { currentSession, currentToken, hasLeftSession } from './session/session';
import { handleSessionExpire } from './session/sessionEnd';
import type { ApiRequest, ExtraPayload, Failure, Outcome } from './sendRequest';

export type { ApiRequest, ExtraPayload } from './sendRequest';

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
  englishDate(dayjs(date).utcOffset('+05:30'), 'YYYY-MM-DD hh:mm:ss a');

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

const isOffline = async () => {
  const network = await getNetworkState().catch(() => undefined);
  return network?.isConnected === false;
};

const showFailure = (request: ApiRequest, outcome: FailedOutcome) => {
  const { messages, isShowNotification } = payloadOf(request);
  const { status, body } = outcome.failure;
  const code = errorCodeOf(body);
  if (code === 'CART_ITEM_QUANTITY_EXCEEDED') {
    showMessage({
      title: translations.item_quantity_reached,
      description: translations.item_quantity_reached_content,
    });
    return;
  }
  reportFailure(request, outcome);
  if (!isShowNotification && code !== 'ERROR_FOUND') return;
  const show = () => showMessage(getErrorMessage(messages, errorMessageOf(body), status));
  const isUnansweredLoad = request.API_CALL.method === 'GET' && status === undefined;
  if (!isUnansweredLoad) return show();
  // While there is no connection, the page that covers the app says so, and loads are repeated after it.
  void isOffline().then((isTold) => isTold || show());
};

/** What an answer says about the token it was sent with. */
const verdictOf = ({ status, body }: Failure): 'expired' | 'denied' | 'refused' | undefined => {
  const message = errorMessageOf(body);
  if (status === 403) return message === 'Forbidden resource' ? 'refused' : undefined;
  if (status !== 401) return undefined;
  if (message === 'The incoming token has expired') return 'expired';
  return message === 'access denied' ? 'denied' : 'refused';
};

/** Whether it was the session that was refused, which says nothing of what was asked for. */
export const isAboutSession = ({ statusCode: status, details: body }: ErrorRecord) =>
  verdictOf({ status, body }) !== undefined;

/** The alert of a silent request, for a caller that first had to see whether its work was done after all. */
export const showHeldFailure = (failure: ErrorRecord) => {
  const { statusCode: status, details: body } = failure;
  const wasTold =
    isAboutSession(failure) ||
    ['ERROR_FOUND', 'CART_ITEM_QUANTITY_EXCEEDED'].includes(errorCodeOf(body));
  if (!wasTold) showMessage(getErrorMessage({}, errorMessageOf(body), status));
};

const perform = async (
  request: ApiRequest,
  session: number,
  mayRefresh = true,
): Promise<Outcome> => {
  const outcome = await sendRequest(request, session);
  if (outcome.kind !== 'failed') return outcome;

  const verdict = request.isOutsideSession ? undefined : verdictOf(outcome.failure);
  if (!verdict) {
    showFailure(request, outcome);
    return outcome;
  }

  // A guest has no session to end, and what is stored may be somebody's whose keychain could not be read.
  if (outcome.sentToken === null) {
    // What goes out after a session has ended is refused too: that end is known.
    if (!hasLeftSession()) showFailure(request, outcome);
    return outcome;
  }

  if (verdict === 'expired') {
    // While this request was under way, another may have renewed the token.
    if (outcome.sentToken !== currentToken()) return perform(request, session, mayRefresh);
    const refresh = mayRefresh ? await refreshSession() : undefined;
    if (session !== currentSession()) return { ...outcome, kind: 'nothing' };
    if (refresh?.kind === 'renewed') return perform(request, session, false);
    if (refresh?.kind === 'renewed elsewhere') return perform(request, session);
    if (refresh?.kind === 'failed') {
      const unanswered: FailedOutcome = { ...outcome, failure: refresh.failure };
      showFailure(request, unanswered);
      return unanswered;
    }
  }
  if (session !== currentSession()) return outcome;
  // In another window the person may have signed out, and in again.
  if (outcome.sentToken !== currentToken() || (await takeNewerToken()))
    return perform(request, session, mayRefresh);
  // Whoever asked goes on once the person is signed out, and sees by the session that no more is to be said.
  if (!request.isSignOut && session === currentSession())
    await handleSessionExpire(payloadOf(request), verdict !== 'denied');
  return outcome;
};

/**
 * Sends a request to the back-end and never throws. `read` checks the body that came and gives it
 * its type; without one the body stays unknown. A change that was accepted without a word has an empty
 * record for a body, and a question that brought no record has nothing.
 */
export function apiCall(request: ApiRequest): Promise<unknown>;
export function apiCall<Body>(
  request: ApiRequest,
  read: (body: unknown) => Body,
): Promise<Answer<Body>>;
export async function apiCall(given: ApiRequest, read = (body: unknown) => body) {
  const request = isRepeated()
    ? { ...given, extraPayload: { ...payloadOf(given), isShowNotification: false } }
    : given;
  const { messages, dispatchError } = payloadOf(request);
  const outcome = await perform(request, currentSession());
  if (outcome.kind === 'failed') return dispatchError ? errorRecordOf(outcome.failure) : undefined;
  if (outcome.kind === 'nothing') return undefined;
  if (messages[200]) showMessage({ title: messages[200] });
  return read(outcome.kind === 'done' ? outcome.body : {});
}
