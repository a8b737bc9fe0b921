import { getPushToken, onPushTap } from '../notifications/localNotifications';
import type { TappedPush } from '../notifications/localNotifications';
import { askService } from './shared/askService';
import type { Answer } from './shared/askService';
import { createChannel } from './shared/createChannel';
import { followDeliveries } from './shared/followDeliveries';
import { installationId } from './shared/installationId';
import { isRecord, readJson, textIn } from './shared/records';
import { hasService } from './standIns';

type Attributes = Record<string, unknown>;

/** A tapped push message, in the two forms in which the phones hand its payload over. */
export type PushTap = {
  data: { payload: Attributes; clickAction: { payload: { kvPair: Attributes } } };
  /** The tap started the app, whose start has read it as the notification that launched it. */
  startedApp?: boolean;
};

type Entry = {
  kind: 'attribute' | 'event' | 'pushToken' | 'logout';
  name: string;
  value?: unknown;
  user: string;
  time: string;
};

const SEND_AFTER = 1000;
const TRY_AGAIN_AFTER = 30000;
const MOST_KEPT = 500;

let workspace = '';
let user = '';
let showsInApp = false;
let entries: Entry[] = [];
let sending: Promise<void> | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let stopFollowing = () => {};
const pushTaps = createChannel<PushTap>();

const sendLater = (delay: number) => {
  clearTimeout(timer);
  timer = setTimeout(() => void sendEntries(), delay);
};

const sendEntries = () =>
  (sending ??= (async () => {
    const batch = entries;
    entries = [];
    try {
      const installation = await installationId();
      await askService('crm', '/entries', { body: { workspace, installation, entries: batch } });
      if (entries.length) sendLater(SEND_AFTER);
    } catch {
      entries = [...batch, ...entries].slice(-MOST_KEPT);
      sendLater(TRY_AGAIN_AFTER);
    } finally {
      sending = undefined;
    }
  })());

const keep = (kind: Entry['kind'], name: string, value?: unknown) => {
  if (!hasService('crm')) return;
  entries = [...entries, { kind, name, value, user, time: new Date().toISOString() }].slice(
    -MOST_KEPT,
  );
  if (workspace && !sending) sendLater(SEND_AFTER);
};

const parsed = (text: unknown) => (typeof text === 'string' ? readJson(text, text) : text);

/** Android's payload holds its context as JSON text, iOS's as a record. */
const pushTapOf = (payload: Attributes): PushTap => ({
  data: {
    payload,
    clickAction: {
      payload: {
        kvPair: 'context' in payload ? { ...payload, context: parsed(payload.context) } : payload,
      },
    },
  },
});

/** A message need not repeat among its fields the texts that the phone showed. */
const tapOnPhone = ({ title, body, data, startedApp }: TappedPush): PushTap => ({
  ...pushTapOf({ ...(title && { title }), ...(body && { message: body }), ...data }),
  startedApp,
});

const receive = ({ kind, content }: Answer) => {
  if (!isRecord(content)) return;
  if (kind === 'pushTap') pushTaps.send(pushTapOf(content));
  if (kind === 'inApp' && showsInApp) void showMessage(content);
};

const showMessage = async (content: Attributes) => {
  const { showSystemAlert } = await import('../modals/systemAlert');
  const title = textIn(content, 'title');
  showSystemAlert({
    title,
    message: textIn(content, 'message'),
    buttons: [
      {
        text: textIn(content, 'button') || 'OK',
        onPress: () => keep('event', 'In-app message closed', { title }),
      },
    ],
  });
  keep('event', 'In-app message shown', { title });
};

/** The CRM service: who uses the app, what they do in it, and the push and in-app messages it sends them. */
export const crm = {
  start: (workspaceId: string) => {
    stopFollowing();
    workspace = workspaceId;
    if (!workspace) return;
    stopFollowing = followDeliveries('crm', receive);
    if (entries.length) sendLater(SEND_AFTER);
  },
  setUniqueId: (id: string) => {
    user = id;
    keep('attribute', 'unique id', id);
  },
  setUserName: (name: string) => keep('attribute', 'user name', name),
  setFirstName: (name: string) => keep('attribute', 'first name', name),
  setLastName: (name: string) => keep('attribute', 'last name', name),
  setEmail: (email: string) => keep('attribute', 'e-mail', email),
  setAttribute: (name: string, value: unknown) => keep('attribute', name, value),
  trackEvent: (name: string, attributes: Attributes = {}) => keep('event', name, attributes),
  /** Asks the phone for its push token and hands it over; a phone that gives none gets no pushes. */
  registerForPush: async () => {
    try {
      crm.setPushToken(await getPushToken());
    } catch {
      keep('event', 'Push registration refused');
    }
  },
  setPushToken: (token: string) => keep('pushToken', 'push token', token),
  /** Sends at once what waits to be sent. */
  syncInteractionData: () => {
    if (!workspace || !entries.length) return;
    clearTimeout(timer);
    void sendEntries();
  },
  /** From now on the service's in-app messages are shown when they come. */
  showInApp: () => {
    showsInApp = true;
  },
  /** Taps in the phone's tray, and those that the service reports. */
  onPushTap: (listener: (tap: PushTap) => void) => {
    const stops = [onPushTap((push) => listener(tapOnPhone(push))), pushTaps.listen(listener)];
    return () => stops.forEach((stop) => stop());
  },
  /** What follows belongs to nobody until the next user is set. */
  logout: () => {
    keep('logout', 'logout');
    user = '';
    crm.syncInteractionData();
  },
};
