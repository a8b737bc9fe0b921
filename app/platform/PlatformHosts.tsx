import { useEffect } from 'react';

import { NotificationBanner } from './notifications/NotificationBanner';
import { followPressKeys } from './input/pressKeys';
import { SystemAlertHost } from './modals/systemAlert';

/** What the browser needs once, in place of the phone's own. What it draws lies above everything else. */
export const PlatformHosts = () => {
  useEffect(followPressKeys, []);
  return (
    <>
      <SystemAlertHost />
      <NotificationBanner />
    </>
  );
};
