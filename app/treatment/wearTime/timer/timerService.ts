import { getHourForUtc } from '@/core/constants/getHourForUtc';
import { Logger } from '@/core/logging/Logger';
import type { Id } from '@/core/records/Id';
import type { WearTime } from '@/core/records/Treatment';
import { answerOf, isBody } from '@/core/requests/answers';
import { fetchTimerLog, updateAlignerProgress } from '@/core/treatment/treatmentRequests';
import type { WearTimeLogEntry } from '@/core/treatment/treatmentRequests';

import { utcText } from './timeFormatters';

// Each gives the day's new state, or nothing where it failed; the request layer has then said so.

export const getTimerData = async (treatmentId: Id): Promise<WearTime | undefined> => {
  const zone = encodeURIComponent(getHourForUtc());
  const answer = await answerOf(() => fetchTimerLog(treatmentId, zone));
  return isBody(answer) ? answer : undefined;
};

const post = async (
  treatmentId: Id,
  entry: WearTimeLogEntry,
  report: { failure: string; label: string },
): Promise<WearTime | undefined> => {
  const answer = await answerOf(() => updateAlignerProgress(treatmentId, entry));
  if (isBody(answer)) return answer;
  const message = `${report.failure} - ${answer?.statusCode}, treatment ID - ${treatmentId}`;
  Logger.error(new Error(message), report.label);
  return undefined;
};

const thisMoment = () => ({
  user_time_in_utc: utcText(Date.now()),
  user_time_zone: getHourForUtc(),
});

export const handleTimerPlayPause = (treatmentId: Id, shouldPlay: boolean) =>
  post(
    treatmentId,
    { type: shouldPlay ? 'PLAY' : 'PAUSE', ...thisMoment() },
    {
      failure: 'TimeUtils: handleTimerPlayPause: API failed with status code',
      label: 'Error trying to update play/pause on timer',
    },
  );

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
