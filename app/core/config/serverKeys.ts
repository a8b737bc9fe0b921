/**
 * Keys that speak for the app at an outside server, for builds that are given them: who takes a phone's app
 * apart can read them. The .web file has none, as anybody can read a web page's code.
 */
export const serverKeys = {
  MOENGAGE_API_KEY_DEBUG: process.env.EXPO_PUBLIC_MOENGAGE_API_KEY_DEBUG,
  MOENGAGE_API_KEY_RELEASE: process.env.EXPO_PUBLIC_MOENGAGE_API_KEY_RELEASE,
};
