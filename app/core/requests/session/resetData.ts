import { handleLogout } from '@/core/analytics/analytics';
import { Logger } from '@/core/logging/Logger';
import { SentryService } from '@/core/logging/SentryService';
import { Storage } from '@/core/storage/Storage';
import type { StorageKey } from '@/core/storage/Storage';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { clearCookies } from '@/platform/webPages/cookies';
import {
  cancelAll,
  removeAllDelivered,
  setBadge,
} from '@/platform/notifications/localNotifications';
import { messenger } from '@/platform/outside/messenger/messenger';

import { leaveSession } from './session';

/** Pop-ups and reminders of the treatment screens, which the next person is to see again. */
const flags: readonly StorageKey[] = [
  'clinic_review_initial_reminder',
  'start_lumstage_popup',
  'lumstage_review_popup',
  'clinic_review_picture_upload_popup',
  'refinement_additional_oc_initiated_reminder',
  'show_retainers_last_aligner_popup',
  'hide_retainers_photo_upload_for_review',
  'last_aligner_photo_upload_success',
  'last_aligner_photo_upload_via_myprogress',
];

/** Runs a step whose failure must not keep the later ones from running. */
const start = (step: () => unknown) =>
  Promise.resolve()
    .then(step)
    .catch((error) => Logger.error(error, 'A step of the sign-out clean-up failed'));

/**
 * Removes from the phone what belongs to the person who leaves. The store is reset by the caller.
 * The stored session is gone when it is done; outside services may still be signing out.
 */
export const resetData = async (): Promise<void> => {
  leaveSession();
  start(cancelAll);
  start(removeAllDelivered);
  start(() => setBadge(0));
  start(() => messenger.logout());
  for (const flag of flags) await Storage._storeDataItem(flag, false);
  await Storage._clearStorage();
  await start(handleLogout);
  start(clearCookies);
  start(async () => (await import('@/platform/files/files')).deleteAllFiles());
  start(() => SentryService.unRegisterLoggedInUser());
  start(() => bugReports.logout());
};
