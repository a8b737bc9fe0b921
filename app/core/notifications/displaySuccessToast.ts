import type { ToastContent } from '@/core/records/Overlays';
import { DISPLAY_TOAST, REMOVE_TOAST } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

type Options = Pick<ToastContent, 'toastStyle'> & { stays?: number };

/** At the top of the screen. It goes by itself, also when its screen has closed meanwhile. */
export const displaySuccessToast = (content: string, { stays = 2000, ...look }: Options = {}) => {
  const payload: ToastContent = { type: 'success', position: 'top', content, ...look };
  store.dispatch({ type: DISPLAY_TOAST, payload });
  setTimeout(() => store.dispatch({ type: REMOVE_TOAST }), stays);
};
