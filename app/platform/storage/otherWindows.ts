/** Tells when another window of the app has taken this secret away. A phone has but one window. */
export const followSecretRemoval =
  (_key: string, _onRemoved: () => void): (() => void) =>
  () => {};

/** Runs a step while no other window of the app runs one of this name. */
export const oneWindowAtATime = <Result>(
  _name: string,
  step: () => Promise<Result>,
): Promise<Result> => step();

/** Has this name for this window alone, until what it gives is called; nothing while another window has it. */
export const claimForWindow =
  async (_name: string): Promise<(() => void) | undefined> =>
  () => {};
