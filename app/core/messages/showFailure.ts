import type { ErrorRecord } from '@/core/requests/errorRecord';
import { translations } from '@/localization/translations';

import { showMessage } from './showMessage';

/** For what went wrong without a request that would say so itself. */
export const showFailure = () =>
  showMessage({
    title: translations.something_went_wrong_title,
    description: translations.something_went_wrong_description,
  });

/** A request alerts of its own error; of an answer that merely confirms nothing it says nothing. */
export const showUnconfirmed = (error?: ErrorRecord) => {
  if (!error) showFailure();
};

/** For a change whose end is open: whoever tries again at once may make it twice. */
export const showNotConfirmed = (onRead?: () => void) =>
  showMessage({
    title: translations.not_confirmed_yet,
    description: translations.not_confirmed_yet_description,
    toolbar: [{ text: translations.ok, onPress: onRead }],
  });

/** For a change that had to stay behind an earlier one, whose end is open. */
export const showNotSent = () =>
  showMessage({
    title: translations.not_sent,
    description: translations.not_sent_description,
  });

/** For an answer to a time, or to another clinic, that does not hold any more. */
export const showVisitChanged = () =>
  showMessage({
    title: translations.appointment_changed,
    description: translations.appointment_changed_description,
  });
