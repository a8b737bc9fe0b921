/** Phones press what is in focus by themselves. */
export const followPressKeys = (): (() => void) | undefined => undefined;
