import type * as ReactNative from 'react-native';

import type * as Service from './provider';

type System = 'ios' | 'android';

/** A new process of the app, whose native half keeps what it is asked. */
const startApp = (os: System) => {
  jest.resetModules();
  const phone = jest.requireActual<typeof ReactNative>('react-native');
  phone.Platform.OS = os;
  const asked: unknown[][] = [];
  const keep = (name: string) => (text: string) => {
    const { data, initConfig } = JSON.parse(text);
    asked.push([name, data ?? initConfig]);
  };
  const names = ['initialize', 'identifyUser', 'setUserAttribute', 'trackEvent', 'showInApp'];
  phone.NativeModules.MoEReactBridge = {
    ...Object.fromEntries(names.map((name) => [name, keep(name)])),
    addListener: () => {},
    removeListeners: () => {},
  };
  const { provider } = jest.requireActual<typeof Service>('./provider');
  return { provider, asked, phone };
};

const settle = () => new Promise(setImmediate);

test('what is asked before the start follows it, in its order', async () => {
  const { provider, asked } = startApp('android');
  provider.setUniqueId('wira');
  provider.trackEvent('Cart Viewed', { items: 0, coupon: null });
  await settle();
  expect(asked).toEqual([]);
  provider.start('workspace');
  provider.showInApp();
  await settle();
  expect(asked).toMatchObject([
    // Without this Android keeps a tap to itself while the app is in front.
    ['initialize', { pushConfig: { shouldDeliverCallbackOnForegroundClick: true } }],
    ['identifyUser', { identity: { uid: 'wira' } }],
    [
      'trackEvent',
      { eventName: 'Cart Viewed', eventAttributes: { generalAttributes: { items: 0 } } },
    ],
    ['showInApp', undefined],
  ]);
});

test.each<[System, object]>([
  ['android', { payload: { push_from: 'moengage', screen: 'cart' } }],
  ['ios', { payload: { aps: {} }, clickedAction: { payload: { kvPair: { screen: 'cart' } } } }],
])("a tap on %s brings the message's own fields", async (os, data) => {
  const { provider, phone } = startApp(os);
  const taps: unknown[] = [];
  provider.onPushTap((tap) => taps.push(tap.data));
  provider.start('workspace');
  await settle();
  const payload = { accountMeta: { appId: 'workspace' }, data: { platform: os, ...data } };
  phone.DeviceEventEmitter.emit('MoEPushClicked', { payload: JSON.stringify(payload) });
  const fields = expect.objectContaining({ screen: 'cart' });
  expect(taps).toEqual([{ payload: fields, clickAction: { payload: { kvPair: fields } } }]);
});
