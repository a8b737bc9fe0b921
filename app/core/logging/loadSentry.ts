import type * as SentrySdk from '@sentry/react-native';

/** On a phone it is there at once: the next module that runs can already crash. */
export const loadSentry = async (start: (sdk: typeof SentrySdk) => void): Promise<void> =>
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- builds that report nothing never run it
  start(require('@sentry/react-native'));
