import { sdkKeys } from '../scripts/sdkKeys';
import { linkedSdks, packagesOn } from './sdks';

const chat = { INTERCOM_ID: 'care', INTERCOM_KEY_IOS: 'key' };

test.each([
  [chat, ['@intercom/intercom-react-native ios']],
  [{ ...chat, STAND_INS_URL: 'http://localhost/outside' }, []],
  [
    { LINE_CHANNEL_ID: '1', MOENGAGE_WORKSPACE_ID: 'no data centre' },
    ['@xmartlabs/react-native-line android', '@xmartlabs/react-native-line ios'],
  ],
])('with %j phones hold %j', (settings, expected) => {
  const held = Object.entries(linkedSdks(settings)).flatMap(([name, { platforms }]) =>
    Object.entries(platforms).flatMap(([system, parts]) => (parts ? [`${name} ${system}`] : [])),
  );
  expect(held).toEqual(expected);
});

test('the walk on phones and the release check hold every SDK', () => {
  const all = Object.keys(linkedSdks({}));
  expect(packagesOn(sdkKeys, 'android')).toEqual(all);
  expect(packagesOn(sdkKeys, 'ios')).toEqual(all);
});
