import { Platform } from 'react-native';

import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { Logger } from '@/core/logging/Logger';
import { useAppSelector } from '@/core/store/hooks';
import { APP_STORE_LINK, PLAY_STORE_LINK } from '@/core/website/externalUrls';
import { openLink } from '@/platform/sharing/sharing';

import { OneRedButtonPopUp } from './OneRedButtonPopUp';

const openStore = async () => {
  const link = AppConfig.IS_IOS ? APP_STORE_LINK : PLAY_STORE_LINK;
  try {
    await openLink(link);
  } catch (error) {
    Logger.error(error, 'An error occurred on opening play/app store');
  }
};

/** It has no build number, which can pass for the oldest. In development it stands in for a phone's app. */
const isWebApp = Platform.OS === 'web' && !AppConfig.IS_DEV;

/** Covers a phone's app while the back-end says that this build is too old to go on with. */
export const ForceUpdate = () => {
  const forceUpdate = useAppSelector(({ utility }) => utility.forceUpdate);
  if (!forceUpdate?.force_update || isWebApp) return null;
  return (
    <OneRedButtonPopUp
      hasTitle
      title="Update Available"
      description={forceUpdate.force_update_message}
      button1Text="Update"
      button1Color={Colors.ASTRAL}
      button1Handler={() => void openStore()}
    />
  );
};
