import { NotificationBanner } from './NotificationBanner';
import { SystemAlertHost } from './systemAlert';

/** What the browser needs drawn once, above everything else, in place of the phone's own. */
export const PlatformHosts = () => (
  <>
    <SystemAlertHost />
    <NotificationBanner />
  </>
);
