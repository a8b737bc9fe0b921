import { readJson } from '@/core/records/readRecord';
import { REQUEST_TIME_LIMIT, UPLOAD_TIME_LIMIT, withinTime } from '@/platform/device/timeLimit';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

type QueryValue = string | number | boolean | null | undefined;
export type QueryParams = Readonly<Record<string, QueryValue | readonly QueryValue[]>>;

export type HttpRequest = {
  method: HttpMethod;
  url: string;
  headers?: Readonly<Record<string, string>>;
  /** A text, a form and bytes go out as they are, anything else as JSON. */
  body?: unknown;
  params?: QueryParams;
  withCredentials?: boolean;
};

export type HttpAnswer = {
  status: number;
  body: unknown;
  /** The body again, where it is no JSON. */
  plainText?: string;
};

const encoded = (value: string | number | boolean) =>
  encodeURIComponent(value).replaceAll('%20', '+');

const pair = (name: string, value: QueryValue) =>
  value === null || value === undefined ? [] : [`${name}=${encoded(value)}`];

const isList = (value: QueryParams[string]): value is readonly QueryValue[] => Array.isArray(value);

/** "a=1&b[]=x&b[]=y": blanks as "+", a list as one pair for each element. */
const queryText = (params: QueryParams): string =>
  Object.entries(params)
    .flatMap(([name, value]) =>
      isList(value)
        ? value.flatMap((element) => pair(`${encodeURIComponent(name)}[]`, element))
        : pair(encodeURIComponent(name), value),
    )
    .join('&');

const withQuery = (url: string, params: QueryParams = {}) => {
  const query = queryText(params);
  return query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url;
};

const isBytes = (body: unknown): body is Uint8Array<ArrayBuffer> => body instanceof Uint8Array;

const sendable = (body: unknown) =>
  body === undefined || typeof body === 'string' || body instanceof FormData || isBytes(body)
    ? body
    : JSON.stringify(body);

/** A form's content type names its boundary, which only the one who writes the form knows. */
const withoutContentType = (headers: Readonly<Record<string, string>>) =>
  Object.fromEntries(
    Object.entries(headers).filter(([name]) => name.toLowerCase() !== 'content-type'),
  );

/** An answer can break off. What begins as JSON and can't be read must not pass for a body. */
const readBody = (text: string): unknown => {
  if (!text.trim()) return undefined;
  return /^\s*[{[]/.test(text) ? JSON.parse(text) : readJson(text, text);
};

/** Any status is an answer; it rejects only where none came whole and in time. */
export const sendHttp = (request: HttpRequest): Promise<HttpAnswer> => {
  const { method, url, headers = {}, body, params, withCredentials = false } = request;
  const isUpload = body instanceof FormData || isBytes(body);
  return withinTime(isUpload ? UPLOAD_TIME_LIMIT : REQUEST_TIME_LIMIT, async (signal) => {
    const response = await fetch(withQuery(url, params), {
      method,
      headers: body instanceof FormData ? withoutContentType(headers) : headers,
      body: method === 'GET' ? undefined : sendable(body),
      credentials: withCredentials ? 'include' : 'omit',
      // A browser's copies go by the address alone: whoever signs in next would get them.
      cache: method === 'GET' ? 'no-store' : 'default',
      signal,
    });
    const text = await response.text();
    const answer = readBody(text);
    const plainText = answer === text ? text : undefined;
    return { status: response.status, body: answer, plainText };
  });
};

/** An address as it may be logged: its query can hold a signature. */
export const loggableAddress = (url: string) => url.split('?')[0] ?? '';
