import type { Routes } from '@/core/navigation/routes';
import type * as Navigation from '@/core/navigation/navigationService';
import type * as Localization from '@/localization/translations';
import type * as Shell from '@/shell/App';

import { startBackend } from '../../backend/server';
import { clientFor } from '../../backend/testClient';
import { switchOn } from './phone';
import type { Contents, Phone } from './phone';

type Texts = typeof Localization.translations;
type Ask = ReturnType<typeof clientFor>['ask'];

/** Asks the back-end as the stop's person and gives the answer's body; a refusal fails the stop. */
type AskBackend = (
  method: string,
  path: string,
  body?: unknown,
) => Promise<Awaited<ReturnType<Ask>>['body']>;

type Given<Params> = Params | ((ask: AskBackend) => Params | Promise<Params>);

/** One visit to a route, from a fresh start of the app against a fresh back-end. */
type Stop<Params> = {
  /** One of backend/people.ts; null for somebody who is not signed in. */
  person: string | null;
  /** Changes the back-end before the app starts. */
  setUp?: (ask: AskBackend) => Promise<unknown>;
  /** What else earlier visits left in the phone's storage. */
  stored?: Record<string, string>;
  /** A text, label, placeholder or field's value of the loaded screen, in the person's language. */
  shows: string | RegExp | ((texts: Texts) => string | RegExp);
  /** For a route that only leads on to another. */
  leadsTo?: keyof Routes;
  /** Goes on to what a press brings up: a sheet, the camera, a web page. */
  andThen?: (phone: Phone, texts: Texts) => Promise<unknown>;
} & (undefined extends Params ? { params?: Given<Params> } : { params: Given<Params> });

type Stops<Feature> = {
  [Name in keyof Feature]-?: Stop<Feature[Name]> | Stop<Feature[Name]>[];
};

const ofEarlierVisits = {
  isOnboardingDisplayed: 'true',
  privacy_policy_accepted: 'true',
  instabug_guided: 'true',
  camera_feature_popup_shown: 'true',
};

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

const prepare = async ({ person, setUp, params }: Omit<AnyStop, 'shows'>) => {
  await askAs()('POST', '/dev/reset');
  const session = person && (await askAs()('POST', '/dev/sign-in', { person }));
  const ask = askAs(session?.idToken);
  await setUp?.(ask);
  return {
    secrets: session
      ? { userToken: `Bearer ${session.idToken}`, refreshToken: session.refreshToken }
      : undefined,
    params: typeof params === 'function' ? await params(ask) : params,
  };
};

type AnyStop = Stop<object | undefined>;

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
  const { secrets, params } = await prepare(stop);
  const app = await startApp(secrets, stop.stored);
  await app.open(name, params, stop.leadsTo);
  const { translations } = app.load<typeof Localization>('@/localization/translations');
  await app.sees(typeof stop.shows === 'function' ? stop.shows(translations) : stop.shows);
  await stop.andThen?.(app, translations);
  await app.settle();
  app.close();
};

/** Opens each of a feature's routes, in a test that bears its name. */
export const walk = <Feature>(stops: Stops<Feature>) => {
  const entries = Object.entries(stops) as [string, AnyStop | AnyStop[]][];
  for (const [name, entry] of entries)
    for (const [index, stop] of [entry].flat().entries())
      test(index === 0 ? name : `${name} (${index + 1})`, () => visit(name, stop));
  return stops;
};
