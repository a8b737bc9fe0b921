/** Opens a page in the phone's browser over the app; ends when the person closes it. */
export const openInAppBrowser = async (url: string): Promise<void> => {
  const { openBrowserAsync } = await import('expo-web-browser');
  await openBrowserAsync(url);
};
