import { REQUEST_TIME_LIMIT, untilSo } from '../../device/timeLimit';
import { isRecord } from '../../shared/records';
import { isOpen, openOnce, unreadCount } from './messengerState';
import type { MessengerKeys, MessengerUser, UserAttributes } from './messengerState';
import type { Messenger } from './standIn';

type Call = [method: string, ...values: unknown[]];

declare global {
  interface Window {
    /** The provider's script replaces it, and first makes the calls in `q`. */
    Intercom?: ((...call: Call) => void) & { q?: Call[] };
    intercomSettings?: unknown;
  }
}

const addresses: Record<string, string> = {
  EU: 'https://api-iam.eu.intercom.io',
  AU: 'https://api-iam.au.intercom.io',
};

type Person = MessengerUser & { token: string; isSignedIn?: boolean };

/** Whoever is signed in to the app. The script hears of them once it is there. */
let person: Person | undefined;
const isSignedIn = () => person !== undefined;
let isShown = false;
let loading: Promise<void> | undefined;
let start = (_keys: MessengerKeys) => {};
const started = new Promise<MessengerKeys>((resolve) => {
  start = resolve;
});

const chat = (...call: Call) => window.Intercom?.(...call);

const addScript = (workspace: string) =>
  new Promise<void>((resolve, reject) => {
    // It may have arrived and not yet begun.
    const waiting: Call[] = [];
    window.Intercom = Object.assign((...call: Call) => void waiting.push(call), { q: waiting });
    const script = document.createElement('script');
    script.src = `https://widget.intercom.io/widget/${workspace}`;
    script.onload = () => resolve();
    script.onerror = () => {
      loading = undefined;
      script.remove();
      reject(new Error('The browser did not load the chat'));
    };
    document.head.append(script);
  });

const signIn = async (mine: Person) => {
  const { workspace, region } = await started;
  await (loading ??= addScript(workspace));
  if (person !== mine || mine.isSignedIn) return;
  mine.isSignedIn = true;
  chat('boot', {
    app_id: workspace,
    api_base: addresses[region] ?? 'https://api-iam.intercom.io',
    email: mine.email,
    user_id: mine.userId,
    intercom_user_jwt: mine.token,
    hide_default_launcher: true,
  });
  chat('onUnreadCountChange', (count: number) => person === mine && unreadCount.set(count));
  chat('onShow', () => {
    isShown = true;
    isOpen.set(true);
  });
  chat('onHide', () => isOpen.set(false));
};

/** A script that a browser has blocked is asked for again each time. */
const tellOfPerson = (...call: Call) => {
  const mine = person;
  if (!mine) return;
  void signIn(mine)
    .then(() => person === mine && chat(...call))
    .catch(() => {});
};

/** The names that attributes have in browsers, where those of our own stand among the others. */
const inBrowser = ({ name, phone, languageOverride, customAttributes }: UserAttributes) => {
  const own = isRecord(customAttributes) ? customAttributes : {};
  const all = { name, phone, language_override: languageOverride, ...own };
  return Object.fromEntries(Object.entries(all).filter(([, value]) => value !== undefined));
};

/** The script's cookies hold for the hosts above this one too. Where it was blocked, it removes none itself. */
const dropCookies = () => {
  const host = location.hostname.split('.');
  for (const [name = ''] of document.cookie.split('; ').map((cookie) => cookie.split('='))) {
    if (!name.startsWith('intercom-')) continue;
    host.forEach((_part, at) => {
      document.cookie = `${name}=; path=/; max-age=0; domain=${host.slice(at).join('.')}`;
    });
  }
};

// People leave it by the browser's Back too, or give up before it shows.
isOpen.listen(() => {
  if (isOpen.get()) return;
  isShown = false;
  chat('hide');
});

/** The chat that the provider's script draws over the page. */
export const provider: Messenger = {
  start: (keys) => start(keys),
  login: (user, token) => {
    // Whoever opens a link is signed in once more, and may have the chat open.
    if (person?.userId === user.userId) person.token = token;
    else person = { ...user, token };
    void signIn(person).catch(() => {});
  },
  isSignedIn,
  updateUser: (attributes) => tellOfPerson('update', inBrowser(attributes)),
  open: (opener) =>
    void openOnce(opener, isSignedIn, async (isWanted) => {
      if (person) await signIn(person);
      if (!person || !isWanted()) return false;
      chat('show');
      await untilSo(REQUEST_TIME_LIMIT, () => isShown || !isWanted());
      return isShown;
    }),
  logout: () => {
    person = undefined;
    isOpen.set(false);
    unreadCount.set(0);
    chat('shutdown');
    delete window.intercomSettings;
    dropCookies();
  },
  refresh: () => tellOfPerson('update', {}),
  setPushToken: () => {},
  isOwnPush: async () => false,
};
