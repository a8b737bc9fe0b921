import { createClient } from '@segment/analytics-react-native';
import { AsyncStoragePersistor } from '@segment/sovran-react-native';
import { render, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { AppConfig } from '@/core/config/AppConfig';
import { resetData } from '@/core/requests/session/resetData';
import { beginSession, leaveSession } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import { createHash } from '@/core/website/createHash';
import { crm } from '@/platform/outside/crm/crm';

import { fetchOverHttp } from '../../../backend/testClient';
import { sentThings } from '../../../backend/services/outside/sent';
import { fieldsOf } from '../../../backend/service';
import { startBackend } from '../../../backend/server';
import { SegmentProvider } from './Segment';
import { identifyUser, logEvent, logScreen } from './analytics';
import { events } from './events';

jest.mock('@segment/analytics-react-native', () => {
  // The SDK writes there that it lacks its native part, and later what it does.
  (['log', 'warn', 'info'] as const).forEach((level) =>
    jest.spyOn(console, level).mockImplementation(),
  );
  const sdk = jest.requireActual('@segment/analytics-react-native');
  return { ...sdk, createClient: jest.fn(sdk.createClient) };
});

let stop = async () => {};
beforeAll(async () => {
  const backend = await startBackend({ port: 0 });
  stop = backend.stop;
  const toBackend = (url: string, options: RequestInit) =>
    fetchOverHttp(url.replace(/^http:\/\/localhost:\d+/, backend.address), options as object);
  jest.spyOn(globalThis, 'fetch').mockImplementation(toBackend as typeof fetch);
  jest.replaceProperty(AppConfig, 'DEBUG', false as never);
});
afterAll(async () => {
  jest.mocked(createClient).mock.results.forEach(({ value }) => value.cleanup());
  await stop();
});

const arrived = () =>
  sentThings(new URLSearchParams('service=analytics'))
    .map(({ content }) => fieldsOf(content))
    .filter(({ event }) => event !== 'session_start')
    .reverse();

it('keeps what happens before the service is there, and forgets the person at the sign-out', async () => {
  const trackEvent = jest.spyOn(crm, 'trackEvent');
  await beginSession({ idToken: 'token', refreshToken: 'r' });
  await Storage._storeDataItem('appsflyer_device_id', 'device-7');

  logEvent(events.obt_assessment_completed.id, { OBT_form_id: 'f1', stage: 'mine', none: null });
  logEvent('unknown' as never);
  await identifyUser('Wira@dorvik.example', { firstName: 'Wira' });
  logScreen('Home', { time_spent: '05 seconds' });
  // The store is empty before the sign-out has come this far.
  leaveSession();
  await identifyUser(undefined, { firstName: '', lumsmart_user: 'No' });
  await resetData();
  logEvent(events.aligner_switch_later_clicked.id);

  const app = render(
    <SegmentProvider>
      <Text>Home</Text>
    </SegmentProvider>,
  );
  expect(app.getByText('Home')).toBeTruthy();
  expect(createClient).not.toHaveBeenCalled();
  await waitFor(() => expect(arrived()).toHaveLength(6));

  const wira = createHash('Wira@dorvik.example');
  const [completed, alias, identified, home, left, later] = arrived();
  expect(completed).toMatchObject({
    event: 'OBT Assessment Completed',
    properties: { OBT_form_id: 'f1', obt_from: 'app', stage: 'OBT Assessment Complete' },
    integrations: { AppsFlyer: { appsFlyerId: 'device-7' } },
  });
  expect(alias).toMatchObject({ type: 'alias', userId: wira });
  expect(identified).toMatchObject({
    type: 'identify',
    userId: wira,
    traits: { firstName: 'Wira' },
  });
  expect(home).toMatchObject({ type: 'screen', name: 'Home', userId: wira });

  expect(left).toMatchObject({ type: 'identify', traits: { OBTCompleted: null } });
  expect(left?.traits).not.toHaveProperty('firstName');
  expect(later).toMatchObject({ event: 'Aligner Switch Later Clicked ' });
  for (const anonymous of [left, later]) {
    expect(anonymous).not.toHaveProperty('userId');
    expect(anonymous?.anonymousId).not.toBe(identified?.anonymousId);
  }

  expect(trackEvent.mock.calls).toEqual([
    [
      'OBT Assessment Completed',
      { OBT_form_id: 'f1', obt_from: 'app', stage: 'OBT Assessment Complete' },
    ],
    ['Viewed Home', { time_spent: '05 seconds' }],
    ['Aligner Switch Later Clicked ', {}],
  ]);

  // Of what waits because the service cannot be reached, the newest lasts until the next start.
  const { storePersistor } = jest.mocked(createClient).mock.lastCall?.[0] ?? {};
  const write = jest.spyOn(AsyncStoragePersistor, 'set').mockResolvedValue();
  await storePersistor?.set('queue', { events: Array.from({ length: 1002 }, (_, at) => at) });
  const { events: kept } = fieldsOf(write.mock.lastCall?.[1]);
  expect(kept).toHaveLength(1000);
  expect(kept).toContain(1001);
});
