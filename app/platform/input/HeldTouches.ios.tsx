import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';

import type * as Android from './HeldTouches';

// It takes each movement before a scroll view can, and leaves the child's own touches as they are.
const everyMove = { minDistance: 0, cancelsJSResponder: false, disableReanimated: true } as const;

/** iOS asks no responder: its scroll views give way to other gestures alone. */
export const HeldTouches: typeof Android.HeldTouches = ({ children }) => {
  const pan = usePanGesture(everyMove);
  return <GestureDetector gesture={pan}>{children}</GestureDetector>;
};
