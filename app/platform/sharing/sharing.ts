import { setStringAsync } from 'expo-clipboard';
import { Linking, Platform, Share } from 'react-native';

import type { Mail } from './mailAddress';
import { mailAddress } from './mailAddress';

export type SharedText = { title?: string; message: string; url?: string };

/** False when the person closed the sheet without sharing, where the phone tells. */
export const shareText = async ({ title, message, url }: SharedText): Promise<boolean> => {
  // Android's sheet takes one text.
  const text = Platform.OS === 'android' && url ? `${message} ${url}` : message;
  const { action } = await Share.share({ title, message: text, url }, { dialogTitle: title });
  return action !== Share.dismissedAction;
};

export const shareFile = async (
  uri: string,
  options: { mimeType?: string; dialogTitle?: string } = {},
): Promise<void> => {
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(uri.startsWith('/') ? `file://${uri}` : uri, options);
};

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export const openLink = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

export const composeMail = (mail: Mail) => openLink(mailAddress(mail));

export const copyText = async (text: string): Promise<void> => {
  await setStringAsync(text);
};

/** `app` is a URL scheme ("line://"), on Android also a package id ("com.example.app"). */
export const isAppInstalled = async (app: string): Promise<boolean> => {
  if (app.includes(':')) return Linking.canOpenURL(app);
  if (Platform.OS !== 'android') return false;
  const { getApplicationIconAsync } = await import('expo-intent-launcher');
  return getApplicationIconAsync(app).then(
    () => true,
    () => false,
  );
};
