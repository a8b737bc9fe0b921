import { AppConfig } from '@/core/config/AppConfig';
import { beginSession } from '@/core/requests/session/session';

import { sendRequest } from './sendRequest';
import type { ApiRequest } from './sendRequest';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/platform/files/files', () => ({ readBytes: async () => new Uint8Array([1, 2, 3]) }));
jest.mock('./createForm', () => jest.requireActual('./createForm.web'));

const fetched = jest.spyOn(globalThis, 'fetch');
const sent = async (request: ApiRequest) => {
  fetched.mockResolvedValueOnce({ status: 200, text: async () => '' } as Response);
  await sendRequest(request);
  const [address, options] = fetched.mock.lastCall ?? [];
  return { address: String(address), ...options };
};

const get = { method: 'GET' } as const;

test.each<[string, ApiRequest, string]>([
  ['the control panel', { API_CALL: get, url: '/device' }, '{DEFAULT}/control-panel/v1/device'],
  [
    'a service',
    { API_CALL: get, url: '/carts?a=1', service: 'IMS_V1' },
    '{DEFAULT}/ims/v1/carts?a=1',
  ],
  [
    'an unknown service',
    { API_CALL: get, url: '/device', service: 'OTHER' as 'UMS' },
    '{DEFAULT}/control-panel/v1/device',
  ],
  [
    'another server, without a prefix',
    { API_CALL: get, url: '/api/x', urlType: 'LUM_CAL', needExtention: false },
    '{LUM_CAL}/api/x',
  ],
  [
    'parameters',
    { API_CALL: { ...get, params: { q: 'a b&c', ids: [1, 2], none: undefined } }, url: '/x?y=1' },
    '{DEFAULT}/control-panel/v1/x?y=1&q=a+b%26c&ids[]=1&ids[]=2',
  ],
])('the address for %s', async (_name, request, address) => {
  const expected = Object.entries(AppConfig.baseApiURL).reduce(
    (text, [name, base]) => text.replace(`{${name}}`, base),
    address,
  );
  expect((await sent(request)).address).toBe(expected);
});

test('the headers say who asks, and from where', async () => {
  await beginSession({ idToken: 'abc', refreshToken: 'r' });
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-345);
  jest.replaceProperty(AppConfig, 'DEVICE_INFO', 'Maker 大 One™ Android 13');
  const { headers } = await sent({ API_CALL: get, url: '/x' });
  expect(headers).toMatchObject({
    Authorization: 'Bearer abc',
    'Content-Type': 'application/json',
    'Accept-Language': 'en',
    device_info: 'Maker  One Android 13',
    tz: '+05:45',
    'x-platform': 'App',
  });
  const own = { 'X-Signature': '1' };
  expect((await sent({ API_CALL: get, url: '/x', headers: own })).headers).toEqual(own);
});

test('a text is sent as it is, for it may be signed; a record as JSON', async () => {
  const post = (data: unknown) => sent({ API_CALL: { method: 'POST', data }, url: '/x' });
  expect((await post('{ "a":  1 }')).body).toBe('{ "a":  1 }');
  expect((await post({ a: 1 })).body).toBe('{"a":1}');
});

test('a form carries the photo itself, and its sender names the boundary', async () => {
  const photo = { uri: 'blob:x', name: 'front.jpg', type: 'image/jpeg' };
  const { headers, body } = await sent({
    API_CALL: {
      method: 'POST',
      data: [
        ['email', 'a@b.example'],
        ['image', photo],
      ],
    },
    isMultipart: true,
    url: '/x',
  });
  expect(headers).not.toHaveProperty('Content-Type');
  const form = body as FormData;
  const file = form.get('image') as File;
  expect([form.get('email'), file.name, file.type, file.size]).toEqual([
    'a@b.example',
    'front.jpg',
    'image/jpeg',
    3,
  ]);
});

test.each([
  ['{"data":{"id":1,"faq":null}}', { kind: 'done', body: { data: { id: 1 } } }],
  ['', { kind: 'nothing' }],
  ['null', { kind: 'nothing' }],
  ['"DS123456"', { kind: 'done', body: 'DS123456' }],
  ['Back at noon', { kind: 'failed', failure: {} }],
  ['{"data":[{"id":1},{"i', { kind: 'failed', failure: {} }],
])('the body %j', async (text, outcome) => {
  fetched.mockResolvedValueOnce({ status: 200, text: async () => text } as Response);
  expect(await sendRequest({ API_CALL: get, url: '/x' })).toMatchObject(outcome);
});

describe('without an answer', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const never = new Promise<never>(() => {});
  const upload = { API_CALL: { method: 'POST', data: [] }, isMultipart: true, url: '/x' } as const;

  test.each<[string, number, ApiRequest, Promise<unknown>]>([
    ['a request', 30, { API_CALL: get, url: '/x' }, never],
    [
      'a body that never ends',
      30,
      { API_CALL: get, url: '/x' },
      Promise.resolve({ status: 200, text: () => never }),
    ],
    ['an upload', 300, upload, never],
  ])('%s is given up after %i seconds', async (_name, seconds, request, response) => {
    fetched.mockReturnValueOnce(response as Promise<Response>);
    const outcome = sendRequest(request);
    await jest.advanceTimersByTimeAsync(seconds * 1000 - 1);
    const signal = fetched.mock.lastCall?.[1]?.signal;
    expect(signal?.aborted).toBe(false);
    await jest.advanceTimersByTimeAsync(1);
    expect(await outcome).toEqual(expect.objectContaining({ kind: 'failed', failure: {} }));
    expect(signal?.aborted).toBe(true);
  });
});
