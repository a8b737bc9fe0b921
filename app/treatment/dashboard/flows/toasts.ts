import type { ToastContent } from '@/core/records/Overlays';
import type { Treatment } from '@/core/records/Treatment';
import { DISPLAY_TOAST, REMOVE_TOAST } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { formatString, translations } from '@/localization/translations';

import { getCurrentAligner, isInLumstages } from '../rules/aligners';

const TOAST_STAYS = 2000;

let removal: ReturnType<typeof setTimeout> | undefined;

export const showToast = (type: ToastContent['type'], content: string) => {
  store.dispatch({ type: DISPLAY_TOAST, payload: { type, content, position: 'top' } });
  clearTimeout(removal);
  removal = setTimeout(() => store.dispatch({ type: REMOVE_TOAST }), TOAST_STAYS);
};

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
