import type * as Phone from './loadSentry';

/** The SDK is big: a browser fetches it by itself. */
export const loadSentry: typeof Phone.loadSentry = async (start) =>
  start(await import('@sentry/react-native'));
