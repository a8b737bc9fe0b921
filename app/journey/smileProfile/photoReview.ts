import { pictureFields } from '@/assessment/requests/pictureFields';
import { ONBOARDINGFLOW_APP } from '@/core/constants/kinds';
import { imageTypes } from '@/core/records/Lead';
import type { Pose } from '@/core/records/Lead';
import type { PendingPhotos } from '@/core/store/actions';
import type { AlignerAcquisitionState } from '@/core/store/slices/alignerAcquisition';
import { findText } from '@/localization/translations';

import { CASE_STATUS } from '../router/leadStatuses';

type Lead = AlignerAcquisitionState;
type Photos = Pick<Lead, 'images' | 'pendingOBTImages'>;

type Verdict = 'accepted' | 'rejected' | 'retaken';
export type ReviewedPhoto = { pose: Pose; caption: string; uri: string; verdict: Verdict };

export const reviewedPhoto = ({ images, pendingOBTImages }: Photos, pose: Pose): ReviewedPhoto => {
  const { imageView, src, rejected } = images[pose];
  const retake = pendingOBTImages[pose];
  const verdict = !rejected ? 'accepted' : retake ? 'retaken' : 'rejected';
  return { pose, caption: imageView, uri: retake?.url ?? src, verdict };
};

/** Also those that are retaken already. */
export const rejectedPoses = ({ images }: Pick<Lead, 'images'>) =>
  imageTypes.filter((pose) => images[pose].rejected);

/** The retakes that are still asked for. */
export const wantedRetakes = (photos: Photos): PendingPhotos =>
  Object.fromEntries(
    rejectedPoses(photos).flatMap((pose) => {
      const retake = photos.pendingOBTImages[pose];
      return retake ? [[pose, retake]] : [];
    }),
  );

export const retakeCount = (retakes: PendingPhotos) => Object.keys(retakes).length;

/** Several codes share one text, which is told once. */
export const rejectionLines = (
  lead: Pick<Lead, 'images' | 'caseAcceptance' | 'photoRejectionReason'>,
) => {
  if (lead.caseAcceptance !== CASE_STATUS.PENDING_SALES || rejectedPoses(lead).length === 0)
    return [];
  const texts = lead.photoRejectionReason.map(
    (code) => findText(`obt_photo_rejected-${code}`) ?? code,
  );
  return [...new Set(texts)].map((text, index) => `${index + 1}. ${text}`);
};

export const pageAfterResubmission = (photos: Photos) =>
  retakeCount(wantedRetakes(photos)) === rejectedPoses(photos).length
    ? 'onboarding_review_progress'
    : 'resubmission_required';

export const resubmissionBody = (
  lead: Photos & Pick<Lead, 'leadSource' | 'opportunitySource' | 'countryCode'>,
  email: string,
) =>
  JSON.stringify({
    identifier: { email },
    lead_source: lead.leadSource || ONBOARDINGFLOW_APP,
    lead: {
      opportunity_source: lead.opportunitySource || ONBOARDINGFLOW_APP,
      country_code: lead.countryCode,
      ...pictureFields((pose) => lead.pendingOBTImages[pose]?.key ?? lead.images[pose].imageKey),
      lead_stage: 'photos_submitted',
    },
  });
