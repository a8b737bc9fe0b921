import type { Treatment } from '@/core/records/Treatment';
import {
  evaluate,
  last,
  lumstage,
  lumstagesReleased,
  review,
  stream1,
  upcoming,
} from '@/core/treatment/rules/treatmentFixtures';
import type { When } from '@/core/treatment/rules/treatmentFixtures';

import { duePopUps, isRetainerPopUpOutdated } from './popUpRules';
import type { PopUpFacts, PopUpFlags } from './popUpRules';

const factsOf = (when: When, parts: Treatment[], more: Partial<PopUpFacts>): PopUpFacts => ({
  ...evaluate(when, parts),
  flags: {},
  asksForReview: true,
  isHereForSurvey: false,
  hasRetainerPage: true,
  photoPromptShown: false,
  ...more,
});

const reminded = (flags?: PopUpFlags, more?: Partial<PopUpFacts>) => ({
  flags: { clinic_review_initial_reminder: true, ...flags },
  ...more,
});
const seen = { show_retainers_last_aligner_popup: 'seen' };
const photoSent = {
  show_retainers_last_aligner_popup: 'to_show',
  last_aligner_photo_upload_success: true,
};
const asked = { photoPromptShown: true };
const lumstagesNext = [last, review('LUMSTAGE_REQUIRED'), lumstagesReleased];
const moreAligners = [last, upcoming('ADDITIONAL_OC', 'INITIATED')];

// prettier-ignore
test.each<[name: string, when: When, parts: Treatment[], more: Partial<PopUpFacts>, first?: string]>([
  ['mid-treatment', 15, [], {}],
  ['last aligner', 5, [last], {}, 'clinic-review-initial-reminder'],
  ['last aligner, come for a survey after a switch', 5, [last], { isHereForSurvey: true, asksForReview: false }],
  ['last LumStage', 5, [lumstage(2)], {}, 'clinic-review-initial-reminder'],
  ['reminded', 5, [last], reminded(), 'retainers-last-aligner-popup'],
  ['too late to remind', 15, [last], {}, 'retainers-last-aligner-popup'],
  ['no retainer page', 5, [last], reminded({}, { hasRetainerPage: false })],
  ['retainers seen', 5, [last, stream1], reminded(seen)],
  ['retainers in the LumStages', 5, [lumstage(2)], reminded(photoSent)],
  ['switch photo awaited', 5, [last], reminded({}, asked)],
  ['switch photo sent', 5, [last], reminded(photoSent, asked), 'retainers-last-aligner-popup'],
  ['LumSmart awaits no photo', 5, [last, stream1], reminded({}, asked), 'retainers-last-aligner-popup'],
  ['switched from the progress screen', 5, [last], reminded({ last_aligner_photo_upload_via_myprogress: 'via_myprogress' })],
  ['shown after a progress photo', 5, [last], reminded({ ...photoSent, last_aligner_photo_upload_via_myprogress: 'via_myprogress_popup_shown' })],

  ['last day, before the evening', '14 20:00', [last], reminded(seen)],
  ['last evening', '14 20:01', [last], reminded(seen), 'take-picture-for-clinic-review'],
  ['last evening, answered', '14 21:00', [last], reminded({ ...seen, clinic_review_picture_upload_popup: true })],
  ['last evening, asked for again', '14 21:00', [last, review('REVIEW_SKIPPED')], reminded({ ...seen, clinic_review_picture_upload_popup: false }), 'take-picture-for-clinic-review'],
  ['last evening, photos taken at the clinic', '14 21:00', [last, review('REVIEW_SKIPPED', true)], reminded(seen)],
  ['last evening, just switched', '14 21:00', [last], reminded(seen, { asksForReview: false })],
  ['review sent', 15, [last, review('REVIEW_SUBMITTED')], {}, 'retainers-photo-upload-for-review'],
  ['review sent, answered', 15, [last, review('REVIEW_SUBMITTED')], { flags: { hide_retainers_photo_upload_for_review: true } }],

  ['LumStages from tomorrow', 14, lumstagesNext, reminded()],
  ['LumStages from today', 15, lumstagesNext, {}, 'start-lumstage'],
  ['LumStages, answered', 15, lumstagesNext, { flags: { start_lumstage_popup: true } }],
  ['LumStages approved', 10, [lumstage(1), review('APPROVED_FOR_RETAINERS')], {}, 'lumstage-review'],
  ['LumStages approved at the clinic', 10, [lumstage(1), review('APPROVED_FOR_RETAINERS', true)], {}],
  ['LumStages approved, answered', 10, [lumstage(1), review('APPROVED_FOR_RETAINERS')], { flags: { lumstage_review_popup: true } }],
  ['more aligners, not due', 14, moreAligners, reminded(seen)],
  ['more aligners', 15, moreAligners, {}, 'refinement-additional-oc-initiated-reminder'],
  ['more aligners, answered', 15, moreAligners, { flags: { ...seen, refinement_additional_oc_initiated_reminder: true } }],
])('%s', (...[, when, parts, more, first]) => {
  expect(duePopUps(factsOf(when, parts, more))[0]).toBe(first);
});

test.each<[Treatment[], boolean]>([
  [[last], false],
  [[review('REVIEW_SUBMITTED')], false],
  [[last, review('REVIEW_SUBMITTED')], true],
  [[last, review('COMPLETED')], true],
  [[last, upcoming('REFINEMENT', 'PENDING', 15)], true],
])(
  '%#: "You’re almost there" is put away for good once the review has begun',
  (parts, isOutdated) => {
    expect(isRetainerPopUpOutdated(factsOf(15, parts, {}))).toBe(isOutdated);
  },
);
