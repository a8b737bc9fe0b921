/** A browser puts off what its first screen does without: see the .web file. A phone has all code at hand. */
export const afterFirstScreen = async (): Promise<void> => {};
