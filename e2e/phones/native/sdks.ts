import { outside } from './outside';

/** What the scripts have asked of the providers' SDKs, in its order. */
export const askedOfSdks: string[] = [];

const answers: Record<string, unknown> = {
  getUnreadConversationCount: 2,
  getAppsFlyerUID: 'installation',
  fetchLoggedInUserAttributes: {},
};

const ofProviders = /^(Intercom|MoE|(RN|PC)AppsFlyer|LineLogin|Instabug|IBG)/;
export const isSdk = (module: string) =>
  ofProviders.test(module) || (module === 'ChatPushes' && outside.system === 'ios');

const silent = ['addListener', 'removeListeners'];

/** A native half that notes what is asked of it, and says yes. */
export const sdkNamed = (module: string) =>
  new Proxy(
    {},
    {
      get: (_, name) => {
        if (typeof name !== 'string' || name === 'then') return undefined;
        // Constants, which modules of the older kind have as fields too.
        if (name === 'getConstants')
          return () => new Proxy({}, { get: (_all, key) => String(key) });
        if (name === name.toUpperCase()) return name;
        return (...values: unknown[]) => {
          if (silent.includes(name)) return undefined;
          // The chat's remembers its user.
          if (name === 'loginUserWithUserAttributes')
            answers.fetchLoggedInUserAttributes = values[0];
          askedOfSdks.push(`${module}.${name} ${JSON.stringify(values)}`);
          const answer = answers[name] ?? true;
          const tell = values.find((value) => typeof value === 'function');
          if (tell) outside.soon(() => tell(null, answer));
          return Promise.resolve(answer);
        };
      },
    },
  );
