import { createURL } from 'expo-linking';
import { openAuthSessionAsync } from 'expo-web-browser';

/** The address to which the login page sends people back. */
export const returnAddress = () => createURL('signed-in');

/** Opens a login page over the app and gives the address that it returns to; nothing when it is closed. */
export const openLoginPage = async (url: string): Promise<string | undefined> => {
  const result = await openAuthSessionAsync(url, returnAddress());
  return result.type === 'success' ? result.url : undefined;
};
