import { SURVEY_TYPES } from '@/core/constants/kinds';
import { INPROGRESS } from '@/core/constants/statuses';
import type { InboxNotification } from '@/core/records/InboxNotification';
import type { Treatment } from '@/core/records/Treatment';
import { isInTreatment, stageOf } from '@/core/treatment/stage';
import { formatDate } from '@/localization/dates';
import dayjs, { englishDate } from '@/localization/dayjs';
import { translations } from '@/localization/translations';
import { streamsOf } from '@/core/treatment/rules/aligners';

export const isSurveyRow = ({ type }: InboxNotification) => SURVEY_TYPES.includes(type);

/** With the website's treatment pages on, visits are followed there. */
export const opensSkyTrail = (
  { type }: Pick<InboxNotification, 'type'>,
  treatment: Treatment | null,
  skyTrail: boolean,
) =>
  skyTrail &&
  type.toUpperCase().includes('APPOINTMENT') &&
  treatment !== null &&
  isInTreatment(treatment);

/** Where a survey is answered. Before a treatment has begun there is no such place. */
export const surveyHost = (treatment: Treatment | null, skyTrail: boolean) => {
  const stage = treatment && stageOf(treatment);
  if (stage === 'underWay') return skyTrail ? 'NewHome' : 'TMHome';
  if (stage === 'finished') return skyTrail ? 'website' : 'TMMyProgress';
  return undefined;
};

/** Where a dentist decides each switch from photos, there is no day to be reminded of. */
export const hasSwitchReminder = (treatment: Treatment | null) =>
  treatment?.treatment_status === INPROGRESS && !streamsOf(treatment).isLumSmartStream2;

/** The setting keeps the time of day as if it were UTC. */
export const reminderTimeText = (time = '') => formatDate(dayjs.utc(time), 'hh:mm a');

/** As `SetReminders` reads it, which knows "am" and "pm" only. */
export const getReminderTime = (time = '') => {
  const moment = dayjs.utc(time);
  return moment.isValid() ? englishDate(moment, 'hh:mm a') : '';
};

export const getDay = (reminderDay: string | undefined) => {
  const { same_day, day_before } = translations;
  if (reminderDay === 'BOTH') return `${same_day}, ${day_before}`;
  return reminderDay === 'BEFORE' ? day_before : same_day;
};
