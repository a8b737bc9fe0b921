import { handleLogout } from '@/core/analytics/analytics';
import { moEngageLogout } from '@/core/analytics/moEngage';
import { buildSetting } from '@/core/config/buildSettings';
import { Logger } from '@/core/logging/Logger';
import { SentryService } from '@/core/logging/SentryService';
import { Storage } from '@/core/storage/Storage';
import { claimSaved, writeOverOthers } from '@/core/store/persistence';
import { filesSetAside } from '@/core/store/photosSetAside';
import { flagsOf, offers } from '@/core/treatment/offers';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { clearCookies } from '@/platform/webPages/cookies';
import {
  cancelAll,
  removeAllDelivered,
  setBadge,
} from '@/platform/notifications/localNotifications';
import { messenger } from '@/platform/outside/messenger/messenger';
import { usesSdk } from '@/platform/outside/services';

import { isSignedIn, leaveSession } from './session';

/** Runs a step whose failure must not keep the later ones from running. */
const start = (step: () => unknown) =>
  Promise.resolve()
    .then(step)
    .catch((error) => Logger.error(error, 'A step of the sign-out clean-up failed'));

/** Only LINE's own SDK keeps anything on the phone. A start does without its code. */
const leaveLine = async () => {
  if (!usesSdk('line')) return;
  const { line } = await import('@/platform/outside/line/line');
  await line.logout(buildSetting('LINE_CHANNEL_ID'));
};

const clearUp = async (clearStorage: () => Promise<unknown>) => {
  start(cancelAll);
  start(removeAllDelivered);
  start(() => setBadge(0));
  start(messenger.logout);
  start(moEngageLogout);
  // The next person is to see the dashboard's pop-ups again.
  for (const flag of flagsOf(offers)) await Storage._storeDataItem(flag, false);
  await clearStorage();
  await start(handleLogout);
  start(clearCookies);
  start(SentryService.unRegisterLoggedInUser);
  start(bugReports.logout);
  start(leaveLine);
};

/**
 * Removes from the phone what belongs to the person who leaves. The store is reset by the caller.
 * The stored session is gone when it is done; outside services may still be signing out.
 */
export const resetData = async (): Promise<void> => {
  leaveSession();
  writeOverOthers();
  let isCleared = false;
  await clearUp(async () => {
    isCleared = await Storage._clearStorage();
  });
  claimSaved(true);
  start(async () => {
    const { deleteAllFiles } = await import('@/platform/files/files');
    await deleteAllFiles(await filesSetAside());
    // A full Android phone takes nothing out of its storage before there is room again.
    if (!isCleared && !isSignedIn()) await Storage._clearStorage();
  });
};

/**
 * The same of a person whose place somebody else takes in this window of the browser. They may still be
 * in another one, with photos that wait to be sent.
 */
export const clearAfterOther = () => clearUp(Storage.clearPersonalData);
