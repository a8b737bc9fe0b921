import { syncMoEngageOnBackground } from '@/core/analytics/moEngage';
import { formatLanguageCode } from '@/core/requests/languageCode';
import { IntercomService } from '@/core/notifications/IntercomService';
import type { AppStateName } from '@/platform/device/appState';

import { fetchSettings } from '../shared/settingsRequests';

const REFRESH_AFTER = 3000;

let timer: ReturnType<typeof setTimeout> | undefined;

const refresh = async () => {
  IntercomService.handlePushMessage();
  await fetchSettings(await formatLanguageCode());
};

/** Brings messages and settings up to date once the app has been in front for a moment. */
export const appStateHandler = (state: AppStateName) => {
  if (state === 'background') syncMoEngageOnBackground();
  if (state !== 'active') return;
  clearTimeout(timer);
  timer = setTimeout(() => void refresh(), REFRESH_AFTER);
};
