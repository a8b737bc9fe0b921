import { appointmentsOf } from '../appointments';
import { addFailure, clearFailures } from '../failures';
import { leadOf, setLead } from '../leads';
import { sentCodes } from '../messages';
import { people, personById } from '../people';
import { fieldsOf, forgetEverything, refuse } from '../service';
import type { Service } from '../service';
import { expireSessions, forgetRefreshTokens, startSession } from '../sessions';
import { currentCourse } from '../treatments';

type Fields = Record<string, unknown>;

const personIn = ({ person }: Fields) =>
  personById(String(person)) ?? refuse(404, `Nobody is called ${person}`);

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lays the changes over the record, into its inner records and the first entry of its lists. */
const lay = (record: Fields, changes: Fields) => {
  for (const [name, change] of Object.entries(changes)) {
    const held = record[name];
    const inner: unknown = Array.isArray(held) ? held[0] : held;
    if (isRecord(change) && isRecord(inner)) lay(inner, change);
    else record[name] = change;
  }
  return record;
};

const numberOr = (value: unknown, other?: number) => (typeof value === 'number' ? value : other);

/** Switches for journeys and for trying things out: the real services have none of them. */
export const service: Service = {
  routes: {
    'GET /dev/people': () => ({
      body: people().map(({ id, about, profile }) => ({ id, about, email: profile.email })),
    }),
    'POST /dev/reset': () => {
      forgetEverything();
      return { body: { done: true } };
    },
    /** The one-time passwords sent so far, the newest first; ?to= picks one address. */
    'GET /dev/codes': ({ query }) => {
      const to = query.get('to');
      return { body: sentCodes().filter((sent) => !to || sent.to === to) };
    },
    /** { person } gives the tokens of a new session, without a one-time password. */
    'POST /dev/sign-in': ({ body }) => ({ body: startSession(personIn(fieldsOf(body))) }),
    'POST /dev/expire-sessions': () => {
      expireSessions();
      return { body: { done: true } };
    },
    'POST /dev/forget-refresh-tokens': () => {
      forgetRefreshTokens();
      return { body: { done: true } };
    },

    /**
     * { path: "/ims/*", method?, times?, delay?, status?, body?, noAnswer? }: hits requests to that
     * path until its times are used up, or until DELETE. A delay alone only makes them slow.
     */
    'POST /dev/fail': ({ body }) => {
      const { path, method, times, delay, status, noAnswer, ...rest } = fieldsOf(body);
      if (typeof path !== 'string' || path.startsWith('/dev')) return refuse(400, 'Which path?');
      addFailure({
        path,
        method: typeof method === 'string' ? method : undefined,
        times: numberOr(times),
        delay: numberOr(delay),
        status: numberOr(status, delay || noAnswer ? undefined : 500),
        noAnswer: noAnswer === true,
        body: rest.body ?? { message: 'Told to fail' },
      });
      return { body: { done: true } };
    },
    'DELETE /dev/fail': () => {
      clearFailures();
      return { body: { done: true } };
    },

    /** { person, treatment: { ... } }: lays these fields over the person's current treatment. */
    'POST /dev/treatment': ({ body }) => {
      const fields = fieldsOf(body);
      const { treatment } = currentCourse(personIn(fields));
      return { body: lay(treatment, fieldsOf(fields.treatment)) };
    },
    /** { person, id, appointment: { ... } }: the same for one visit. */
    'POST /dev/appointment': ({ body }) => {
      const fields = fieldsOf(body);
      const found = appointmentsOf(personIn(fields)).find(
        (each) => each.appointment_id === fields.id,
      );
      return { body: lay(found ?? refuse(404, 'No such visit'), fieldsOf(fields.appointment)) };
    },
    /** { person, lead: { ... } }: the same for a lead; null takes it away. */
    'POST /dev/lead': ({ body }) => {
      const fields = fieldsOf(body);
      const person = personIn(fields);
      const lead = fields.lead === null ? undefined : (leadOf(person) ?? {});
      setLead(person, lead);
      return { body: lead ? lay(lead, fieldsOf(fields.lead)) : null };
    },
    /** { person, profile: { ... } }: the same for a profile, its roles and country included. */
    'POST /dev/profile': ({ body }) => {
      const fields = fieldsOf(body);
      return { body: lay(personIn(fields).profile, fieldsOf(fields.profile)) };
    },
  },
};
