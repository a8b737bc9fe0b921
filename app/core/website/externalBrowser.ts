import { events } from '@/core/analytics/events';
import { logEvent } from '@/core/analytics/analytics';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { Logger } from '@/core/logging/Logger';
import * as inAppBrowser from '@/platform/webPages/inAppBrowser';
import { openLink } from '@/platform/sharing/sharing';

import { withoutQueries } from './withoutQueries';

const reportUnopened = (error: unknown) =>
  Logger.error(new Error(withoutQueries(String(error))), 'Cant open external browser');

/** Opens an address outside the app: in the browser, or in the app that handles it. */
export const openExternalLink = async (address: string): Promise<void> => {
  try {
    await openLink(address);
  } catch (error) {
    reportUnopened(error);
  }
};

/** A phone that refuses the long address may take the plain page, where people sign in themselves. */
export const openExternalBrowserWithFallback = async (address: string) => {
  try {
    await openLink(address);
  } catch {
    logEvent(events.skytrail_login_without_token.id);
    await openExternalLink(address.split('?')[0] ?? address);
  }
};

/** Android loses the browser when it opens during a transition or under a dialog that closes. */
export const waitBeforeOpeningBrowser = () =>
  new Promise<void>((resolve) => {
    requestIdleCallback(() => setTimeout(resolve, 0), { timeout: 1000 });
  });

/** Opens a page over the app, or outside it on a phone that cannot. */
export const openInAppBrowser = async (address: string): Promise<void> => {
  if (AppConfig.IS_ANDROID) await waitBeforeOpeningBrowser();
  try {
    await inAppBrowser.openInAppBrowser(address, Colors.NAVY_BLUE_2);
  } catch {
    await openExternalBrowserWithFallback(address);
  }
};
