import { activitiesOf, makeSurvey } from '../activities';
import { appointmentsOf } from '../appointments';
import { DAY, MINUTE, clockAhead, followZone, moveClock, now, timeUntil } from '../clock';
import { addFailure, clearFailures } from '../failures';
import { connectFrom } from '../connection';
import { leadOf, setLead, setLeadState } from '../leads';
import { answerLoosely, refusedTexts } from '../looseAnswers';
import { sentCodes } from '../messages';
import { isMarket, people, personById } from '../people';
import { receivedRequests } from '../received';
import { setCampaignStage } from '../referralCampaign';
import { fieldsOf, forgetEverything, makeEverythingOf, refuse } from '../service';
import type { Service } from '../service';
import { expireSessions, forgetRefreshTokens, startSession } from '../sessions';
import { setSkyTrail } from '../skyTrail';
import { currentCourse } from '../treatments';
import { setScene } from '../treatmentScenes';
import { command } from './outside/html';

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

const timeOfDay = (text: unknown) =>
  typeof text === 'string' && /^([01]\d|2[0-3]):[0-5]\d$/.test(text)
    ? text
    : refuse(400, 'A time of day reads like 08:30');

/** Switches for journeys and for trying things out: the real services have none of them. */
export const service: Service = {
  routes: {
    'GET /dev/people': () => ({
      body: people().map(({ id, about, profile }) => ({ id, about, email: profile.email })),
    }),
    /** { zone?: "+08:00", time?: "08:30" }: everything begins anew when it is next that late there. */
    'POST /dev/reset': command(({ zone, time }) => {
      forgetEverything();
      followZone(zone);
      if (time) moveClock(timeUntil(timeOfDay(time)));
    }),
    'GET /dev/clock': () => ({ body: { now: now(), ahead: clockAhead() } }),
    /** { days?, hours?, minutes?, seconds?, until?: "08:30" }: so long passes, then on to that time. */
    'POST /dev/clock': command(({ days = 0, hours = 0, minutes = 0, seconds = 0, until }) => {
      const span = +days * DAY + (+hours * 60 + +minutes) * MINUTE + +seconds * 1000;
      if (!(span >= 0 && span < 3650 * DAY))
        refuse(400, 'The clock goes forward, by ten years at most');
      const time = until && timeOfDay(until);
      people().forEach(makeEverythingOf);
      moveClock(span);
      if (time) moveClock(timeUntil(time));
    }),
    /** { countryCode }: where the app's connection seems to come from. */
    'POST /dev/country': command(({ countryCode }) =>
      connectFrom(isMarket(countryCode) ? countryCode : refuse(404, 'No such country')),
    ),
    /** { enabled }: records come with gaps, and with ids, amounts and texts as other servers write them. */
    'POST /dev/loose-answers': command(({ enabled }) => answerLoosely(enabled === 'true')),
    /** The ids that it sent as numbers and got back as texts. */
    'GET /dev/refused-ids': () => ({ body: refusedTexts() }),
    /** { person?, enabled, wearTime? }: SkyTrail for that person, or for everybody. */
    'POST /dev/web-application': command(({ person, enabled, wearTime }) => {
      for (const each of person ? [personIn({ person })] : people())
        setSkyTrail(each, { enabled: enabled === 'true', wearTime: wearTime === 'true' });
    }),
    /** { stage?: "phase one" }: Singapore's referral campaign is put at that point, counted from today. */
    'POST /dev/referral-campaign': command(({ stage = 'phase one' }) => setCampaignStage(stage)),
    /** What the app has asked so far; ?path= (with "*") and ?method= pick some. */
    'GET /dev/requests': ({ query }) => ({
      body: receivedRequests(query.get('path') ?? '*', query.get('method') ?? undefined),
    }),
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
     * { path: "/ims/*", method?, times?, delay?, status?, body?, noAnswer?, hang?, afterWork? }:
     * hits requests to that path until its times are used up, or until DELETE. A delay alone only
     * makes them slow.
     */
    'POST /dev/fail': ({ body }) => {
      const { path, method, times, delay, status, noAnswer, hang, ...rest } = fieldsOf(body);
      if (typeof path !== 'string' || path.startsWith('/dev')) return refuse(400, 'Which path?');
      addFailure({
        path,
        method: typeof method === 'string' ? method : undefined,
        times: numberOr(times),
        delay: numberOr(delay),
        status: numberOr(status, delay || noAnswer || hang ? undefined : 500),
        noAnswer: noAnswer === true,
        hang: hang === true,
        afterWork: rest.afterWork === true,
        body: rest.body ?? { message: 'Told to fail' },
      });
      return { body: { done: true } };
    },
    'DELETE /dev/fail': ({ query }) => {
      clearFailures(query.get('path') ?? undefined, query.get('method') ?? undefined);
      return { body: { done: true } };
    },

    /** { person, treatment: { ... } }: lays these fields over the person's current treatment. */
    'POST /dev/treatment': ({ body }) => {
      const fields = fieldsOf(body);
      const { treatment } = currentCourse(personIn(fields));
      return { body: lay(treatment, fieldsOf(fields.treatment)) };
    },
    /** { person, scene, stream? }: the person's treatment is put at that point, counted from today. */
    'POST /dev/treatment-scene': command(({ person, scene = '', stream }) =>
      setScene(personIn({ person }), scene, stream),
    ),
    /** { person, id, appointment: { ... } }: the same for one visit. */
    'POST /dev/appointment': ({ body }) => {
      const fields = fieldsOf(body);
      const found = appointmentsOf(personIn(fields)).find(
        (each) => each.appointment_id === fields.id,
      );
      return { body: lay(found ?? refuse(404, 'No such visit'), fieldsOf(fields.appointment)) };
    },
    /** { person, state }: a new lead, at one of the points of `leadStates`. */
    'POST /dev/lead-state': command(({ person, state = '' }) =>
      setLeadState(personIn({ person }), state),
    ),
    /** { person, lead: { ... } }: the same for a lead; null takes it away. */
    'POST /dev/lead': ({ body }) => {
      const fields = fieldsOf(body);
      const person = personIn(fields);
      const lead = fields.lead === null ? undefined : (leadOf(person) ?? {});
      setLead(person, lead);
      return { body: lead ? lay(lead, fieldsOf(fields.lead)) : null };
    },
    /** { person, type, questions }: a new survey, before the others; `questions` shortens it. */
    'POST /dev/survey': ({ body }) => {
      const fields = fieldsOf(body);
      const pending = activitiesOf(personIn(fields));
      const survey = makeSurvey(`survey-added-${pending.length}`, String(fields.type));
      survey.details = survey.details.slice(0, numberOr(fields.questions));
      pending.unshift(survey);
      return { body: survey };
    },
    /** { person, profile: { ... } }: the same for a profile, its roles and country included. */
    'POST /dev/profile': ({ body }) => {
      const fields = fieldsOf(body);
      return { body: lay(personIn(fields).profile, fieldsOf(fields.profile)) };
    },
  },
};
