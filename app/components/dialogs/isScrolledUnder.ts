import type { GestureResponderEvent } from 'react-native';

/** On phones what scrolls takes its touches itself. */
export const isScrolledUnder = (_event: GestureResponderEvent) => false;
