import { serviceAddress } from '../serviceAddresses';
import type { OutsideService } from '../serviceAddresses';

export class ServiceRefusal extends Error {
  constructor(
    service: OutsideService,
    readonly status: number,
  ) {
    super(`${service} answered ${status}`);
  }
}

type Question = { method?: 'GET' | 'POST' | 'PATCH'; body?: object; token?: string };
export type Answer = Record<string, unknown>;

export const isRecord = (value: unknown): value is Answer =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The service's answer; nothing where the build has no address for it. Throws when it refuses or is out of reach. */
export const askService = async (
  service: OutsideService,
  path: string,
  { method = 'POST', body, token }: Question = {},
): Promise<Answer | undefined> => {
  const address = serviceAddress(service);
  if (!address) return undefined;
  const response = await fetch(`${address}${path}`, {
    method,
    headers: {
      ...(body && { 'Content-Type': 'application/json' }),
      ...(token && { Authorization: `Bearer ${token}` }),
    },
    body: body && JSON.stringify(body),
  });
  if (!response.ok) throw new ServiceRefusal(service, response.status);
  const answer: unknown = await response.json();
  return isRecord(answer) ? answer : {};
};
