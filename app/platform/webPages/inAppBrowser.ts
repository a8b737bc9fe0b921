import { Platform } from 'react-native';

/** Opens a page in the phone's browser over the app; ends when the person closes it. */
export const openInAppBrowser = async (url: string, barColor?: string): Promise<void> => {
  const { openBrowserAsync, WebBrowserPresentationStyle } = await import('expo-web-browser');
  await openBrowserAsync(url, {
    toolbarColor: barColor,
    secondaryToolbarColor: barColor,
    controlsColor: barColor && 'white',
    dismissButtonStyle: 'close',
    presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
    enableBarCollapsing: Platform.OS === 'ios',
    showTitle: false,
    enableDefaultShareMenuItem: false,
    showInRecents: true,
  });
};
