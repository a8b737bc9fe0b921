import type { ErrorRecord } from './errorRecord';
import { ShowNotification } from './ShowNotification';
import { translations } from '@/localization/translations';

/** For what went wrong without a request that would say so itself. */
export const showFailure = () =>
  ShowNotification({
    title: translations.something_went_wrong_title,
    description: translations.something_went_wrong_description,
  });

/** A request alerts of its own error; of an answer that merely confirms nothing it says nothing. */
export const showUnconfirmed = (error?: ErrorRecord) => {
  if (!error) showFailure();
};
