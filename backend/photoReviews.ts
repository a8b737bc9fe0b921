import { dayOf, daysAfter, nowIso } from './clock';
import type { Treatment } from './course';
import { refuse } from './service';

/** What a dentist can say of a patient's switch photos, and what they usually write with it. */
const usualWords: Record<string, string[]> = {
  MOVE_TO_NEXT_ALIGNER: ['Your aligners fit well. Keep using your chewies.'],
  CONTINUE_IN_CURRENT_ALIGNER: ['There is still a small gap at your upper front teeth.'],
  REQUEST_RESUBMISSION: ['Too dark', 'Taken without retractors'],
  BOOK_APPOINTMENT: ['An attachment has come off, and we would like to replace it.'],
  OTHERS: ['Our care team will get in touch with you today.'],
};

export const verdicts = Object.keys(usualWords);

/** Ends the review of the photos that were sent last. `days` more are to be worn where the aligner stays. */
export const giveVerdict = (
  treatment: Treatment,
  verdict: string,
  days: number,
  reasons?: string[],
) => {
  const words = usualWords[verdict] ?? refuse(404, `There is no verdict "${verdict}"`);
  const [review] = treatment.photo_upload_specifications;
  if (review?.last_submission_status !== 'PENDING')
    return refuse(409, 'No photos wait for a review');
  const stays = verdict === 'CONTINUE_IN_CURRENT_ALIGNER';
  if (stays && !(Number.isInteger(days) && days > 0)) refuse(400, 'days must be a whole number');

  review.last_submission_status = 'COMPLETED';
  review.last_instruction = verdict;
  review.last_instruction_args = stays ? { days_to_wear: days } : null;
  review.details = reasons ?? words;
  if (!stays) return;
  review.next_upload_date = dayOf(daysAfter(nowIso(), days));
  treatment.next_aligner_date = daysAfter(nowIso(), days + 2);
};
