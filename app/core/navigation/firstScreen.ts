// A browser puts off what its first screen does without: see the .web file. A phone has all code at hand.

export const firstScreenIsDrawn = () => {};

export const afterFirstScreen = async (): Promise<void> => {};

export const useHasFirstScreen = () => true;
