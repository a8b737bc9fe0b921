/** Keys that speak for the app at an outside server. Anybody can read a web page's code: see the .web file. */
export const serverKeys = {
  MOENGAGE_API_KEY_DEBUG: process.env.EXPO_PUBLIC_MOENGAGE_API_KEY_DEBUG,
  MOENGAGE_API_KEY_RELEASE: process.env.EXPO_PUBLIC_MOENGAGE_API_KEY_RELEASE,
};
