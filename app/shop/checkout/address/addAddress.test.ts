import * as messages from '@/core/messages/showMessage';
import { beginSession } from '@/core/requests/session/session';

import { addAddress } from './addAddress';

jest.mock('@/core/logging/developerConsole');
jest.useFakeTimers();

const reply = (status: number, body: object) =>
  ({ status, text: async () => JSON.stringify(body) }) as Response;

test.each<[string, Response | undefined, string]>([
  ['has no answer', undefined, 'Not confirmed yet'],
  ['is refused', reply(400, { message: 'No such street' }), 'No such street'],
])('a new address that %s is told of once, also without a profile', async (_, answer, title) => {
  await beginSession({ idToken: 'a', refreshToken: 'b' });
  const shown = jest.spyOn(messages, 'showMessage').mockImplementation(() => {});
  shown.mockClear();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, init) => {
    if (init?.method !== 'POST') return reply(503, {});
    return answer ?? new Promise<Response>(() => {});
  });
  void addAddress('wira', { firstName: title } as never);
  await jest.advanceTimersByTimeAsync(5 * 60_000);
  expect(shown.mock.calls.map(([message]) => message.title)).toEqual([title]);
});
