/*
 * A support chat with automatic answers. The app trades a messenger token for a session, and the
 * other routes find the person through it. Each person has one chat in memory, and an answer is
 * stored at once but dated a little ahead, so reading the conversation decides by the clock what
 * is visible. Answers and messages from sayToPerson both go through say.
 */
import { randomUUID } from 'node:crypto';

import { now } from '../../clock';
import { personWithMessengerToken } from '../../messengerTokens';
import { people, personById } from '../../people';
import type { Person } from '../../people';
import { fieldsOf, onReset, perPerson, refuse } from '../../service';
import type { Call, Service } from '../../service';
import { keepSent } from './sent';

type Message = { id: string; from: 'person' | 'team'; author: string; text: string; at: number };
/**
 * Times are in milliseconds. readAt starts at 0, so whatever the team writes counts as unread
 * until the first read call.
 */
type Chat = { messages: Message[]; readAt: number; attributes: Record<string, unknown> };

/**
 * Milliseconds between a person's message and the moment its answer shows.
 */
const ANSWERS_AFTER = 2500;

const chats = perPerson((): Chat => ({ messages: [], readAt: 0, attributes: {} }));
const sessions = new Map<string, string>();
onReset(() => sessions.clear());

const personIn = ({ headers }: Call): Person => {
  const session = (headers.authorization ?? '').replace('Bearer ', '');
  return personById(sessions.get(session) ?? '') ?? refuse(401, 'Sign in to the chat first');
};

/**
 * The name comes from the custom attributes that the app sends with PATCH. It is copied into each
 * message as it is written, so a later change leaves older messages alone.
 */
const careMember = ({ attributes }: Chat) => {
  const name = fieldsOf(attributes.customAttributes).salesforce_owner_name;
  return typeof name === 'string' && name ? name : 'Care team';
};

const say = (person: Person, text: string, at = now()) => {
  const chat = chats.of(person);
  chat.messages.push({ id: randomUUID(), from: 'team', author: careMember(chat), text, at });
};

/** A message from the care team, written by whoever looks at the back-end's page. */
export const sayToPerson = (emailOrId: string, text: string) => {
  // Matches either the id or the e-mail address, in full and with the same case.
  const person = people().find(({ id, profile }) => [id, profile.email].includes(emailOrId));
  if (!person) return refuse(404, `Nobody here is called ${emailOrId}`);
  return say(person, text);
};

/**
 * Greets by first name until the team has written something. A message from sayToPerson counts as
 * well, and so does an answer that is still on its way.
 */
const answerTo = ({ profile }: Person, { messages }: Chat) =>
  messages.some(({ from }) => from === 'team')
    ? 'Thank you, I have added that to your notes. Is there anything else?'
    : `Hi ${profile.firstName}, thank you for your message. I am looking into it and will get back to you here.`;

export const messengerRoutes: Service['routes'] = {
  'POST /outside/messenger/sessions': ({ body }) => {
    const { token, userId, email } = fieldsOf(body);
    const person = personWithMessengerToken(token);
    // The token alone is not enough: the user id and e-mail address sent along must belong to the
    // same person. The id compared is the one in the profile, while the session stores person.id
    // for personIn.
    if (!person || person.profile.id !== userId || person.profile.email !== email)
      return refuse(401, 'The token is not valid for this user');
    const session = randomUUID();
    sessions.set(session, person.id);
    keepSent('messenger', 'login', person.profile.email, { userId });
    return { body: { session } };
  },
  'PATCH /outside/messenger/user': (call) => {
    const person = personIn(call);
    const chat = chats.of(person);
    const fields = fieldsOf(call.body);
    // Merged on their own, because spreading fields would replace the whole group: { a: 1 }
    // followed by { b: 2 } gives both. The result must come last in the spread below to win over
    // fields.customAttributes.
    const customAttributes = {
      ...fieldsOf(chat.attributes.customAttributes),
      ...fieldsOf(fields.customAttributes),
    };
    chat.attributes = { ...chat.attributes, ...fields, customAttributes };
    keepSent('messenger', 'user', person.profile.email, fields);
    return { body: { updated: true } };
  },
  'GET /outside/messenger/conversation': (call) => {
    const { messages, readAt } = chats.of(personIn(call));
    // Holds back answers dated ahead. For a message sent at 10000 the answer is dated 12500: a
    // request at 11000 gets isAnswering true and no answer, one at 12500 gets the answer and
    // isAnswering false.
    const arrived = messages.filter(({ at }) => at <= now());
    // The person's own messages do not count as unread, nor does an answer that is still held
    // back.
    const isUnread = arrived.some(({ from, at }) => from === 'team' && at > readAt);
    return {
      body: {
        messages: arrived.map(({ at, ...message }) => ({
          ...message,
          sentAt: new Date(at).toISOString(),
        })),
        unreadConversations: isUnread ? 1 : 0,
        isAnswering: messages.some(({ at }) => at > now()),
      },
    };
  },
  'POST /outside/messenger/conversation/messages': (call) => {
    const person = personIn(call);
    const chat = chats.of(person);
    const { id, text } = fieldsOf(call.body);
    if (typeof id !== 'string' || typeof text !== 'string' || !text.trim())
      return refuse(400, 'id and text are needed');
    // The app sends a message again when it did not hear that it arrived.
    if (!chat.messages.some((message) => message.id === id)) {
      // Worked out before say adds this very answer, which would otherwise count as an earlier one
      // from the team.
      const answer = answerTo(person, chat);
      chat.messages.push({ id, from: 'person', author: '', text, at: now() });
      say(person, answer, now() + ANSWERS_AFTER);
      keepSent('messenger', 'message', text, { from: person.profile.email });
    }
    // A repeated message gets the same reply as the first, so the app can stop sending, and no
    // second answer is written.
    return { status: 201, body: { id } };
  },
  'POST /outside/messenger/conversation/read': (call) => {
    // An answer still on its way is dated later than this, so it counts as unread once it shows.
    chats.of(personIn(call)).readAt = now();
    return { body: { read: true } };
  },
};
