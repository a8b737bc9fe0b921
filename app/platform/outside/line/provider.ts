import { translations } from '@/localization/translations';

import type { Line } from './standIn';

/** What a page that was closed is called: by LINE and by its package on Android, and by LINE on iPhones. */
const closed = ['CANCEL', 'LOGIN_CANCELLED', '3003'];

/** LINE's own texts are for developers, and may hold a whole stack trace. Without one people read a general text. */
const forPeople = (error: unknown) => {
  const code = error instanceof Error && 'code' in error ? String(error.code) : '';
  const message = closed.includes(code) ? translations.sign_in_line_cancelled : '';
  return new Error(message, { cause: error });
};

const sdkFor = async (channelId: string) => {
  const { default: sdk } = await import('@xmartlabs/react-native-line');
  await sdk.setup({ channelId });
  return sdk;
};

/** LINE's own SDK, which opens the app of LINE where there is one. */
export const provider: Line = {
  login: async (channelId) => {
    try {
      const sdk = await sdkFor(channelId);
      const { accessToken } = await sdk.login({});
      return { accessToken: accessToken.accessToken };
    } catch (error) {
      throw forPeople(error);
    }
  },
  /** It keeps its token from one start of the app to the next. On Android it refuses whoever has none. */
  logout: async (channelId) => {
    const sdk = await sdkFor(channelId);
    await sdk.logout().catch(() => {});
  },
};
