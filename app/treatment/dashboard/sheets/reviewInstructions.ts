import type { PhotoUploadSpecification } from '@/core/records/Treatment';
import { FOLLOW_INSTRUCTIONS, readVerdict, verdicts } from '@/core/treatment/verdicts';
import { formatString, translations } from '@/localization/translations';

/** What the review of the latest photos asks of the patient. */
export const reviewInstructions = (submission: PhotoUploadSpecification = {}) => {
  const verdict = readVerdict(submission.last_instruction);
  const { lead = FOLLOW_INSTRUCTIONS, firstLine = undefined } = verdict ? verdicts[verdict] : {};
  const days = submission.last_instruction_args?.days_to_wear || '';
  return {
    lead: translations[lead],
    bullets: [
      ...(firstLine ? [formatString(translations[firstLine], days)] : []),
      ...(submission.details ?? []),
    ],
  };
};
