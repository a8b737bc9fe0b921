import { REQUEST_TIME_LIMIT, withinTime } from '../../device/timeLimit';
import { isRecord } from '../../shared/records';
import { standInAddress } from '../services';
import type { OutsideService } from '../services';

type Question = { method?: 'GET' | 'POST' | 'PATCH'; body?: object; token?: string };
export type Answer = Record<string, unknown>;

/** The stand-in's answer; nothing where the build has none. Throws when it refuses or is out of reach. */
export const askService = async (
  service: OutsideService,
  path: string,
  { method = 'POST', body, token }: Question = {},
): Promise<Answer | undefined> => {
  const address = standInAddress(service);
  if (!address) return undefined;
  return withinTime(REQUEST_TIME_LIMIT, async (signal) => {
    const response = await fetch(`${address}${path}`, {
      method,
      headers: {
        ...(body && { 'Content-Type': 'application/json' }),
        ...(token && { Authorization: `Bearer ${token}` }),
      },
      body: body && JSON.stringify(body),
      signal,
    });
    if (!response.ok) throw new Error(`${service} answered ${response.status}`);
    const answer: unknown = await response.json();
    return isRecord(answer) ? answer : {};
  });
};
