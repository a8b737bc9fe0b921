import { lineAccessTokenFor } from '../../../backend/lineAccounts';
import { outside } from './outside';
import { person } from './person';
import { guarded, scripts } from './runtime';
import { specs } from './specs';
import type { SdkMethod } from './specs';

/** What the scripts have asked of the providers' SDKs, in its order. */
export const askedOfSdks: string[] = [];

/** The call that starts each SDK: it refuses or loses all calls before it. */
const starts: Record<string, string> = {
  Intercom: 'IntercomModule.initialize',
  MoE: 'MoEReactBridge.initialize',
  Line: 'LineLogin.setup',
  Instabug: 'Instabug.init',
  IBG: 'Instabug.init',
};
const startOf = (module: string) =>
  Object.entries(starts).find(([maker]) => module.startsWith(maker))?.[1];
const started = new Set<string>();

const LATE = 200;
const aWhile = () => new Promise<void>((resolve) => outside.later(resolve, LATE));

let isAtLine = false;
let chatToken: unknown;
let inChat: unknown;

type Answer = (...given: unknown[]) => unknown;

/** All other methods answer `true`. */
const answers: Record<string, Answer> = {
  'IntercomModule.setUserJwt': (token) => {
    chatToken = token;
    return true;
  },
  'IntercomModule.loginUserWithUserAttributes': (user) => {
    if (!chatToken || inChat) throw new Error('Nobody is let in without a token, or after another');
    inChat = user;
    return true;
  },
  'IntercomModule.logout': () => {
    chatToken = undefined;
    inChat = undefined;
    return true;
  },
  'IntercomModule.fetchLoggedInUserAttributes': () => inChat ?? {},
  'IntercomModule.getUnreadConversationCount': () => 0,
  'MoEReactBridge.initialize': () => {
    if (outside.campaign)
      scripts('RCTDeviceEventEmitter').emit?.('MoEPushClicked', outside.campaign);
  },
  'RNAppsFlyer.initSdkWithPromise': () => (outside.system === 'ios' ? ['Success'] : 'Success'),
  'RNAppsFlyer.getAppsFlyerUID': () => 'installation',
  'LineLogin.setup': () => null,
  'LineLogin.login': async () => {
    if (isAtLine) throw new Error('A login is already in progress');
    isAtLine = true;
    await aWhile();
    isAtLine = false;
    return {
      accessToken: { accessToken: lineAccessTokenFor('line-jiahao'), expiresIn: 2592000 },
      scope: 'profile',
      userProfile: { displayName: 'Jia-Hao', userId: 'line-jiahao' },
    };
  },
};

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

const isCallback = (value: unknown): value is Answer => typeof value === 'function';

const fits = (value: unknown, kind: string) => {
  if (kind === 'any' || kind === kindOf(value)) return true;
  // Plain numbers and booleans can't be missing.
  return (value === null || value === undefined) && !['number', 'boolean'].includes(kind);
};

const written = (value: unknown) =>
  typeof value === 'string' ? value : (JSON.stringify(value) ?? kindOf(value));

/** The app may well report these: the walk holds only other errors against it. */
const refusal = (what: string) =>
  Object.assign(new Error(`${what} is refused`), { name: 'Refusal' });

const replyTo = async (what: string, given: unknown[]) => {
  if (outside.sdks === 'refuse') throw refusal(what);
  if (outside.sdks === 'answer late') await aWhile();
  return (answers[what] ?? (() => true))(...given);
};

const ask = (
  module: string,
  name: string,
  { takes, answers: when }: SdkMethod,
  given: unknown[],
) => {
  const what = `${module}.${name}`;
  const asked = `${what} ${given.map(written).join(', ')}`;
  askedOfSdks.push(asked);
  if (given.length !== takes.length || !given.every((value, at) => fits(value, takes[at] ?? '')))
    outside.complain(`${what} takes (${takes.join(', ')}): ${asked}`);
  const start = startOf(module);
  if (start === what) started.add(what);
  else if (start && !started.has(start)) outside.complain(`Asked before ${start}: ${asked}`);

  if (outside.sdks === 'throw') throw refusal(what);
  const reply = outside.sdks === 'hang' ? new Promise(() => {}) : replyTo(what, given);
  if (when === 'later') return reply;
  const tell = given.find(isCallback) ?? (() => {});
  void reply.then(
    (value) => guarded(tell, null, value)(),
    (error) => guarded(tell, error)(),
  );
  return undefined;
};

/** Campaigns and attribution know what started the app. */
const loadsAtOnce = /^(MoE|RNAppsFlyer|PCAppsFlyer)/;

let isBegun = false;

/** The start has a loader, until it knows where to lead. */
const begin = (module: string) => {
  if (loadsAtOnce.test(module)) return;
  if (!isBegun && person.isAt('AuthLoading'))
    outside.complain(`${module} loads before the first screen.`);
  isBegun = true;
};

/** Scripts look for these before they use them. */
const lookedFor = /^(then|toJSON|addListener|removeListeners|[A-Z_]+)$/;

export const isSdk = (module: string) => module in specs.sdks;

/** The native half of an SDK: it takes what its source takes. */
export const sdkNamed = (module: string) => {
  const { methods = {}, constants = [] } = specs.sdks[module] ?? {};
  // Each stands for its own value.
  const values = Object.fromEntries(constants.map((name) => [name, name]));
  const known = {
    ...values,
    getConstants: () => values,
    ...Object.fromEntries(
      Object.entries(methods).map(([name, method]) => [
        name,
        (...given: unknown[]) => ask(module, name, method, given),
      ]),
    ),
    addListener: methods.addListener && (() => {}),
    removeListeners: methods.removeListeners && (() => {}),
  };
  return new Proxy(known, {
    get: (_, name) => {
      begin(module);
      if (typeof name !== 'string' || name in known || lookedFor.test(name))
        return Reflect.get(known, name);
      return () => outside.complain(`${outside.system} has no ${module}.${name}`);
    },
  });
};
