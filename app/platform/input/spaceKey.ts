/** Phones press what is in focus by themselves. */
export const followSpaceKey = (): (() => void) | undefined => undefined;
