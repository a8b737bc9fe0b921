import { campaignDate } from '@/components/referral/campaignDate';
import type { ReferralCampaign } from '@/core/records/Referral';
import dayjs from '@/localization/dayjs';
import { formatString, translations } from '@/localization/translations';

/** Not a number for a missing or unreadable date, so that every comparison with it is false. */
const timeOf = (date: string | undefined) => dayjs(date ?? '').valueOf();

/** A word that introduces a date goes with the date. */
const dated = (word: string, date: string | undefined) =>
  campaignDate(date) && `${word} ${campaignDate(date)}`;

export type Phase = {
  phaseNumber: string;
  title: string;
  descriptionOne: string;
  startDate?: string;
  endDate?: string;
  timelineText: string;
};

export const phasesOf = (campaign: ReferralCampaign, now: number): [Phase, Phase] => {
  const {
    end_date_phase_one: firstEnd,
    start_date_phase_two: secondStart,
    end_date_phase_two: secondEnd,
  } = campaign;
  const isFirstOver = now > timeOf(firstEnd);
  const isSecondPending = now < timeOf(secondStart);
  const afterFirst =
    now >= timeOf(secondStart)
      ? translations.ReferralCampaign_phase_1_ended_description
      : formatString(translations.ReferralCampaign_phase_ends, 1);
  return [
    {
      phaseNumber: formatString(translations.ReferralCampaign_phase_number, 1),
      title: translations.ReferralCampaign_phase_1_title,
      descriptionOne: isFirstOver ? afterFirst : translations.ReferralCampaign_phase_1_description,
      startDate: campaign.start_date_phase_one,
      endDate: firstEnd,
      timelineText: dated(
        isFirstOver ? translations.ReferralCampaign_ended : translations.ReferralCampaign_ends,
        firstEnd,
      ),
    },
    {
      phaseNumber: formatString(translations.ReferralCampaign_phase_number, 2),
      title: translations.ReferralCampaign_phase_2_title,
      descriptionOne: [
        translations.ReferralCampaign_paid_for_aligners,
        isSecondPending && dated(translations.ReferralCampaign_ends_capital, secondEnd),
      ]
        .filter(Boolean)
        .join('\n'),
      startDate: secondStart,
      endDate: secondEnd,
      timelineText: [
        dated(
          isSecondPending
            ? translations.ReferralCampaign_starts
            : translations.ReferralCampaign_started,
          secondStart,
        ),
        dated(translations.ReferralCampaign_ends, secondEnd),
      ]
        .filter(Boolean)
        .join(', '),
    },
  ];
};

export const getFractionSeparation = (
  end: number,
  now: number,
  unit: 'month' | 'week' | 'day' | 'hour',
) => {
  const left = dayjs(end).diff(now, unit, true);
  const whole = Math.floor(left);
  // Rounded, or 2.3 - 2 would count as more or less than 0.3 by chance.
  return { left, whole, fraction: Number((left - whole).toFixed(9)) };
};

const timeLeftText = (end: number, now: number) => {
  const months = getFractionSeparation(end, now, 'month');
  if (months.left > 1) {
    const { whole, fraction } = months;
    return fraction > 0.3 && fraction < 0.7
      ? formatString(translations.ReferralCampaign_time_duration_months_and_half, whole)
      : formatString(translations.ReferralCampaign_time_duration_months, Math.round(months.left));
  }
  const rounded = ({ whole, fraction }: typeof months) => (fraction > 0.6 ? whole + 1 : whole);
  const weeks = getFractionSeparation(end, now, 'week');
  if (weeks.left > 1)
    return formatString(translations.ReferralCampaign_time_duration_weeks, rounded(weeks));
  const days = getFractionSeparation(end, now, 'day');
  if (days.left > 1)
    return formatString(translations.ReferralCampaign_time_duration_days, Math.ceil(days.left));
  return formatString(
    translations.ReferralCampaign_time_duration_hours,
    rounded(getFractionSeparation(end, now, 'hour')),
  );
};

export const progressOf = (
  { startDate, endDate }: Pick<Phase, 'startDate' | 'endDate'>,
  now: number,
) => {
  const [start, end] = [timeOf(startDate), timeOf(endDate)];
  const isAhead = now < start;
  // A day is added to both, so that the bar shows something from the first moment.
  const sinceStart = (time: number) => dayjs(time).add(1, 'day').valueOf() - start;
  const threshold = sinceStart(end);
  return {
    isAhead,
    bar: threshold >= 0 ? { threshold, current: isAhead ? 0 : sinceStart(now) } : undefined,
    timeLeft: now >= start && now < end ? timeLeftText(end, now) : '',
  };
};
