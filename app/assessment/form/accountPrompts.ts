import { signOutUser } from '@/accounts/profile/signOut';
import { inTab, land } from '@/core/navigation/landings';
import { navigateTo } from '@/core/navigation/navigationService';
import { formatString, translations } from '@/localization/translations';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { navigateToHome } from '../waysOut';

const ask = (title: string, message: string, text: string, onPress: () => void) =>
  showSystemAlert({
    title,
    message,
    buttons: [
      { text: translations.ZUZ_TP_RejectPrompt_cancel, style: 'cancel' },
      { text, onPress },
    ],
  });

/** An account's details are changed in the profile, which leads back here. */
export const askToEditProfile = (obtId: string | undefined) =>
  ask(
    translations.OBT_user_edit_profile_header,
    translations.OBT_user_edit_profile_description,
    translations.edit,
    () => {
      navigateToHome();
      navigateTo('EditProfile', { source: 'Obt', obtId });
    },
  );

export const askToSignOut = (email: string, onConfirm: () => void) =>
  ask(
    formatString(translations.OBT_user_logout_popup_header, email),
    translations.OBT_user_logout_popup_description,
    translations.sign_out,
    onConfirm,
  );

export const changeAccount = () =>
  signOutUser(() =>
    land(inTab('Profile', { name: 'AuthenticationScreen', params: { source: 'Obt' } })),
  );
