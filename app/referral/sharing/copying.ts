/*
 * Copies a link and shows the outcome as a toast at the top of the screen, running the success
 * callback only when the clipboard took the link.
 */
import { showToast } from '@/core/messages/showToast';
import { translations } from '@/localization/translations';

import { TOAST_STAYS } from '../referralConstants';
import { copyLink } from './shareOperations';

export const displayToastMessage = (content: string) =>
  showToast({ type: 'success-left', content, position: 'top' }, TOAST_STAYS);

export const displayToastAfterCopy = () => displayToastMessage('Successfully copied');

/** Says how it went, and gives whether the link was copied. */
export const copyAndTell = async (link: string, onCopied = displayToastAfterCopy) => {
  // `copyLink` resolves to false on a refusal instead of rejecting, so no `try` is needed.
  const isCopied = await copyLink(link);
  if (isCopied) onCopied();
  else showToast({ type: 'error', content: translations.something_wrong, position: 'top' });
  return isCopied;
};
