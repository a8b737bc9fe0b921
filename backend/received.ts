import { fits } from './failures';
import { onReset } from './service';

/** A request of the app, kept so that a journey can see what was asked, and how often. */
export type Received = {
  method: string;
  path: string;
  query: Record<string, string>;
  /** Where it was JSON. */
  body?: unknown;
};

const MOST_KEPT = 5000;

let received: Received[] = [];
onReset(() => {
  received = [];
});

export const keepReceived = (request: Received) => {
  if (received.push(request) > MOST_KEPT) received.shift();
};

/** The oldest first. */
export const receivedRequests = (path: string, method?: string) =>
  received.filter((each) => each.method === (method ?? each.method) && fits(path, each.path));
