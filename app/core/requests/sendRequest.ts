import { AppConfig } from '@/core/config/AppConfig';
import type { ServiceName } from '@/core/config/AppConfig';
import { Logger } from '@/core/logging/Logger';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';

import { getHeaders } from './getHeaders';
import { loggableAddress, sendHttp } from './httpClient';
import type { HttpAnswer, HttpMethod, QueryParams } from './httpClient';
import { createForm } from './createForm';
import { currentSession } from './session/sessionCount';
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
  urlType?: keyof typeof AppConfig.baseApiURL;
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
  /** Nothing to hand on: the status promises no body, or the person who asked has left. */
  | { kind: 'accepted' }
  | { kind: 'failed'; failure: Failure }
);

export const payloadOf = (request: ApiRequest): ExtraPayload =>
  request.extraPayload ?? defaultPayload;

const addressOf = ({ url, service, needExtention = true, urlType = 'DEFAULT' }: ApiRequest) => {
  const prefix = (service && AppConfig.extensions[service]) ?? AppConfig.CP_API_ENDPOINT;
  return `${AppConfig.baseApiURL[urlType]}${needExtention ? prefix : ''}${url}`;
};

/** Sends a request once and tells the store; what a failure means for the session is not decided here. */
export const sendRequest = async (request: ApiRequest): Promise<Outcome> => {
  const { API_CALL, TYPES = {}, isMultipart = false, headers, withCredentials } = request;
  const extraPayload = payloadOf(request);
  const session = currentSession();
  const sentToken = await Storage._retrieveUserToken();
  const facts = { address: addressOf(request), sentToken, startedAt: new Date() };
  const loggable = loggableAddress(facts.address);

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
  const failed = (failure: Failure): Outcome => {
    Logger.log('error hitting api', loggable);
    tellStore(TYPES.failureType, { extraPayload });
    return { ...facts, kind: 'failed', failure };
  };

  if (!tellStore(TYPES.requestType)) return failed({});
  let answer: HttpAnswer;
  try {
    answer = await sendHttp({
      method: API_CALL.method,
      url: facts.address,
      headers: headers ?? getHeaders(sentToken, isMultipart),
      params: API_CALL.params,
      body: request.isMultipart ? await createForm(request.API_CALL.data) : API_CALL.data,
      withCredentials,
    });
  } catch {
    return failed({});
  }
  const { status, body } = answer;
  if (status < 200 || status > 299) return failed({ status, body });
  // What a person asked for before signing out must not come back into the emptied store.
  const isLate = sentToken !== null && session !== currentSession();
  if (status > 201 || isLate) return { ...facts, kind: 'accepted' };
  if (!tellStore(TYPES.successType, { res: body, extraPayload })) return failed({});
  Logger.log('data for api', loggable);
  return { ...facts, kind: 'done', body };
};
