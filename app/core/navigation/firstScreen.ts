// A browser puts off what its first screen does without: see the .web file. A phone has all code at hand: there only
// what lies over the screens waits, and with it the outside services.
export { firstScreenIsDrawn, useHasFirstScreen } from './drawnScreen';

export const afterFirstScreen = async (): Promise<void> => {};
