import { createInstance } from '@optimizely/optimizely-sdk/universal';
import { waitFor } from '@testing-library/react-native';

import { startBackend } from '../../../backend/server';
import { setFeatureFlag } from '../../../backend/services/outside/featureFlags';
import { sentThings } from '../../../backend/services/outside/sent';
import { fetchOverHttp } from '../../../backend/testClient';
import { OptimizelyManager } from './OptimizelyManager';

jest.mock('@optimizely/optimizely-sdk/universal', () => {
  const sdk = jest.requireActual('@optimizely/optimizely-sdk/universal');
  return { ...sdk, createInstance: jest.fn(sdk.createInstance) };
});

// As in a browser: the back-end is not there yet when this file loads.
jest.mock('@/core/navigation/firstScreen', () => ({
  afterFirstScreen: () => new Promise(() => {}),
}));

const { isFeatureEnabled } = OptimizelyManager;

let stop = async () => {};
beforeAll(async () => {
  const backend = await startBackend({ port: 0 });
  stop = backend.stop;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(((url: string, options: object) =>
      fetchOverHttp(
        url.replace(/^http:\/\/localhost:\d+/, backend.address),
        options,
      )) as typeof fetch);
});
afterAll(async () => {
  jest.mocked(createInstance).mock.results.forEach(({ value }) => value.close());
  await stop();
});

it('answers by the rules of the service as soon as they are here, and reports what it decided', async () => {
  setFeatureFlag('skytrail_onboarding', true);
  expect(isFeatureEnabled('skytrail_onboarding', 'p1')).toBe(false);

  await OptimizelyManager.whenReady();
  expect(isFeatureEnabled('skytrail_onboarding', 'p1', { user_country: undefined })).toBe(true);
  expect(isFeatureEnabled('skytrail_onboarding')).toBe(false);
  expect(isFeatureEnabled('shopify_integration_enabled', 'p1')).toBe(false);

  await waitFor(() => {
    const decisions = sentThings(new URLSearchParams('service=featureFlags'));
    expect(decisions.map(({ name }) => name)).toContain('p1');
  });
});

it('gives a silent service up, so that the next rules can be asked for', async () => {
  await OptimizelyManager.whenReady();
  const { requestHandler } = jest.mocked(createInstance).mock.calls[0]?.[0] ?? {};
  const silent = jest.mocked(fetch).mockImplementationOnce(() => new Promise(() => {}));
  jest.useFakeTimers();

  const request = requestHandler?.makeRequest('https://flags.example/rules', {}, 'GET');
  const signal = silent.mock.lastCall?.[1]?.signal;
  jest.advanceTimersByTime(30_000);
  jest.useRealTimers();

  await expect(request?.responsePromise).rejects.toThrow('No answer');
  expect(signal?.aborted).toBe(true);
});
