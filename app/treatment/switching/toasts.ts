import { showToast as showForAMoment } from '@/core/messages/showToast';
import type { ToastContent } from '@/core/records/Overlays';
import type { Treatment } from '@/core/records/Treatment';
import { getCurrentAligner, isInLumstages } from '@/core/treatment/rules/aligners';
import { formatString, translations } from '@/localization/translations';

export const showToast = (type: ToastContent['type'], content: string) =>
  showForAMoment({ type, content, position: 'top' });

/** Names the aligner that the patient has just switched to. */
export const displaySuccessToast = (treatment: Treatment) => {
  const aligner = getCurrentAligner(treatment);
  showToast(
    'success',
    isInLumstages(treatment)
      ? formatString(translations.hurray_lumstage, aligner)
      : formatString(translations.hurray, `${aligner}/${treatment.no_of_aligner}`),
  );
};
