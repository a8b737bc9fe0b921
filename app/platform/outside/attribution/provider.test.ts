import { Linking } from 'react-native';
import appsFlyer from 'react-native-appsflyer';

import { attribution } from './attribution';

jest.mock('react-native-appsflyer', () => ({
  __esModule: true,
  default: {
    onInstallConversionData: jest.fn(),
    onDeepLink: jest.fn(),
    initSdk: jest.fn(async () => ['Success']),
  },
}));

jest.mock('../services', () => ({ hasService: () => true, usesSdk: () => true }));

test('each link opens once, whether the app can read it or the SDK alone', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('dorvik://open?deep_link_value=shop');
  const follow = jest.spyOn(Linking, 'addEventListener');
  const opened: unknown[] = [];
  attribution.onDeepLink(({ deepLinkStatus, data }) =>
    opened.push(data.deep_link_value ?? deepLinkStatus),
  );
  await expect(attribution.start({ devKey: 'k', appId: '1', isDebug: false })).resolves.toBe(
    'Success',
  );

  const open = (url: string) => follow.mock.calls[0]?.[1]({ url });
  const report = (data: unknown, { isDeferred = false, deepLinkStatus = 'FOUND' } = {}) =>
    jest.mocked(appsFlyer.onDeepLink).mock.calls[0]?.[0]({
      ...{ deepLinkStatus, isDeferred, data },
    } as Parameters<Parameters<typeof appsFlyer.onDeepLink>[0]>[0]);

  report({ deep_link_value: 'shop', media_source: 'mail' });
  expect(opened).toEqual(['shop']);

  open('https://dorvik.onelink.example/short');
  report({ deep_link_value: 'nps-survey' });
  report({ scheme: 'lineauth', link: 'lineauth://result?code=secret' });
  report('timeout', { deepLinkStatus: 'ERROR' });
  expect(opened.splice(1)).toEqual(['nps-survey', 'ERROR']);

  open('dorvik://open?deep_link_value=my-progress');
  report({ deep_link_value: 'my-progress' });
  report({ deep_link_value: 'refill-purchase' }, { isDeferred: true });
  expect(opened.splice(1)).toEqual(['my-progress', 'refill-purchase']);
});
