import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useMemo, useRef } from 'react';

import { ModalIdContext } from '@/platform/modals/topModal';

import { addBackHandler, nextTurn } from './back';

/**
 * Says what going back means while the screen shows: for the header's arrow, Android's button, the
 * swipe on iOS and the browser's Back. A handler that does nothing refuses.
 *
 * The one enabled last is asked, and of those that come together the innermost. Outside the screens it
 * belongs to something that lies over them, and goes before theirs. An open modal goes before
 * both: a handler drawn inside it, or else its `onRequestClose`.
 */
export const useBack = (handler: () => unknown, isEnabled = true) => {
  const screen = use(NavigationContext);
  const modalId = use(ModalIdContext);
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });

  // Taken while drawing, which goes from a screen to its parts; effects run the other way.
  const turn = useMemo(() => (isEnabled ? nextTurn() : undefined), [isEnabled]);
  useEffect(() => {
    if (turn !== undefined)
      return addBackHandler({ screen, modalId, turn, run: () => latest.current() });
  }, [screen, modalId, turn]);
};
