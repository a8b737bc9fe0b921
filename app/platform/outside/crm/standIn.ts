import { getPushToken } from '../../notifications/localNotifications';
import { isRecord, textIn } from '../../shared/records';
import { listenToPushTaps, reportPushTap } from './pushTaps';
import { askService } from '../shared/askService';
import type { Answer } from '../shared/askService';
import { followDeliveries } from '../shared/followDeliveries';
import { installationId } from '../shared/installationId';
import { standInAddress } from '../services';

type Attributes = Record<string, unknown>;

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
  if (!standInAddress('crm')) return;
  entries = [...entries, { kind, name, value, user, time: new Date().toISOString() }].slice(
    -MOST_KEPT,
  );
  if (workspace && !sending) sendLater(SEND_AFTER);
};

const receive = ({ kind, content }: Answer) => {
  if (!isRecord(content)) return;
  if (kind === 'pushTap') reportPushTap(content);
  if (kind === 'inApp' && showsInApp) void showMessage(content);
};

const showMessage = async (content: Attributes) => {
  const { showSystemAlert } = await import('../../modals/systemAlert');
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

/** The CRM service as the development back-end stands in for it. */
export const standIn = {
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
  setAttribute: (name: string, value: string) => keep('attribute', name, value),
  trackEvent: (name: string, attributes: Attributes = {}) => keep('event', name, attributes),
  /** Asks the phone for its push token and hands it over; a phone that gives none gets no pushes. */
  registerForPush: async () => {
    try {
      standIn.setPushToken(await getPushToken());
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
  onPushTap: listenToPushTaps,
  /** What follows belongs to nobody until the next user is set. */
  logout: () => {
    keep('logout', 'logout');
    user = '';
    standIn.syncInteractionData();
  },
};

/** What the app asks of the CRM service, whoever answers. */
export type Crm = typeof standIn;
