import { getAlignerDetails } from '@/core/records/alignerDetails';
import type { LeadOpportunity } from '@/core/records/Lead';
import type { PendingPhotos } from '@/core/store/actions';
import { translations } from '@/localization/translations';

import {
  pageAfterResubmission,
  rejectionLines,
  resubmissionBody,
  reviewedPhoto,
  wantedRetakes,
} from './photoReview';
import { answerRows } from './SubmissionSummary';

const retake = (name: string) => ({ url: `https://photos/${name}`, key: name });

/** The front and the upper view are rejected. */
const leadWith = (pendingOBTImages: PendingPhotos, opportunity: LeadOpportunity = {}) => ({
  ...getAlignerDetails({
    country_code: 'vn',
    upper_view: 'https://photos/old-3',
    picture_upload_1: 'old-1',
    picture_upload_2: 'old-2',
    picture_upload_3: 'old-3',
    picture_upload_4: 'old-4',
    opportunity: {
      case_acceptance: 'Pending_Sales',
      photo1_rejected: true,
      photo3_rejected: true,
      ...opportunity,
    },
  }),
  pendingOBTImages,
  leadSource: '',
  opportunitySource: 'Campaign',
});

test('a retake shows and is sent in the place of its photo, and the others keep theirs', () => {
  const lead = leadWith({ front_view: retake('new-1') });
  expect(reviewedPhoto(lead, 'front_view')).toMatchObject({
    verdict: 'retaken',
    uri: 'https://photos/new-1',
  });
  expect(reviewedPhoto(lead, 'upper_view')).toMatchObject({
    verdict: 'rejected',
    uri: 'https://photos/old-3',
  });
  expect(JSON.parse(resubmissionBody(lead, 'linh@example.com'))).toEqual({
    identifier: { email: 'linh@example.com' },
    lead_source: 'Onboarding Flow - App',
    lead: {
      opportunity_source: 'Campaign',
      country_code: 'vn',
      picture_upload_1: 'new-1',
      picture_upload_2: 'old-2',
      picture_upload_3: 'old-3',
      picture_upload_4: 'old-4',
      lead_stage: 'photos_submitted',
    },
  });
});

test('a retake of a photo that is not rejected is not wanted, and makes up for no other', () => {
  const lead = leadWith({ front_view: retake('new-1'), side_view: retake('stale') });
  expect(wantedRetakes(lead)).toEqual({ front_view: retake('new-1') });
  expect(pageAfterResubmission(lead)).toBe('resubmission_required');
  expect(
    pageAfterResubmission(leadWith({ front_view: retake('a'), upper_view: retake('b') })),
  ).toBe('onboarding_review_progress');
});

test('reasons are numbered and told once each, while photos are asked for', () => {
  const reasons = { opp_photo_rejection_reason: 'Photos Unclear;Too dark;Irrelevant photos' };
  const linesOf = (more: LeadOpportunity) => rejectionLines(leadWith({}, { ...reasons, ...more }));
  expect(linesOf({})).toEqual([
    `1. ${translations['obt_photo_rejected-Photos Unclear']}`,
    '2. Too dark',
  ]);
  expect(linesOf({ case_acceptance: 'Others' })).toEqual([]);
  expect(linesOf({ photo1_rejected: false, photo3_rejected: false })).toEqual([]);
});

test.each([
  [
    {
      describe_your_teeth: 'Minor Crooked teeth;Crowding',
      invisible_braces_concern: 'None of the above',
      treatment_goals: 'A wedding',
    },
    ['Crooked teeth, Crowding teeth', 'None of the above', 'A wedding'],
  ],
  [
    { describe_your_teeth: 'Overbite;Crowding', invisible_braces_concern: '' },
    ['Overbite, Crowding teeth', '-', '-'],
  ],
  [{}, ['-', '-', '-']],
])('the summary of %j', (lead, values) => {
  expect(answerRows(getAlignerDetails(lead)).map(({ value }) => value)).toEqual(values);
});
