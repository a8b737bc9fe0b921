import { javaFor } from './android/pushMessages';
import { linkedSdks } from './sdks';

const chat = { INTERCOM_ID: 'care', INTERCOM_KEY_IOS: 'key' };

test.each([
  [chat, ['@intercom/intercom-react-native ios']],
  [{ ...chat, STAND_INS_URL: 'http://localhost/outside' }, []],
  [
    { APPSFLYER_DEV_KEY: 'key', MOENGAGE_WORKSPACE_ID: 'no data centre' },
    ['react-native-appsflyer android'],
  ],
])('with %j phones hold %j', (settings, expected) => {
  const held = Object.entries(linkedSdks(settings)).flatMap(([name, { platforms }]) =>
    Object.entries(platforms).flatMap(([system, parts]) => (parts ? [`${name} ${system}`] : [])),
  );
  expect(held).toEqual(expected);
});

test('the receiver of pushes names no SDK that is not there', () => {
  const ofCampaigns = javaFor(['crm']);
  expect(ofCampaigns).toMatch(/isFromMoEngagePlatform[^]+super\.onMessageReceived/);
  expect(ofCampaigns).not.toMatch(/intercom/i);
  expect(javaFor(['messenger'])).not.toMatch(/moengage/i);
});
