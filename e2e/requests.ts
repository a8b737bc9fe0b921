import assert from 'node:assert/strict';

import type { Failure } from '../backend/failures';
import type { Received } from '../backend/received';
import type { Method } from '../backend/service';
import { askBackend } from './app';
import { eventually } from './eventually';

/** "PUT /ums/v1/users/*", or a path alone for every method; "*" stands for anything. */
type Requests = `${`${Method} ` | ''}${'/' | '*'}${string}`;

const named = (requests: Requests): { path: string; method?: string } => {
  const [first = '', second] = requests.split(' ');
  return second ? { method: first, path: second } : { path: first };
};

type How = Omit<Failure, 'path' | 'method'>;

/** Each of the following gives the function that puts an end to it. */
const spoil = async (requests: Requests, how: How) => {
  await askBackend('POST', '/dev/fail', { ...named(requests), ...how });
  return async () => {
    await askBackend('DELETE', `/dev/fail?${new URLSearchParams(named(requests))}`);
  };
};

/** They are refused with 500 and do nothing; `{ times: 1 }`, another status or `noAnswer` vary it. */
export const fail = (requests: Requests, how: How = {}) => spoil(requests, how);

/**
 * They get no answer until the end is called, and then go on. With `afterWork` the answer is made at
 * once, and is old when it comes.
 */
export const hang = (requests: Requests, how: How = {}) => spoil(requests, { ...how, hang: true });

/** The next one does its work, but the app never hears of it. */
export const loseReply = (requests: Requests, how: How = {}) =>
  spoil(requests, { times: 1, ...how, afterWork: true, noAnswer: true });

/** Records come with gaps, ids as numbers and amounts as texts; some changes are accepted without a word. */
export const answerLoosely = () => askBackend('POST', '/dev/loose-answers', { enabled: true });

/** What the back-end has got so far, failed and hanging ones too; the oldest first. */
export const requestsTo = (requests: Requests): Promise<Received[]> =>
  askBackend('GET', `/dev/requests?${new URLSearchParams(named(requests))}`);

/** The properties of each analytics event of that name that has arrived; the oldest first. */
export const eventsNamed = async (name: string): Promise<Record<string, unknown>[]> => {
  const filters = new URLSearchParams({ service: 'analytics', name });
  const { sent }: { sent: { content: { properties?: Record<string, unknown> } }[] } =
    await askBackend('GET', `/dev/sent?${filters}`);
  return sent.map(({ content }) => content.properties ?? {}).reverse();
};

const atLeast = <Item>(count: number, what: string, read: () => Promise<Item[]>) =>
  eventually(async () => {
    const items = await read();
    assert.ok(items.length >= count, `${what}: waited for ${count}, and ${items.length} came`);
    return items;
  });

/** All of them, once there are at least so many. */
export const waitForRequests = (requests: Requests, count = 1) =>
  atLeast(count, requests, () => requestsTo(requests));

/** The same for events, which leave the app in batches, a few seconds late. */
export const waitForEvents = (name: string, count = 1) =>
  atLeast(count, name, () => eventsNamed(name));
