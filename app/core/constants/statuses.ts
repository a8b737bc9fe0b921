// Of a treatment, in the order in which it passes through them. The first three: not started.
export const INITIATED = 'INITIATED';
export const ALIGNERS_ORDERED = 'ALIGNERS_ORDERED';
export const PENDING = 'PENDING';
export const INPROGRESS = 'INPROGRESS';
export const COMPLETED = 'COMPLETED';
/** Of an upcoming treatment whose plan the patient has yet to approve. */
export const WAITING_TPV_APPROVAL = 'WAITING_TPV_APPROVAL';

// Outcomes of the review at the end of a series; COMPLETED is one too.
export const REVIEW_SUBMITTED = 'REVIEW_SUBMITTED';
export const REVIEW_SKIPPED = 'REVIEW_SKIPPED';
export const POST_SET_REVIEW_PENDING = 'POST_SET_REVIEW_PENDING';
export const APPROVED_FOR_RETAINERS = 'APPROVED_FOR_RETAINERS';
export const LUMSTAGE_REQUIRED = 'LUMSTAGE_REQUIRED';
export const REFINEMENT_REQUIRED = 'REFINEMENT_REQUIRED';
export const REFINEMENT_AOC_REQUIRED = 'REFINEMENT_AOC_REQUIRED';
export const CONTINUED_AS_REFINEMENT = 'CONTINUED_AS_REFINEMENT';
export const CONTINUED_AS_REFINEMENT_AOC = 'CONTINUED_AS_REFINEMENT_AOC';

// Kinds of treatment: `opportunity_type` is REFINEMENT or AFTER_SALES, and nothing for the first
// treatment; `refinement_type` is REFINEMENT or ADDITIONAL_OC, which means more aligners.
export const REFINEMENT = 'REFINEMENT';
export const AFTER_SALES = 'AFTER_SALES';
export const ADDITIONAL_OC = 'ADDITIONAL_OC';

/** Why the dashboard reloads the treatment without asking about the clinical review. */
export const SWITCH_PHOTO_CASES: readonly string[] = ['PHOTO', 'SWITCH'];
