import type * as Navigation from '@/core/navigation/navigationService';
import dayjs from '@/localization/dayjs';
import type * as Localization from '@/localization/translations';
import type * as Shell from '@/shell/App';

import { startBackend } from '../../backend/server';
import { clientFor } from '../../backend/testClient';
import { switchOn } from '../phones/phone';
import type { Contents, Phone } from '../phones/phone';
import { listed, ofEarlierVisits, prepare, wordsOf } from './stops';
import type { AnyStop, AskBackend, Stops } from './stops';

let backend: Awaited<ReturnType<typeof startBackend>>;
let phone: Phone | undefined;

beforeAll(async () => {
  backend = await startBackend({ port: 0 });
});
afterEach(() => phone?.switchOff());
afterAll(() => backend.stop());

const askAs =
  (token?: string): AskBackend =>
  async (method, path, body) => {
    const answer = await clientFor(backend.address).ask(method, path, body, token);
    if (answer.status < 400) return answer.body;
    throw new Error(`${method} ${path}: ${answer.status} ${JSON.stringify(answer.body)}`);
  };

/** Starts the app, and gives a way to open its routes once it shows the home screen. */
const startApp = async (secrets: Contents['secrets'], stored: Contents['stored']) => {
  const started = switchOn(backend.address, { secrets, stored: { ...ofEarlierVisits, ...stored } });
  phone = started;
  const { load, draw, until, settle } = started;
  draw(load<typeof Shell>('@/shell/App').App);

  const navigation = load<typeof Navigation>('@/core/navigation/navigationService');
  const arriveAt = async (name: string) => {
    await until(
      `the route ${name}`,
      () =>
        navigation.navigator?.isReady() && navigation.navigator.getCurrentRoute()?.name === name,
    );
    await settle();
  };
  await arriveAt('NewHome');

  const open = (name: string, params?: object, goal = name) => {
    // The name and its params were checked against each other in the feature's table.
    (navigation.navigateTo as (name: string, params?: object) => void)(name, params);
    return arriveAt(goal);
  };
  return { ...started, open };
};

const visit = async (name: string, stop: AnyStop) => {
  await askAs()('POST', '/dev/reset', { zone: dayjs().format('Z') });
  const { secrets, params } = await prepare(stop, askAs);
  const app = await startApp(secrets, stop.stored);
  await app.open(name, params, stop.leadsTo);
  const { translations } = app.load<typeof Localization>('@/localization/translations');
  await app.sees(wordsOf(stop, translations));
  await stop.andThen?.(app, translations);
  await app.settle();
  app.close();
};

/** Opens each of a feature's routes on a phone, in a test that bears its name. */
export const walk = <Feature>(stops: Stops<Feature>) => {
  for (const { title, route, stop } of listed(stops)) test(title, () => visit(route, stop));
  return stops;
};
