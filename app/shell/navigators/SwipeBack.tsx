import {
  useIsFocused,
  useNavigation,
  usePreventRemoveContext,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useId, useState, useSyncExternalStore } from 'react';

import { hasBackHandler, onBackHandlersChange, pressBack } from '@/core/navigation/back';

/** Without a transition a swipe is over before iOS can take it back: it may then tell of that twice. */
const SAME_SWIPE = 300;

/**
 * Where the screen beside it has its own way back, iOS takes a swipe back again and that way is gone.
 * `usePreventRemove` would also hold up the screen's own `goBack` and every reset.
 */
export const SwipeBack = () => {
  const id = useId();
  const { key } = useRoute();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { setPreventRemove, notifyPreventRemove } = usePreventRemoveContext();
  const hasOwnWay = useSyncExternalStore(onBackHandlersChange, () => hasBackHandler(navigation));
  const [isAnswered, setIsAnswered] = useState(false);
  const isHolding = isAnswered || (hasOwnWay && isFocused);

  useEffect(() => {
    if (!isHolding) return;
    let rest: ReturnType<typeof setTimeout> | undefined;
    const holdSwipe = (isHeld: boolean) => {
      setPreventRemove(id, key, isHeld);
      notifyPreventRemove();
    };
    holdSwipe(true);
    const stopListening = navigation.addListener('beforeRemove', (event) => {
      // The native stack alone aims its pop at a navigator.
      const { type, target } = event.data.action;
      if (type !== 'POP' || !target) return;
      event.preventDefault();
      if (rest) return;
      setIsAnswered(true);
      rest = setTimeout(() => {
        rest = undefined;
        setIsAnswered(false);
      }, SAME_SWIPE);
      pressBack();
    });
    return () => {
      stopListening();
      holdSwipe(false);
    };
  }, [isHolding, id, key, navigation, setPreventRemove, notifyPreventRemove]);

  return null;
};
