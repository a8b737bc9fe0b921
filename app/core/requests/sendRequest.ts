import { AppConfig } from '@/core/config/AppConfig';
import type { ServiceName } from '@/core/config/AppConfig';
import { Logger } from '@/core/logging/Logger';
import { withoutNulls } from '@/core/records/readRecord';
import { nextMoment, overtakenBy } from '@/core/store/newestReply';
import { store } from '@/core/store/store';

import { getHeaders } from './getHeaders';
import { loggableAddress, sendHttp } from './httpClient';
import type { HttpAnswer, HttpMethod, QueryParams } from './httpClient';
import { createForm } from './createForm';
import { currentSession, currentToken } from './session/session';
import type { FormField } from './createForm';

export type ExtraPayload = {
  /** An alert's title by status: 200, or a failure's. */
  messages: Readonly<Record<number, string>>;
  /** Show an alert when the request fails. */
  isShowNotification: boolean;
  /** Give the caller an error record when the request fails, else nothing. */
  dispatchError: boolean;
  /** Anything more is for the reducers of the success and failure actions. */
  [field: string]: unknown;
};

type HttpPart = { method: HttpMethod; params?: QueryParams };

export type ApiRequest = {
  /** The path; what is put into it is encoded by the caller. */
  url: string;
  /** The actions that tell the store how the request goes. */
  TYPES?: { requestType?: string; successType?: string; failureType?: string };
  extraPayload?: ExtraPayload;
  /** Without one, the control panel's services answer. */
  service?: ServiceName;
  /** False: `url` follows the base address directly. */
  needExtention?: boolean;
  /** Sent instead of the standard headers. */
  headers?: Readonly<Record<string, string>>;
  /** Its headers carry no token, so a refusal says nothing about the session. */
  isOutsideSession?: boolean;
  /** Part of a sign-out: that the session is over already is told by the answer alone. */
  isSignOut?: boolean;
  urlType?: keyof typeof AppConfig.baseApiURL;
  /** The body that counts where the server says that there is none yet, by a 404 or an answer without a record. */
  ifNone?: unknown;
  /**
   * Its records are laid over those held: a field that is left out says nothing, and a null clears it. Elsewhere
   * both mean the same.
   */
  isLaidOver?: boolean;
  withCredentials?: boolean;
} & (
  | {
      isMultipart?: false;
      /** `data`: a text is sent as it is, anything else as JSON. */
      API_CALL: HttpPart & { data?: unknown };
    }
  | {
      isMultipart: true;
      /** `data`: the form's fields in their order; photos are read when they are sent. */
      API_CALL: HttpPart & { data: readonly FormField[] };
    }
);

const defaultPayload: ExtraPayload = {
  messages: {},
  isShowNotification: true,
  dispatchError: false,
};

/** No `status` and no `body` where no answer came. */
export type Failure = { status?: number; body?: unknown };

export type Outcome = { address: string; sentToken: string | null; startedAt: Date } & (
  | { kind: 'done'; body: unknown }
  /** The change is made, and the server says no more. */
  | { kind: 'accepted' }
  /** A question that was answered without a record, or whoever asked has left. */
  | { kind: 'nothing' }
  | { kind: 'failed'; failure: Failure }
);

export const payloadOf = (request: ApiRequest): ExtraPayload =>
  request.extraPayload ?? defaultPayload;

const addressOf = ({ url, service, needExtention = true, urlType = 'DEFAULT' }: ApiRequest) => {
  const prefix = (service && AppConfig.extensions[service]) ?? AppConfig.CP_API_ENDPOINT;
  return `${AppConfig.baseApiURL[urlType]}${needExtention ? prefix : ''}${url}`;
};

/** A page where a record should be comes from whoever stands in for the service while it is away. */
const isPage = ({ plainText }: HttpAnswer, isQuestion: boolean) =>
  plainText !== undefined && (isQuestion || plainText.trimStart().startsWith('<'));

const UNAVAILABLE = 503;

/**
 * A firewall, a rate limit, or a gateway without its service: what they refuse says nothing of the session, nor of what
 * was asked for. They send a page, or a text with the number. A 401 is about the session in any form: kept in one that
 * is over, nobody could even sign out.
 */
const isByStandIn = ({ status, plainText = '' }: HttpAnswer) =>
  [403, 404].includes(status) && /^\s*<|\b404\b/.test(plainText);

/** With a 404, the service itself sends a record, nothing or these words; any other text is its stand-in's. */
const saysNone = ({ status, body, plainText }: HttpAnswer) =>
  status === 404 ? !plainText || /^not found$/i.test(plainText.trim()) : status < 300 && !body;

/**
 * Sends a request once and tells the store; what a failure means for the session is not decided here.
 * A request belongs to the session it was made in: once its person has left, it is not sent, and its
 * answer counts no more.
 */
export const sendRequest = async (
  request: ApiRequest,
  session = currentSession(),
): Promise<Outcome> => {
  const { API_CALL, TYPES = {}, isMultipart = false, headers, withCredentials } = request;
  const extraPayload = payloadOf(request);
  const sentToken = currentToken();
  const facts = { address: addressOf(request), sentToken, startedAt: new Date() };
  const loggable = loggableAddress(facts.address);

  const isQuestion = API_CALL.method === 'GET';
  const sentAt = nextMoment();
  /** What was read is as old as the question; what was changed is as new as the answer. */
  const overtaken = (type?: string, hasFailed = false) => {
    const fields = overtakenBy(type, isQuestion ? sentAt : nextMoment(), hasFailed);
    return fields.length > 0 && { overtaken: fields };
  };

  /** A reducer that breaks is a fault to hear of, but no reason for the caller to break too. */
  const tellStore = (type: string | undefined, fields = {}) => {
    try {
      if (type) store.dispatch({ type, ...fields });
      return true;
    } catch (error) {
      Logger.error(error, 'The store failed on ' + type);
      return false;
    }
  };
  const isLate = () => session !== currentSession();
  const failed = (failure: Failure): Outcome => {
    if (isLate()) return { ...facts, kind: 'nothing' };
    Logger.log('error hitting api', loggable);
    tellStore(TYPES.failureType, { extraPayload, ...overtaken(TYPES.failureType, true) });
    return { ...facts, kind: 'failed', failure };
  };

  if (isLate()) return { ...facts, kind: 'nothing' };
  if (!tellStore(TYPES.requestType)) return failed({});
  let answer: HttpAnswer;
  try {
    answer = await sendHttp({
      method: API_CALL.method,
      url: facts.address,
      headers: headers ?? getHeaders(sentToken && `Bearer ${sentToken}`, isMultipart),
      params: API_CALL.params,
      body: request.isMultipart ? await createForm(request.API_CALL.data) : API_CALL.data,
      withCredentials,
    });
  } catch {
    return failed({});
  }
  if (isByStandIn(answer)) answer = { status: UNAVAILABLE, body: undefined };
  if (request.ifNone && saysNone(answer)) answer = { status: 200, body: request.ifNone };
  const { status } = answer;
  if (status < 200 || status > 299) return failed(answer);
  if (isLate()) return { ...facts, kind: 'nothing' };
  if (isPage(answer, isQuestion)) return failed({});
  const body = (request.isLaidOver ? answer.body : withoutNulls(answer.body)) ?? undefined;
  if (isQuestion && (status > 201 || body === undefined)) return { ...facts, kind: 'nothing' };
  // Also of a change that says no more: what was asked before it is out of date.
  const late = overtaken(TYPES.successType);
  if (status > 201) return { ...facts, kind: 'accepted' };
  if (!tellStore(TYPES.successType, { res: body, extraPayload, ...late })) return failed({});
  Logger.log('data for api', loggable);
  return body === undefined ? { ...facts, kind: 'accepted' } : { ...facts, kind: 'done', body };
};
