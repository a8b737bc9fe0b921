/** Whether other windows of the app may share what is stored. A phone has but one. */
export const canHaveOthers: boolean = false;

/**
 * Calls back when another window has changed a stored secret. `isBack`: a page is here again that the browser
 * had kept for its Back, and that has heard of nothing meanwhile.
 */
export const followSecrets =
  (_onChange: (isBack: boolean) => void): (() => void) =>
  () => {};

/** Begins this window anew with what is stored. `isTold`: the next call of `wasRestarted` says so. */
export const restartWindow = (_isTold: boolean) => {};

export const wasRestarted = () => false;

/** Runs a step while no other window of the app runs one of this name. */
export const oneWindowAtATime = <Result>(
  _name: string,
  step: () => Promise<Result>,
): Promise<Result> => step();

/** Has this name for this window alone, until what it gives is called; nothing while another window has it. */
export const claimForWindow =
  async (_name: string): Promise<(() => void) | undefined> =>
  () => {};
