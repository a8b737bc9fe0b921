import { showFailure } from '@/core/messages/showFailure';
import { notePlace } from '@/core/navigation/place';
import { fetchCSOwnerName } from '@/core/requests/leadRequests';
import { DISPLAY_ALERT, REMOVE_ALERT } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { fetchtranslationCombination } from '@/core/website/externalUrls';
import { translations } from '@/localization/translations';

import { bookingAddress } from './addresses';
import { showOutsidePage } from './outsidePage';

export const loadCallOwner = () => {
  const { countryId, email, language, fullName } = store.getState().auth.user;
  return fetchCSOwnerName({
    countryCode: countryId,
    email,
    languageCode: language,
    name: fullName,
  });
};

const heldOwner = () => store.getState().alignerAcquisition.csOwnerName;

/** Asks first, then opens the page on which a call with customer service is booked. */
export const handleLumcal = (source: string, page = 'schedule-call', onOpen?: () => void) => {
  const open = async () => {
    const isInFront = notePlace();
    // The page is one person's calendar: without their name there is none.
    if (!heldOwner()) await loadCallOwner();
    const locale = await fetchtranslationCombination('web');
    if (!isInFront()) return;
    const owner = heldOwner();
    if (!owner) return showFailure();
    const { user } = store.getState().auth;
    onOpen?.();
    await showOutsidePage(bookingAddress({ locale, owner, page, user, source }));
  };
  const close = () => store.dispatch({ type: REMOVE_ALERT });

  store.dispatch({
    type: DISPLAY_ALERT,
    payload: {
      title: translations.redirecting,
      description: translations.LumCal_OpenLumCal,
      primaryText: translations.open,
      secondaryText: translations.cancel,
      onClickPrimary: () => {
        close();
        void open();
      },
      onClickSecondary: close,
    },
  });
};
