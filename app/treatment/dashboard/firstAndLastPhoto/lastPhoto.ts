import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import { COMPLETED } from '@/core/constants/statuses';
import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { notePlace } from '@/core/navigation/place';
import type { Treatment } from '@/core/records/Treatment';
import { answerOf, isBody } from '@/core/requests/answers';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { sendOnce, tellEnd } from '@/core/requests/sendOnce';
import { treatmentShows } from '@/core/treatment/keeper';
import { isFinished } from '@/core/treatment/stage';
import { translations } from '@/localization/translations';
import { getAlignerNumberForTracking } from '@/core/treatment/rules/tracking';

import { showToast } from '../../switching/toasts';
import { completeTreatment } from '../start/startRequests';
import type { PhotoContext, ProgressSetters } from './firstPhoto';
import { storeFrontPhoto } from './storeFrontPhoto';

const callCompleteTreatment = async (treatment: Treatment | null, isInFront: () => boolean) => {
  const end = await sendOnce({
    name: `end ${treatment?.id}`,
    what: COMPLETED,
    // It may have been completed before, with this end alone still open.
    isMade: () => treatmentShows(isFinished),
    send: completeTreatment,
    isHarmlessTwice: true,
  });
  if (!isBody(tellEnd(end))) return;
  logEvent(events.patient_offboarded_completed.id, {
    last_offboarding_type: getTreatmentTypeForTracking(treatment),
    total_treatments: treatment?.clubbed_ids?.length ?? 0,
    actual_end_date: new Date().toISOString(),
  });
  await getMyTreatment();
  if (isInFront()) navigateToProfileStack('TMMyProgress');
  else showToast('success', translations.congrats_on_completion);
};

/** Completes the treatment with this photo, and opens its progress for somebody who still waits for that. */
export const callUploadLastPhoto = async (
  { treatment, capturedPhoto, sent }: Pick<PhotoContext, 'treatment' | 'capturedPhoto' | 'sent'>,
  { setLoading }: Pick<ProgressSetters, 'setLoading'>,
) => {
  const isInFront = notePlace();
  setLoading(true);
  await answerOf(async () => {
    const id = treatment?.id ?? '';
    if (!isBody(await storeFrontPhoto('FINAL_IMAGE', 'image.jpeg', capturedPhoto, id, sent)))
      return;
    logEvent(events.photo_submitted.id, {
      aligner_set_number: getAlignerNumberForTracking(treatment),
      topic: 'Treatment Completed',
    });
    await callCompleteTreatment(treatment, isInFront);
  });
  setLoading(false);
};
