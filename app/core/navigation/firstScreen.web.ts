import { isDrawn } from './drawnScreen';
import type * as Phone from './firstScreen';

/** What a start does not show waits for this, so that it does not slow the start down. */
export const afterFirstScreen: typeof Phone.afterFirstScreen = () => isDrawn;
