import type { GestureResponderEvent } from 'react-native';

/** On Android what scrolls takes its touches itself. */
export const isScrolledUnder = (_event: GestureResponderEvent) => false;
