import { ShowNotification } from '@/core/requests/ShowNotification';
import { translations } from '@/localization/translations';

/** For an answer that neither failed nor confirmed anything, about which the request says nothing. */
export const showUnconfirmed = () =>
  ShowNotification({
    title: translations.something_went_wrong_title,
    description: translations.something_went_wrong_description,
  });
