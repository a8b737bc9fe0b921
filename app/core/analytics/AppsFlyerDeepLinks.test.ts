import { Logger } from '@/core/logging/Logger';
import { navigateTo } from '@/core/navigation/navigationService';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';
import { attribution } from '@/platform/outside/attribution/attribution';
import type { InstallConversion } from '@/platform/outside/attribution/installs';
import type { DeepLink } from '@/platform/outside/attribution/links';

import { AppsFlyerDeepLinks } from './AppsFlyerDeepLinks';
import { logEvent } from './analytics';

jest.mock('./analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/navigation/navigationService', () => ({ navigateTo: jest.fn() }));

const logError = jest.spyOn(Logger, 'error').mockImplementation();
let open: (link: DeepLink) => void = () => {};
let install: (conversion: InstallConversion) => void = () => {};
jest.spyOn(attribution, 'onDeepLink').mockImplementation((listener) => {
  open = listener;
  return () => {};
});
jest.spyOn(attribution, 'onInstallConversion').mockImplementation((listener) => {
  install = listener;
  return () => {};
});

beforeEach(() => jest.clearAllMocks());

it('opens the destination of a link and keeps its campaign, which a failed one leaves alone', () => {
  AppsFlyerDeepLinks.handleUnifiedDeepLinks();
  const data = { deep_link_value: 'nps-survey', id: 's1', utm_campaign: 'spring' };
  open({ deepLinkStatus: 'FOUND', isDeferred: true, data });
  expect(logEvent).toHaveBeenCalledWith('application_opened_via_deeplink', {
    ...data,
    is_deferred: true,
  });
  expect(navigateTo).toHaveBeenCalledWith('AuthLoading', {
    screen: 'nps-survey',
    params: {},
    surveyId: 's1',
    deepLinkData: data,
  });

  jest.clearAllMocks();
  open({ deepLinkStatus: 'NOT_FOUND', isDeferred: false, data: {} });
  expect(logError).not.toHaveBeenCalled();
  open({ deepLinkStatus: 'ERROR', isDeferred: false, data: { deep_link_value: 'shop' } });
  expect(logError).toHaveBeenCalledTimes(1);
  expect(logEvent).not.toHaveBeenCalled();
  expect(navigateTo).not.toHaveBeenCalled();
  expect(store.getState().analytics.attributes).toEqual(data);

  open({ deepLinkStatus: 'FOUND', isDeferred: false, data: { utm_campaign: 'summer' } });
  expect(store.getState().analytics.attributes).toEqual({ utm_campaign: 'summer' });
  expect(navigateTo).not.toHaveBeenCalled();
});

it('reports an install once', () => {
  AppsFlyerDeepLinks.handleDeferredDeepLinks();
  install({ data: { is_first_launch: false, utm_campaign: 'spring' } });
  expect(logEvent).not.toHaveBeenCalled();
  install({ data: { is_first_launch: true, utm_campaign: 'spring' } });
  expect(logEvent).toHaveBeenCalledWith('install_via_deeplink_attributed', {
    is_first_launch: true,
    utm_campaign: 'spring',
  });
});

it('stores the id of the installation at the first start that succeeds', async () => {
  const begin = jest.spyOn(attribution, 'start').mockRejectedValueOnce(new Error('offline'));
  const getDeviceId = jest.spyOn(attribution, 'getDeviceId').mockResolvedValue('device-7');
  await AppsFlyerDeepLinks.initAppsFlyer();
  expect(getDeviceId).not.toHaveBeenCalled();

  begin.mockResolvedValue('started');
  await AppsFlyerDeepLinks.initAppsFlyer();
  await AppsFlyerDeepLinks.initAppsFlyer();
  expect(getDeviceId).toHaveBeenCalledTimes(1);
  expect(await Storage._retrieveDataItem('appsflyer_device_id')).toBe('device-7');
});
