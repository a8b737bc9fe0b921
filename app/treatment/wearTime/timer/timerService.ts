import { getHourForUtc } from '@/core/constants/getHourForUtc';
import { Logger } from '@/core/logging/Logger';
import type { Id } from '@/core/records/Id';
import type { WearTime } from '@/core/records/Treatment';
import { answerOf, isBody, isRefused } from '@/core/requests/answers';
import { showHeldFailure } from '@/core/requests/apiCall';
import type { Answer, ExtraPayload } from '@/core/requests/apiCall';
import { silent, withAlert } from '@/core/requests/onFailure';
import { fetchTimerLog, updateAlignerProgress } from '@/core/treatment/treatmentRequests';
import type { WearTimeLogEntry } from '@/core/treatment/treatmentRequests';
import { utcText } from '@/core/time/days';

/** What came of a load, or of an entry. The request layer has told of a failure. */
export type TimerReply = {
  isDone: boolean;
  /** The day as it stands now, where that was told. */
  state?: WearTime;
  /** The day may stand otherwise than the app knows. */
  isUnknown?: boolean;
};

/** An answer without a record changes nothing of what is known. */
export const getTimerData = async (
  treatmentId: Id,
  alerts: ExtraPayload = withAlert,
): Promise<TimerReply> => {
  const zone = encodeURIComponent(getHourForUtc());
  const answer = await answerOf(() => fetchTimerLog(treatmentId, zone, alerts));
  if (isBody(answer)) return { isDone: true, state: answer };
  return answer ? { isDone: false, isUnknown: true } : { isDone: true };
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

/** An entry that was accepted without a word leaves the new state to be asked for. */
export const accepted = async (treatmentId: Id, told: WearTime): Promise<TimerReply> => {
  const { state } =
    Object.keys(told).length > 0 ? { state: told } : await getTimerData(treatmentId);
  return { isDone: true, state, isUnknown: !state };
};

const thisMoment = () => ({
  user_time_in_utc: utcText(Date.now()),
  user_time_zone: getHourForUtc(),
});

/** An entry whose reply was lost may have been made: the day's state tells, before anybody tries again. */
export const handleTimerPlayPause = async (
  treatmentId: Id,
  shouldPlay: boolean,
): Promise<TimerReply> => {
  const answer = await post(
    treatmentId,
    { type: shouldPlay ? 'PLAY' : 'PAUSE', ...thisMoment() },
    {
      failure: 'TimeUtils: handleTimerPlayPause: API failed with status code',
      label: 'Error trying to update play/pause on timer',
    },
  );
  if (isBody(answer)) return accepted(treatmentId, answer);
  const isLost = answer !== undefined && !isRefused(answer);
  const { state } = isLost ? await getTimerData(treatmentId, silent) : {};
  const isDone = state !== undefined && Boolean(state.is_paused) !== shouldPlay;
  if (answer && !isDone) showHeldFailure(answer);
  return { isDone, state, isUnknown: isLost && !state };
};

/** More pause is less wear: `pausedSeconds` below zero gives wear time back. */
export const correctToday = (treatmentId: Id, pausedSeconds: number) =>
  post(
    treatmentId,
    { type: 'CUSTOM', ...thisMoment(), custom_pause_duration_in_seconds: pausedSeconds },
    {
      failure: 'ButtonGroup: navigateOnSave: API failed with statusCode',
      label: 'error while updating the wear time log',
    },
  );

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
