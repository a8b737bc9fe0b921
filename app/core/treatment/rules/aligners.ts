import type { HeldTreatment } from '@/core/records/Treatment';
import { daysBetween } from '@/core/time/days';
import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';

/** The number on the aligner worn now, or on the next. The LumStages count from 1 again. */
export const getCurrentAligner = (treatment: HeldTreatment, next = false) => {
  if (!treatment) return 0;
  const { aligner_in_effect: worn = 0, clubbed_set_aligner_count: set = 0 } = treatment;
  const number = worn + (next ? 1 : 0);
  return number <= set ? number : number - set;
};

/** The planned set is over, and a LumStage aligner is worn. */
export const isInLumstages = (treatment: HeldTreatment) =>
  (treatment?.aligner_in_effect ?? 0) > (treatment?.clubbed_set_aligner_count ?? 0);

/** The last of the set, or in the LumStages the last of those. */
export const isUserOnLastAlignerOfCurrentTreatment = (treatment: HeldTreatment) => {
  const {
    aligner_in_effect: worn,
    clubbed_set_aligner_count: set,
    clubbed_lum_aligner_count: lumstages = 0,
  } = treatment ?? {};
  if (!worn || !set) return false;
  return worn === (worn > set ? set + lumstages : set);
};

/** By the calendar: 0 on the switch day, negative after it. Without a switch date it is today. */
export const daysLeftToSwitch = (treatment: HeldTreatment, now: Dayjs = dayjs()) =>
  daysBetween(now, treatment?.next_aligner_date ?? now);

/** What the clinic asks for with each switch, and what it said of the last photos. */
export const photoSpecificationOf = (treatment: HeldTreatment) =>
  treatment?.photo_upload_specifications?.[0];

/** LumSmart wants three photos before a switch; in stream 2 a dentist reviews them first. */
export const streamsOf = (treatment: HeldTreatment) => {
  const asked = photoSpecificationOf(treatment);
  const isLumSmart = asked?.number_of_photos_required === 3;
  const isReviewed = asked?.instruction_type === 'LUM_SMART_FLOW';
  return {
    isLumSmartStream1: isLumSmart && !isReviewed,
    isLumSmartStream2: isLumSmart && isReviewed,
  };
};

/** Whether three photos stand before the next switch. On the last aligner the review takes their place. */
export const needsSwitchPhotos = (treatment: HeldTreatment) => {
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);
  return (
    (isLumSmartStream1 || isLumSmartStream2) && !isUserOnLastAlignerOfCurrentTreatment(treatment)
  );
};

/** Differs for every aligner that a patient wears, through all treatments. */
export const alignerKeyOf = (treatment: HeldTreatment) =>
  `${treatment?.id}/${treatment?.aligner_in_effect}`;
