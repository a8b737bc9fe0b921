import type { ToastContent } from '@/core/records/Overlays';
import { DISPLAY_TOAST, REMOVE_TOAST } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

const TOAST_STAYS = 2000;
let removal: ReturnType<typeof setTimeout> | undefined;

/** It goes by itself, also when its screen has closed meanwhile. */
export const showToast = (toast: ToastContent, stays = TOAST_STAYS) => {
  clearTimeout(removal);
  store.dispatch({ type: DISPLAY_TOAST, payload: toast });
  removal = setTimeout(() => store.dispatch({ type: REMOVE_TOAST }), stays);
};
