/*
 * Answers the requests that record and read how long aligners are worn. Each handler first finds
 * the signed-in person, and where one treatment is concerned courseOf settles which. Days are
 * reckoned in the user's time zone, so an offset is worked out per request and handed on to the
 * wear log functions. Requests that change the log answer with the state read afterwards.
 */
import { dayOf, now } from '../clock';
import type { Person } from '../people';
import { dateIn, instantIn, numberIn, oneOfIn } from '../readers';
import { fieldsOf, refuse } from '../service';
import type { Service } from '../service';
import { signedIn } from '../sessions';
import { courseOf } from '../treatments';
import {
  addCustom,
  averageWear,
  correctPastDay,
  entriesBetween,
  pause,
  play,
  timelineBetween,
  wearLogOf,
  wearState,
  zoneOffset,
} from '../wearTime';

/**
 * Accepts whole seconds of either sign up to 86,400: -1800 passes, while 0, 1.5 and 90,000 are
 * refused.
 */
const secondsIn = (body: Record<string, unknown>) => {
  const seconds = numberIn(body, 'custom_pause_duration_in_seconds');
  return Number.isInteger(seconds) && seconds !== 0 && Math.abs(seconds) <= 86_400
    ? seconds
    : refuse(400, 'A correction is of whole seconds, and of a day at most');
};

/**
 * Applies one entry to the log. CUSTOM_PAST corrects an earlier day; the other types work from the
 * instant that the request gives.
 */
const post = (person: Person, treatmentId: string, body: Record<string, unknown>) => {
  const log = wearLogOf(person);
  const offset = zoneOffset(body.user_time_zone);
  // Taken from the server's clock and shifted to the user's zone, so the request cannot choose
  // what counts as today.
  const today = dayOf(now(), offset);
  const type = oneOfIn(body, 'type', ['PLAY', 'PAUSE', 'CUSTOM', 'CUSTOM_PAST']);
  if (type === 'CUSTOM_PAST') {
    const date = dateIn(body, 'custom_past_search_date');
    // Today is refused as well, since CUSTOM is the type that corrects the current day.
    if (date >= today) refuse(400, 'custom_past_search_date must be a past day');
    correctPastDay(person, treatmentId, { date, duration: secondsIn(body), offset });
    return wearState(log, treatmentId, offset);
  }
  // Read only after the past-day branch has returned, so a CUSTOM_PAST request needs no
  // user_time_in_utc.
  const when = instantIn(body, 'user_time_in_utc');
  if (type === 'PLAY') play(log, treatmentId, when, offset);
  else if (type === 'PAUSE') pause(log, treatmentId, when, offset);
  else
    addCustom(log, treatmentId, {
      start: when,
      duration: secondsIn(body),
      user_date_str: today,
    });
  return wearState(log, treatmentId, offset);
};

/**
 * Reads and the closing of a pause take the zone from the query, while a posted entry carries it
 * in its body as user_time_zone.
 */
export const service: Service = {
  routes: {
    'GET /control-panel/v1/treatment/v3/:id/wear-time-log': signedIn(
      (person, { params, query }) => {
        const { treatment } = courseOf(person, params.id);
        return {
          body: wearState(wearLogOf(person), treatment.id, zoneOffset(query.get('zone'))),
        };
      },
    ),
    'POST /control-panel/v1/treatment/v3/:id/wear-time-log': signedIn((person, call) => ({
      body: post(person, courseOf(person, call.params.id).treatment.id, fieldsOf(call.body)),
    })),
    'PUT /control-panel/v1/treatment/v3/wear-time-log/end-dangling-pause': signedIn(
      (person, { query }) => {
        const { treatment } = courseOf(person, query.get('treatmentId'));
        const offset = zoneOffset(query.get('zone'));
        const end = instantIn(Object.fromEntries(query), 'pause_end_date');
        // A start that is dated back can lie before the pause, which then has no length.
        const began = wearState(wearLogOf(person), treatment.id, offset).pause_start_time_in_utc;
        // Uses the later of the two instants: a pause begun at 10:00 with an end of 9:30 is closed
        // at 10:00. With no pause running, the given end is used.
        play(wearLogOf(person), treatment.id, began && began > end ? began : end, offset);
        return { body: wearState(wearLogOf(person), treatment.id, offset) };
      },
    ),
    'GET /control-panel/v1/treatment/v3/wear-time-log/avg-time': signedIn((person, { query }) => ({
      body: {
        avg_wear_time: averageWear(
          wearLogOf(person),
          (query.get('treatmentIds') ?? '').split(','),
          zoneOffset(query.get('zone')),
        ),
      },
    })),
    'GET /control-panel/v1/treatment/v3/get-logs-in-range': signedIn((person, { query }) => {
      const offset = zoneOffset(query.get('zone'));
      // Turns an instant into the user's local day, so one late in the UTC day may count for the
      // next day.
      const dayIn = (name: string) => dayOf(instantIn(Object.fromEntries(query), name), offset);
      return {
        body: entriesBetween(person, dayIn('search_date_start'), dayIn('search_date_end'), offset),
      };
    }),
    'POST /control-panel/v1/treatment/tl/aligners': signedIn((person, { body }) => {
      // The range holds plain dates, not instants, so no zone offset is needed here.
      const range = fieldsOf(fieldsOf(body).date_range);
      return { body: timelineBetween(person, dateIn(range, 'from'), dateIn(range, 'to')) };
    }),
  },
};
