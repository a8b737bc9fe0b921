import { getHourForUtc } from '@/core/constants/getHourForUtc';
import { Logger } from '@/core/logging/Logger';
import type { Id } from '@/core/records/Id';
import type { WearTime } from '@/core/records/Treatment';
import { answerOf, isBody, isTurnedDown } from '@/core/requests/answers';
import type { Answer, ExtraPayload } from '@/core/requests/apiCall';
import { silent, withAlert } from '@/core/requests/onFailure';
import { openChange, sendOnce, tellEnd } from '@/core/requests/sendOnce';
import type { ChangeEnd } from '@/core/requests/sendOnce';
import { fetchTimerLog, updateAlignerProgress } from '@/core/treatment/treatmentRequests';
import type { WearTimeLogEntry } from '@/core/treatment/treatmentRequests';
import { today, utcText } from '@/core/time/days';
import dayjs from '@/localization/dayjs';

import { correctOnce } from '../editing/correctOnce';
import { pausedOn } from '../log/data/logRequests';
import { pauseOf } from './wearReading';
import type { DayState } from './wearReading';

/** What came of a load, or of an entry. A failure has been told. */
export type TimerReply = {
  isDone: boolean;
  /** The day as it stands now, where that was told. */
  told?: DayState;
  /** The day may stand otherwise than the app knows. */
  isUnknown?: boolean;
  /** The server has no such day for this person. */
  isGone?: boolean;
  /** The day after what arrived late; nothing where nothing did. */
  later?: Promise<DayState | undefined>;
};

/** An answer without a record changes nothing of what is known. */
export const getTimerData = async (
  treatmentId: Id,
  alerts: ExtraPayload = withAlert,
): Promise<TimerReply> => {
  const at = Date.now();
  const zone = encodeURIComponent(getHourForUtc());
  const answer = await answerOf(() => fetchTimerLog(treatmentId, zone, alerts));
  if (!answer) return { isDone: true };
  return isBody(answer)
    ? { isDone: true, told: { state: answer, at } }
    : { isDone: false, isUnknown: true, isGone: isTurnedDown(answer) };
};

/** Without an alert: whoever posts an entry first sees whether it was made after all. */
const post = async (
  treatmentId: Id,
  entry: WearTimeLogEntry,
  report: { failure: string; label: string },
): Promise<Answer<WearTime>> => {
  const answer = await answerOf(() => updateAlignerProgress(treatmentId, entry, silent));
  if (isBody(answer)) return answer;
  const message = `${report.failure} - ${answer?.statusCode}, treatment ID - ${treatmentId}`;
  Logger.error(new Error(message), report.label);
  return answer;
};

/** Looks at the day without an alert, and keeps what was last seen. */
const watch = (treatmentId: Id) => {
  let seen: DayState | undefined;
  return {
    look: async <Told>(tell: (day: DayState) => Told) => {
      const { told, isGone } = await getTimerData(treatmentId, silent);
      seen = told;
      return isGone ? ('gone' as const) : told && tell(told);
    },
    lastSeen: () => seen,
  };
};

/** What came of an entry: by its answer, or as the day was last seen. */
const replyOf = async (
  treatmentId: Id,
  sentAt: number,
  end: ChangeEnd<WearTime>,
  lastSeen: () => DayState | undefined,
): Promise<TimerReply> => {
  const isDone = end.was === 'made';
  const body = isDone ? end.body : undefined;
  if (body && Object.keys(body).length > 0) return { isDone, told: { state: body, at: sentAt } };
  // An entry that was accepted without a word leaves the new state to be asked for.
  const told = body ? (await getTimerData(treatmentId)).told : lastSeen();
  const later =
    end.was === 'open'
      ? end.later.then((wasMade) => (wasMade ? lastSeen() : undefined))
      : undefined;
  return { isDone, told, isUnknown: !told, later };
};

const momentOf = (instant: number) => ({
  user_time_in_utc: utcText(instant),
  user_time_zone: getHourForUtc(),
});

type Toggle = { type: 'PLAY' | 'PAUSE' } & ReturnType<typeof momentOf>;

const postToggle = (treatmentId: Id, entry: Toggle) =>
  post(treatmentId, entry, {
    failure: 'TimeUtils: handleTimerPlayPause: API failed with status code',
    label: 'Error trying to update play/pause on timer',
  });

const nameOf = (type: Toggle['type'], treatmentId: Id) => `${type} ${treatmentId}`;

/**
 * Of a pause that was sent twice, one may arrive after the play that ended the other, and run on unseen.
 * That play is then sent again.
 */
const endLatePause = async (treatmentId: Id, play: Toggle) => {
  const { look } = watch(treatmentId);
  const pause = await openChange({
    name: nameOf('PAUSE', treatmentId),
    isMade: () =>
      look(
        ({ state }) =>
          state.is_paused === true &&
          dayjs(state.pause_start_time_in_utc ?? null).isBefore(play.user_time_in_utc),
      ),
  });
  if (!(await pause?.later)) return undefined;
  await postToggle(treatmentId, play);
  return (await getTimerData(treatmentId, silent)).told;
};

/** Nothing holds an entry up: the server takes one twice, and what was pressed last must not wait. */
export const handleTimerPlayPause = async (
  treatmentId: Id,
  shouldPlay: boolean,
  pausedSince = '',
): Promise<TimerReply> => {
  const sentAt = Date.now();
  // The phone's clock may have been put back since the pause began, and no pause ends before that.
  const earliest = (shouldPlay && Date.parse(pausedSince)) || 0;
  const moment = momentOf(Math.max(sentAt, earliest));
  const entry: Toggle = { type: shouldPlay ? 'PLAY' : 'PAUSE', ...moment };
  const { look, lastSeen } = watch(treatmentId);
  const end = await sendOnce({
    name: nameOf(entry.type, treatmentId),
    what: entry.type,
    isMade: () => look(({ state }) => Boolean(state.is_paused) !== shouldPlay),
    send: () => postToggle(treatmentId, entry),
    isHarmlessTwice: true,
    isBrief: true,
  });
  tellEnd(end);
  const reply = await replyOf(treatmentId, sentAt, end, lastSeen);
  return reply.isDone && shouldPlay ? { ...reply, later: endLatePause(treatmentId, entry) } : reply;
};

/**
 * More pause is less wear: a `change` below zero gives wear time back. `shown` is the day's paused
 * seconds by which it was chosen.
 */
export const correctToday = async (
  treatmentId: Id,
  shown: number,
  change: number,
): Promise<TimerReply> => {
  const day = today();
  const sentAt = Date.now();
  const moment = momentOf(sentAt);
  const { look, lastSeen } = watch(treatmentId);
  const end = await correctOnce({
    day,
    shown,
    change,
    look: async () => {
      const paused = await look(pauseOf);
      // After midnight the timer tells of another day.
      return day === today() ? paused : pausedOn(day);
    },
    send: (seconds) =>
      post(
        treatmentId,
        { type: 'CUSTOM', ...moment, custom_pause_duration_in_seconds: seconds },
        {
          failure: 'ButtonGroup: navigateOnSave: API failed with statusCode',
          label: 'error while updating the wear time log',
        },
      ),
  });
  return replyOf(treatmentId, sentAt, end, lastSeen);
};

/** `date` is a local "YYYY-MM-DD". */
export const correctPastDay = (treatmentId: Id, date: string, pausedSeconds: number) =>
  post(
    treatmentId,
    {
      type: 'CUSTOM_PAST',
      custom_past_search_date: date,
      custom_pause_duration_in_seconds: pausedSeconds,
      user_time_zone: getHourForUtc(),
    },
    {
      failure: 'WearLogSummary: navigateOnSave: API failed with statusCode',
      label: 'error with updating aligner progress condition',
    },
  );
