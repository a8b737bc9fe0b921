import { useEffect } from 'react';

import { NotificationBanner } from './notifications/NotificationBanner';
import { followSpaceKey } from './screen/spaceKey';
import { SystemAlertHost } from './screen/systemAlert';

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
