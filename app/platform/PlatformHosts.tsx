import { useEffect } from 'react';

import { NotificationBanner } from './notifications/NotificationBanner';
import { followSpaceKey } from './input/spaceKey';
import { SystemAlertHost } from './modals/systemAlert';

/** What the browser needs once, in place of the phone's own. What it draws lies above everything else. */
export const PlatformHosts = () => {
  useEffect(followSpaceKey, []);
  return (
    <>
      <SystemAlertHost />
      <NotificationBanner />
    </>
  );
};
