/** @jest-environment node */
import { gunzipSync } from 'node:zlib';

import { startBackend } from './server';
import { backendForTests } from './testBackend';
import { fetchOverHttp } from './testClient';

const backend = backendForTests();
const { ask } = backend;
beforeEach(() => ask('POST', '/dev/reset'));

const settings = '/control-panel/v1/setting/SG';

test('it can be told to fail, as often as wanted, and without any answer', async () => {
  await ask('POST', '/dev/fail', { path: '/control-panel/*', times: 2, status: 503 });
  const answers = [await ask('GET', settings), await ask('GET', settings)];
  expect(answers.map(({ status }) => status)).toEqual([503, 503]);
  expect((await ask('GET', settings)).status).toBe(200);

  await ask('POST', '/dev/fail', { path: settings, method: 'GET', noAnswer: true });
  await expect(ask('GET', settings)).rejects.toThrow();
  await ask('DELETE', '/dev/fail');
  expect((await ask('GET', settings)).status).toBe(200);
});

test('pages on this computer may send any header; others may not ask at all', async () => {
  const preflight = (origin: string) =>
    fetchOverHttp(backend.address + settings, {
      method: 'OPTIONS',
      headers: {
        origin,
        'access-control-request-method': 'PATCH',
        'access-control-request-headers': 'app_version, tz',
      },
    });
  const allowed = (await preflight('http://localhost:8081')).headers;
  expect(allowed.get('access-control-allow-origin')).toBe('http://localhost:8081');
  expect(allowed.get('access-control-allow-headers')).toBe('app_version, tz');
  expect(allowed.get('access-control-allow-methods')).toContain('PATCH');
  const other = (await preflight('https://example.com')).headers;
  expect(other.get('access-control-allow-origin')).toBeNull();
});

test('a long answer is packed, but only for who asks for that', async () => {
  const address = `${backend.address}/dev/people`;
  const plain = await fetchOverHttp(address);
  const packed = await fetchOverHttp(address, { headers: { 'accept-encoding': 'gzip, br' } });
  expect(packed.headers.get('content-encoding')).toBe('gzip');
  expect(JSON.parse(gunzipSync(await packed.arrayBuffer()).toString())).toEqual(await plain.json());
});

test('a port that is taken is named, with what to do', async () => {
  const port = Number(new URL(backend.address).port);
  await expect(startBackend({ port })).rejects.toThrow(`Port ${port} is taken`);
});
