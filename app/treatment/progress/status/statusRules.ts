import { slashDateFormat } from '@/core/constants/dateFormats';
import { marketOf } from '@/core/constants/markets';
import type { Routes } from '@/core/navigation/params/Routes';
import type { Route } from '@/core/navigation/routes';
import type { ReferralBanner } from '@/core/records/Referral';
import type { Treatment } from '@/core/records/Treatment';
import { mayRefer } from '@/core/treatment/rights';
import { formatDate } from '@/localization/dates';
import dayjs from '@/localization/dayjs';
import { translations } from '@/localization/translations';
import { streamsOf } from '@/core/treatment/rules/aligners';

import type { StartKind } from './statusPages';

type Delivery = Routes['StatusScreen']['deliveryDate'];

/** "29/03/2024 - 04/04/2024": the estimate, or else the week that is usual after the day of the order. */
export const deliveryWindow = (deliveryDate: Delivery, countryCode: string | undefined) => {
  if (!deliveryDate) return '';
  const usualWeek = (ordered: string) => {
    const start = dayjs(ordered).add(marketOf(countryCode).weeksToDelivery, 'week');
    return [start, start.add(6, 'day')];
  };
  const days =
    typeof deliveryDate === 'string'
      ? usualWeek(deliveryDate)
      : [deliveryDate.from, deliveryDate.to];
  return days.flatMap((day) => formatDate(day, slashDateFormat) || []).join(' - ');
};

type StartStep = Route<
  'PickDateAndTime' | 'SetReminders' | 'TMCapturePhoto' | 'LumSmartCameraGuide'
>;

/** A start that was broken off goes on where it was left. A refinement keeps its own place. */
export const nextStartStep = (treatmentType: StartKind, treatment: Treatment | null): StartStep => {
  const started = treatmentType === 'SET' ? treatment : treatment?.upcoming_treatment;
  const reached = started?.app_on_boarding_status ?? '';

  if (!['START_DATE_SELECTED', 'REMINDER_SET', 'PHOTO_UPLOADED'].includes(reached))
    return { name: 'PickDateAndTime', params: { treatmentType } };
  if (treatmentType !== 'SET')
    return {
      name: 'TMCapturePhoto',
      params: {
        treatmentType,
        subHeading: translations.we_have_latest_pictures,
        imageCaption: translations.from_previous_treatment,
      },
    };
  if (streamsOf(treatment).isLumSmartStream2)
    return {
      name: 'LumSmartCameraGuide',
      params: { comingFrom: 'lumSmartOnBoarding', treatmentType },
    };
  if (reached === 'START_DATE_SELECTED') return { name: 'SetReminders' };
  return {
    name: 'TMCapturePhoto',
    params: {
      subHeading: translations.take_photo_to_mark_start,
      comingFrom: 'onBoarding',
      imageCaption: translations.use_the_guide,
    },
  };
};

/** Singapore has a contest while its campaign runs. */
export const referralCardOf = (
  banner: ReferralBanner,
  countryId: string | undefined,
  now: number,
) => {
  if (!mayRefer({ countryId }) || Object.keys(banner).length === 0) return undefined;
  const { start_date_phase_one: start, end_date_phase_two: end } = banner.referral_campaign ?? {};
  const isRunning = start && end && !dayjs(start).isAfter(now) && !dayjs(end).isBefore(now);
  return marketOf(countryId).hasReferralCampaigns && isRunning ? 'contest' : 'banner';
};

/** What the aligners being made are for, as the reports name it. */
export const awaitedTreatmentType = (treatment: Treatment | null) => {
  const upcoming = treatment?.upcoming_treatment;
  if (
    upcoming?.app_on_boarding_status === 'PENDING' &&
    upcoming.opportunity_type === 'REFINEMENT'
  ) {
    if (upcoming.refinement_type === 'REFINEMENT') return 'Refinement';
    if (upcoming.refinement_type === 'ADDITIONAL_OC') return 'Add oc';
  }
  return 'After Sales';
};
