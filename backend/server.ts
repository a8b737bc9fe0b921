import { readdirSync } from 'node:fs';
import { createServer } from 'node:http';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';

import { followZone } from './clock';
import { takeFailure } from './failures';
import { checkIds, loosened, withKnownIds, withKnownIdsIn } from './looseAnswers';
import { say } from './messages';
import { keepReceived } from './received';
import { Refusal } from './service';
import type { Call, Handler, Reply, Service } from './service';

type Route = { method: string; segments: string[]; handler: Handler };

const servicesFolder = join(__dirname, 'services');

const loadRoutes = async (): Promise<Route[]> => {
  const files = readdirSync(servicesFolder).filter((name) => /^[^.]+\.ts$/.test(name));
  const modules: { service: Service }[] = await Promise.all(
    files.map((name) => import(`./services/${name}`)),
  );
  return modules
    .flatMap(({ service }) => Object.entries(service.routes))
    .flatMap(([name, handler]) => {
      const [method = '', path = ''] = name.split(' ');
      return handler ? [{ method, segments: path.split('/').slice(1), handler }] : [];
    })
    .sort((one, other) => comparePaths(one.segments, other.segments));
};

const rank = (segment = '') => (segment.startsWith('*') ? 2 : segment.startsWith(':') ? 1 : 0);

/** Plain words stand before ":name", and that before "*rest", from the left. */
const comparePaths = (one: string[], other: string[]) => {
  const at = one.findIndex((segment, index) => rank(segment) !== rank(other[index]));
  return at < 0 ? 0 : rank(one[at]) - rank(other[at]);
};

/** What stands in the places of a route's names, or nothing where the path is another one. */
const match = (pattern: string[], path: string[]): Record<string, string> | undefined => {
  const takesRest = pattern.at(-1)?.startsWith('*') ?? false;
  if (takesRest ? path.length < pattern.length : path.length !== pattern.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, segment] of pattern.entries()) {
    const found = path[index] ?? '';
    if (segment.startsWith('*')) params[segment.slice(1)] = path.slice(index).join('/');
    else if (segment.startsWith(':')) params[segment.slice(1)] = found;
    else if (segment !== found) return undefined;
  }
  return params;
};

const readBytes = async (request: IncomingMessage) => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(Buffer.from(chunk));
  return Buffer.concat(chunks);
};

const parseBody = async (bytes: Buffer, type = ''): Promise<unknown> => {
  if (bytes.length === 0) return undefined;
  try {
    if (type.startsWith('application/json')) return JSON.parse(bytes.toString());
    if (type.startsWith('multipart/form-data'))
      return await new Response(new Uint8Array(bytes), {
        headers: { 'content-type': type },
      }).formData();
  } catch {
    throw new Refusal(400, { message: `The body is not ${type.split(';')[0]}` });
  }
  return bytes;
};

const oneOf = (value: string | string[] | undefined) =>
  Array.isArray(value) ? value.join(', ') : value;

const localOrigin = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Pages on this computer may ask for anything, with any header of the app's own. */
const corsHeaders = ({ headers }: IncomingMessage): Record<string, string> =>
  headers.origin && localOrigin.test(headers.origin)
    ? {
        'access-control-allow-origin': headers.origin,
        'access-control-allow-credentials': 'true',
        'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
        'access-control-allow-headers': oneOf(headers['access-control-request-headers']) ?? '*',
        'access-control-expose-headers': 'etag, content-disposition',
        'access-control-max-age': '600',
        vary: 'origin',
      }
    : {};

/** Below this, in characters, packing gains nothing. */
const WORTH_PACKING = 1024;

const send = (
  response: ServerResponse,
  { status = 200, body, headers = {} }: Reply,
  address = '',
) => {
  if (body === undefined) {
    response.writeHead(status, headers).end();
    return;
  }
  const asItIs = typeof body === 'string' || Buffer.isBuffer(body);
  const type = typeof body === 'string' ? 'text/plain; charset=utf-8' : 'application/octet-stream';
  const content = asItIs ? body : JSON.stringify(body).replaceAll('{backend}', address);
  const isPacked =
    !asItIs &&
    content.length >= WORTH_PACKING &&
    oneOf(response.req.headers['accept-encoding'])?.includes('gzip');
  response
    .writeHead(status, {
      'content-type': asItIs ? type : 'application/json; charset=utf-8',
      'cache-control': 'no-store',
      ...(isPacked && { 'content-encoding': 'gzip' }),
      ...headers,
    })
    .end(isPacked ? gzipSync(content) : content);
};

const serve = async (
  routes: Route[],
  request: IncomingMessage,
  url: URL,
  rawBody: Buffer,
): Promise<Reply> => {
  const method = request.method ?? 'GET';
  const path = url.pathname.split('/').slice(1).map(decodeURIComponent);
  for (const route of routes) {
    const params = route.method === method && match(route.segments, path);
    if (!params) continue;
    const body = await parseBody(rawBody, request.headers['content-type']);
    checkIds(url.pathname, body);
    const call: Call = {
      method,
      path: url.pathname,
      params,
      query: url.searchParams,
      headers: Object.fromEntries(
        Object.entries(request.headers).map(([name, value]) => [name, oneOf(value)]),
      ),
      body: withKnownIdsIn(body),
      rawBody,
      address: url.origin,
    };
    followZone(call.headers.tz);
    return loosened(await route.handler(call), call);
  }
  say(`  No service answers ${method} ${url.pathname}`);
  return { status: 404, body: { message: `Cannot ${method} ${url.pathname}` } };
};

const replyToError = (error: unknown, asked: string): Reply => {
  if (error instanceof Refusal) return error;
  say(`  ${asked} broke: ${error instanceof Error ? error.stack : error}`);
  return { status: 500, body: { message: 'Internal server error' } };
};

const jsonIn = (bytes: Buffer): unknown => {
  try {
    return JSON.parse(bytes.toString());
  } catch {
    return undefined;
  }
};

/** A reply points into the state; one that is held back must stay as it was. */
const frozen = ({ status, headers, body }: Reply): Reply => ({
  status,
  headers,
  body: body === undefined || Buffer.isBuffer(body) ? body : JSON.parse(JSON.stringify(body)),
});

type Lag = () => Promise<void>;

const answer = async (
  routes: Route[],
  request: IncomingMessage,
  response: ServerResponse,
  lag?: Lag,
) => {
  const { method = 'GET' } = request;
  const url = new URL(
    withKnownIds(request.url ?? '/'),
    `http://${request.headers.host ?? 'localhost'}`,
  );
  const path = url.pathname;
  for (const [name, value] of Object.entries(corsHeaders(request))) response.setHeader(name, value);
  if (method === 'OPTIONS') return send(response, { status: 204 });

  const rawBody = await readBytes(request);
  const work = () =>
    serve(routes, request, url, rawBody).catch((error) => replyToError(error, `${method} ${path}`));
  if (/^\/dev(\/|$)/.test(path)) return send(response, await work(), url.origin);

  keepReceived({
    method,
    path,
    query: Object.fromEntries(url.searchParams),
    body: withKnownIdsIn(jsonIn(rawBody)),
  });
  const failure = takeFailure(method, path);
  const early = failure?.afterWork ? frozen(await work()) : undefined;
  await lag?.();
  if (failure?.delay) await wait(failure.delay);
  if (failure?.hang) await failure.takenBack;
  // After a connection that closes without a byte, a browser would quietly send the request again.
  if (failure?.noAnswer) return request.socket.end('no answer\r\n\r\n');
  if (failure?.status) return send(response, { status: failure.status, body: failure.body ?? {} });
  send(response, early ?? (await work()), url.origin);
};

export const defaultPort = 4000;

/** Port 0 takes any that is free. Each of the app's requests waits for `lag`, as for a slow network. */
export const startBackend = async ({
  port = defaultPort,
  lag,
}: { port?: number; lag?: Lag } = {}) => {
  const routes = await loadRoutes();
  const server = createServer((request, response) => {
    answer(routes, request, response, lag).catch(() => response.destroy());
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) =>
      reject(
        error.code === 'EADDRINUSE'
          ? new Error(`Port ${port} is taken: stop what uses it, or set BACKEND_PORT.`)
          : error,
      ),
    );
    server.listen(port, resolve);
  });
  const { port: taken } = server.address() as AddressInfo;
  return {
    address: `http://localhost:${taken}`,
    stop: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
};
