import { buildSetting } from '@/core/config/buildSettings';
import { showMessage } from '@/core/messages/showMessage';
import { translations } from '@/localization/translations';
import { line } from '@/platform/outside/line/line';

// The button may be pressed as soon as it shows, before the rest of the app has started.
line.setup({ channelId: buildSetting('LINE_CHANNEL_ID') });

export const showLineError = (message: string) =>
  showMessage({
    title: translations.error,
    description: message || translations.something_went_wrong,
  });

/** LINE's access token. Where there is none, people have been told why, or an earlier tap brings it. */
export const loginWithLine = async (): Promise<string | undefined> => {
  try {
    return (await line.login())?.accessToken;
  } catch (error) {
    showLineError(error instanceof Error ? error.message : '');
    return undefined;
  }
};
