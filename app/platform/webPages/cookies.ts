import { Platform } from 'react-native';

export type Cookie = {
  name: string;
  value: string;
  path?: string;
  domain?: string;
  expires?: Date;
  secure?: boolean;
};

/**
 * Writes a cookie for pages with `sharedCookies` to send to `origin`; they read it when they begin
 * to load. False when it was refused.
 */
export const setCookie = async (origin: string, cookie: Cookie): Promise<boolean> => {
  const { default: cookies } = await import('@preeternal/react-native-cookie-manager');
  const { expires, path = '/', ...rest } = cookie;
  return cookies.set(
    origin,
    { ...rest, path, ...(expires && { expires: expires.toISOString() }) },
    // Such a page has a store of its own on iOS, filled from this one and not from WebKit's.
    { iosCookieStore: 'foundation' },
  );
};

/** Removes every cookie, of pages and of requests. */
export const clearCookies = async (): Promise<void> => {
  const { default: cookies } = await import('@preeternal/react-native-cookie-manager');
  await (Platform.OS === 'ios' ? cookies.clearAllStores() : cookies.clearAll());
};
