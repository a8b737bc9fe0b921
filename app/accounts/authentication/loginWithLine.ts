import { buildSetting } from '@/core/config/buildSettings';
import { showMessage } from '@/core/messages/showMessage';
import { translations } from '@/localization/translations';
import { line } from '@/platform/outside/line/line';

export const showLineError = (message: string) =>
  showMessage({
    title: translations.error,
    description: message || translations.something_went_wrong,
  });

/** LINE's access token. Where there is none, people have been told why, or an earlier tap brings it. */
export const loginWithLine = async (): Promise<string | undefined> => {
  try {
    return (await line.login(buildSetting('LINE_CHANNEL_ID')))?.accessToken;
  } catch (error) {
    showLineError(error instanceof Error ? error.message : '');
    return undefined;
  }
};
