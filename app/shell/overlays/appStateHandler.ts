import { syncMoEngageOnBackground } from '@/core/analytics/moEngage';
import { IntercomService } from '@/core/chat/IntercomService';
import { formatLanguageCode } from '@/core/language/languageCode';
import { fetchSettings } from '@/core/requests/settingsRequests';
import type { AppStateName } from '@/platform/device/appState';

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
