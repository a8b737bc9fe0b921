import { randomUUID } from 'expo-crypto';

import { askService } from '../shared/askService';
import type { Answer } from '../shared/askService';
import { createState } from '../../shared/createState';
import { installationId } from '../shared/installationId';
import { isRecord, textIn } from '../../shared/records';
import { isOpen, unreadCount } from './messengerState';
import type { MessengerUser, UserAttributes } from './messengerState';

export type Message = {
  id: string;
  from: 'person' | 'team';
  author: string;
  text: string;
  sentAt: string;
  state: 'sent' | 'sending' | 'failed';
};

type Conversation = {
  state: 'signedOut' | 'loading' | 'failed' | 'ready';
  messages: Message[];
  /** Somebody of the team is writing an answer. */
  isAnswering: boolean;
};

const signedOut: Conversation = { state: 'signedOut', messages: [], isAnswering: false };

export const conversation = createState<Conversation>(signedOut);

const PAUSE_WHILE_OPEN = 1500;
const PAUSE_WHILE_CLOSED = 8000;

type Login = { user: MessengerUser; identityToken: string; session: Promise<string | undefined> };
let login: Login | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

const change = (part: Partial<Conversation>) =>
  conversation.set({ ...conversation.get(), ...part });

const messageOf = (record: Answer): Message => ({
  id: textIn(record, 'id'),
  from: record.from === 'team' ? 'team' : 'person',
  author: textIn(record, 'author'),
  text: textIn(record, 'text'),
  sentAt: textIn(record, 'sentAt'),
  state: 'sent',
});

/** The service's messages, and after them those that it does not have yet. */
const withUnsent = (received: Message[]) => [
  ...received,
  ...conversation
    .get()
    .messages.filter(
      ({ state, id }) => state !== 'sent' && !received.some((message) => message.id === id),
    ),
];

const beginSession = async (user: MessengerUser, identityToken: string) => {
  change({ state: 'loading' });
  try {
    const answer = await askService('messenger', '/sessions', {
      body: { ...user, token: identityToken, installation: await installationId() },
    });
    return answer ? textIn(answer, 'session') : undefined;
  } catch {
    return undefined;
  }
};

export const signIn = (user: MessengerUser, identityToken: string) => {
  // Whoever opens a link is signed in once more, and may be writing a message.
  if (login?.user.userId === user.userId && conversation.get().state !== 'failed') return;
  const mine: Login = { user, identityToken, session: beginSession(user, identityToken) };
  login = mine;
  void mine.session.then((session) => {
    if (login !== mine) return;
    if (session) void refresh();
    else change({ state: 'failed' });
  });
};

export const signOut = () => {
  login = undefined;
  clearTimeout(timer);
  conversation.set(signedOut);
  unreadCount.set(0);
  isOpen.set(false);
};

/** Asks for the signed-in user; nothing comes back when they have signed out meanwhile. */
const ask = async (path: string, question?: { method?: 'GET' | 'PATCH'; body?: object }) => {
  const asking = login;
  const token = await asking?.session;
  if (!token) return undefined;
  const answer = await askService('messenger', path, { ...question, token });
  return login === asking ? answer : undefined;
};

export const refresh = async () => {
  clearTimeout(timer);
  if (!login) return;
  try {
    const answer = await ask('/conversation', { method: 'GET' });
    if (answer && Array.isArray(answer.messages)) {
      const received = answer.messages.filter(isRecord).map(messageOf);
      const isAnswering = answer.isAnswering === true;
      change({ state: 'ready', messages: withUnsent(received), isAnswering });
      const unread =
        typeof answer.unreadConversations === 'number' ? answer.unreadConversations : 0;
      if (unread && isOpen.get()) await ask('/conversation/read');
      unreadCount.set(isOpen.get() ? 0 : unread);
    }
  } catch {
    if (conversation.get().state === 'loading') change({ state: 'failed' });
  }
  clearTimeout(timer);
  if (login)
    timer = setTimeout(() => void refresh(), isOpen.get() ? PAUSE_WHILE_OPEN : PAUSE_WHILE_CLOSED);
};

/** After a failure: signs in again where that failed, else asks for the messages again. */
export const tryAgain = () => {
  if (login) signIn(login.user, login.identityToken);
};

export const tellUser = async (attributes: UserAttributes) => {
  try {
    await ask('/user', { method: 'PATCH', body: attributes });
  } catch {
    // The next start tells them all again.
  }
};

const mark = (id: string, state: Message['state']) =>
  change({
    messages: conversation
      .get()
      .messages.map((message) => (message.id === id ? { ...message, state } : message)),
  });

/** Sending the same message again does no harm: the service knows it by its id. */
export const sendAgain = async ({ id, text }: Message) => {
  mark(id, 'sending');
  try {
    const answer = await ask('/conversation/messages', { body: { id, text } });
    mark(id, answer ? 'sent' : 'failed');
    await refresh();
  } catch {
    mark(id, 'failed');
  }
};

export const sendMessage = (text: string) => {
  const message: Message = {
    id: randomUUID(),
    from: 'person',
    author: '',
    text,
    sentAt: new Date().toISOString(),
    state: 'sending',
  };
  change({ messages: [...conversation.get().messages, message] });
  return sendAgain(message);
};
