/** SDKs for browsers have none. The registry of native modules would bring all of React Native into the start. */
export const hasNativeHalf = (_name: string) => true;
