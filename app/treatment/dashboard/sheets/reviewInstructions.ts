import type { PhotoUploadSpecification } from '@/core/records/Treatment';
import { FOLLOW_INSTRUCTIONS, readVerdict, verdicts } from '@/core/treatment/verdicts';
import type { Consequences } from '@/core/treatment/verdicts';
import { formatString, translations } from '@/localization/translations';

/** What the review of the latest photos asks of the patient. */
export const reviewInstructions = (submission: PhotoUploadSpecification = {}) => {
  const verdict = readVerdict(submission.last_instruction);
  const consequences: Partial<Consequences> = verdict ? verdicts[verdict] : {};
  const { lead = FOLLOW_INSTRUCTIONS, leadAlone, firstLine } = consequences;
  const days = submission.last_instruction_args?.days_to_wear || '';
  const bullets = [
    ...(firstLine ? [formatString(translations[firstLine], days)] : []),
    ...(submission.details ?? []),
  ];
  const opening = bullets.length > 0 ? lead : leadAlone;
  return { lead: opening ? translations[opening] : '', bullets };
};
