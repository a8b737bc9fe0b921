/** @jest-environment node */
import {
  createInstance,
  createStaticProjectConfigManager,
} from '@optimizely/optimizely-sdk/universal';
import { createHash } from 'node:crypto';

import { backendForTests } from './testBackend';
import { fetchOverHttp } from './testClient';

jest.unmock('@optimizely/optimizely-sdk/universal');

const backend = backendForTests();
beforeEach(() => backend.ask('POST', '/dev/reset'));

const sent = async (service: string) =>
  (await backend.ask('GET', `/dev/sent?service=${service}`)).body.sent;

test('only the server key creates a customer', async () => {
  const create = (key: string) =>
    fetchOverHttp(
      `${backend.address}/outside/crm/v1/customer/development-workspace?app_id=development-workspace`,
      {
        method: 'POST',
        headers: {
          'content-type': 'application/json',
          authorization: `Basic ${Buffer.from(`development-workspace:${key}`).toString('base64')}`,
        },
        body: JSON.stringify({
          type: 'patient',
          customer_id: 'c1',
          attributes: { email: 'a@b.c' },
        }),
      },
    );
  expect((await create('')).status).toBe(401);
  expect(await sent('crm')).toEqual([]);
  expect((await create('development-crm-key')).status).toBe(200);
  expect(await sent('crm')).toMatchObject([{ kind: 'customer', name: 'a@b.c' }]);
});

test('the chat lets in whom the token names, and nobody else', async () => {
  const idToken = await backend.signIn('wira');
  const { body } = await backend.ask('POST', '/ums/v1/users/intercom/jwt', {}, idToken);
  const enter = (user: object) => backend.ask('POST', '/outside/messenger/sessions', user);
  const wira = { userId: 'wira', email: 'wira@example.com' };
  const { token } = body.data;
  expect((await enter({ ...wira, token: 'made up' })).status).toBe(401);
  expect((await enter({ userId: 'hana', email: 'hana@example.com', token })).status).toBe(401);
  expect((await enter({ ...wira, token })).status).toBe(200);
  expect((await backend.ask('GET', '/outside/messenger/conversation')).status).toBe(401);
});

describe('signing in with LINE', () => {
  const verifier = 'a-long-secret-of-the-app';
  const question = {
    response_type: 'code',
    client_id: '2000000417',
    redirect_uri: 'aligners://signed-in',
    state: 's1',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
    code_challenge_method: 'S256',
  };
  const choose = (changes: object) =>
    backend.ask('POST', '/outside/line/authorize', { ...question, account: 'line-x', ...changes });
  const codeFor = async () => {
    const answer = await fetchOverHttp(`${backend.address}/outside/line/authorize`, {
      method: 'POST',
      body: new URLSearchParams({ ...question, account: 'line-jiahao' }).toString(),
    });
    return new URLSearchParams(answer.headers.get('location')?.split('?')[1]).get('code');
  };
  const exchange = (code: string | null, secret: string) =>
    backend.ask('POST', '/outside/line/token', { ...question, code, code_verifier: secret });

  test('a code is worth one token, for the app that asked', async () => {
    expect((await exchange(await codeFor(), 'guessed')).status).toBe(400);
    const code = await codeFor();
    const { body } = await exchange(code, verifier);
    const login = await backend.ask('POST', '/ums/v1/auth/login/line', {
      accessToken: body.access_token,
    });
    expect(login.body.data.idToken).toEqual(expect.any(String));
    expect((await exchange(code, verifier)).status).toBe(400);
  });

  test.each([
    'https://elsewhere.example/',
    'http://localhost.elsewhere.example/',
    'javascript://x',
  ])('no code goes to %s', async (redirect_uri) => {
    expect((await choose({ redirect_uri })).status).toBe(400);
  });
});

test('the feature flags decide as they are switched', async () => {
  const isOn = async () => {
    const { body } = await backend.ask(
      'GET',
      '/outside/optimizely/datafiles/development-flags.json',
    );
    const flags = createInstance({
      requestHandler: {
        makeRequest: () => ({ abort: () => {}, responsePromise: new Promise(() => {}) }),
      },
      projectConfigManager: createStaticProjectConfigManager({ datafile: JSON.stringify(body) }),
    });
    await flags.onReady();
    return ['show_new_survey_ui', 'skytrail_onboarding'].map((flag) =>
      flags.isFeatureEnabled(flag, 'wira', { user_country: 'Singapore' }),
    );
  };
  expect(await isOn()).toEqual([true, false]);
  await backend.ask('POST', '/dev/feature-flag', { name: 'skytrail_onboarding', isOn: true });
  expect(await isOn()).toEqual([true, true]);
});

test('a crash report is read from its envelope, and shown without running what it holds', async () => {
  const event = {
    message: '',
    exception: { values: [{ type: 'Error', value: '<script>alert(1)</script> é' }] },
  };
  const content = JSON.stringify(event);
  await fetchOverHttp(`${backend.address}/api/1/envelope/?sentry_key=app`, {
    method: 'POST',
    headers: { 'content-type': 'text/plain;charset=UTF-8' },
    body: [
      '{"event_id":"e1"}',
      '{"type":"session"}',
      '{"status":"ok"}',
      JSON.stringify({ type: 'event', length: Buffer.byteLength(content) }),
      content,
    ].join('\n'),
  });
  expect(await sent('crashReports')).toMatchObject([
    { kind: 'event', name: 'Error: <script>alert(1)</script> é', content: event },
  ]);
  const page = await (await fetchOverHttp(`${backend.address}/dev`)).text();
  expect(page).toContain('&lt;script&gt;alert(1)');
  expect(page).not.toContain('<script>alert(1)');
});
