/** The phone's own bar, with the clock: the colour of its texts, and whether it shows. */
export { StatusBar } from 'react-native';

/** How the outermost screens have to draw it, where that is up to them. */
export const useStatusBarOptions = () => undefined;
