import {
  useIsFocused,
  useNavigation,
  usePreventRemoveContext,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useId, useSyncExternalStore } from 'react';

import { hasBackHandler, onBackHandlersChange, pressBack } from '@/core/navigation/back';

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

  useEffect(() => {
    if (!hasOwnWay || !isFocused) return;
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
      pressBack();
    });
    return () => {
      stopListening();
      holdSwipe(false);
    };
  }, [hasOwnWay, isFocused, id, key, navigation, setPreventRemove, notifyPreventRemove]);

  return null;
};
