import { useEffect } from 'react';

import { NotificationBanner } from './NotificationBanner';
import { followSpaceKey } from './spaceKey';
import { SystemAlertHost } from './systemAlert';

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
