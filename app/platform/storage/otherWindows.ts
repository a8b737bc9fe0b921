/** Tells when another window of the app has taken this secret away. A phone has but one window. */
export const followSecretRemoval =
  (_key: string, _onRemoved: () => void): (() => void) =>
  () => {};
