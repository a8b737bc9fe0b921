import { Platform } from 'react-native';

export type Cookie = {
  name: string;
  value: string;
  path?: string;
  domain?: string;
  expires?: Date;
  secure?: boolean;
};

/** Writes a cookie that web pages shown in the app send to `origin`. False when it was refused. */
export const setCookie = async (origin: string, cookie: Cookie): Promise<boolean> => {
  const { default: cookies } = await import('@preeternal/react-native-cookie-manager');
  const { expires, path = '/', ...rest } = cookie;
  return cookies.set(
    origin,
    { ...rest, path, ...(expires && { expires: expires.toISOString() }) },
    { iosCookieStore: 'webKit' },
  );
};

/** Removes every cookie, of pages and of requests. */
export const clearCookies = async (): Promise<void> => {
  const { default: cookies } = await import('@preeternal/react-native-cookie-manager');
  await (Platform.OS === 'ios' ? cookies.clearAllStores() : cookies.clearAll());
};
