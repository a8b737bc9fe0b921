import type { PhotoUploadSpecification } from '@/core/records/Treatment';
import { daysBetween } from '@/core/time/days';
import { FOLLOW_INSTRUCTIONS, readVerdict, verdicts } from '@/core/treatment/verdicts';
import type { Consequences } from '@/core/treatment/verdicts';
import dayjs from '@/localization/dayjs';
import { formatString, translations } from '@/localization/translations';

/** Until the next photos are due, and never more than the dentist said; without end where neither is known. */
const daysLeftToWear = ({ last_instruction_args, next_upload_date }: PhotoUploadSpecification) =>
  Math.min(
    last_instruction_args?.days_to_wear || Infinity,
    next_upload_date ? daysBetween(dayjs(), next_upload_date) : Infinity,
  );

/** What the review of the latest photos asks of the patient. */
export const reviewInstructions = (submission: PhotoUploadSpecification = {}) => {
  const verdict = readVerdict(submission.last_instruction);
  const consequences: Partial<Consequences> = verdict ? verdicts[verdict] : {};
  const { lead = FOLLOW_INSTRUCTIONS, leadAlone, firstLine } = consequences;
  const days = daysLeftToWear(submission);
  const isWornOn = verdict === 'CONTINUE_IN_CURRENT_ALIGNER';
  const line =
    isWornOn && days === 1 ? 'LumSmartS2_Switch_wear_current_aligners_singular' : firstLine;
  const bullets = [
    ...(line && !(isWornOn && days < 1)
      ? [formatString(translations[line], Number.isFinite(days) ? days : '')]
      : []),
    ...(submission.details ?? []),
  ];
  const opening = bullets.length > 0 ? lead : leadAlone;
  return { lead: opening ? translations[opening] : '', bullets };
};
