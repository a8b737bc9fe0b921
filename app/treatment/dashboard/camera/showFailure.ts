import { ShowNotification } from '@/core/requests/ShowNotification';
import { translations } from '@/localization/translations';

/** For what went wrong without a request that would say so itself. */
export const showFailure = () =>
  ShowNotification({
    title: translations.something_went_wrong_title,
    description: translations.something_went_wrong_description,
  });
