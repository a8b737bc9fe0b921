import type { ErrorRecord } from '@/core/requests/errorRecord';
import { ShowNotification } from '@/core/requests/ShowNotification';
import { translations } from '@/localization/translations';

/** A request alerts of its own error; of an answer that merely confirms nothing it says nothing. */
export const showUnconfirmed = (error?: ErrorRecord) => {
  if (error) return;
  ShowNotification({
    title: translations.something_went_wrong_title,
    description: translations.something_went_wrong_description,
  });
};
