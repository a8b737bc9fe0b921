import { translations } from '@/localization/translations';

import { showSystemAlert } from '../../modals/systemAlert';

/** For a service's page whose code has not come. */
export const showNotOpened = () =>
  showSystemAlert({
    title: translations.something_went_wrong_title,
    message: translations.something_went_wrong_description,
    buttons: [{ text: translations.ok }],
  });
