import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/**
 * Another screen may be in front when the photos of a series have arrived. Whoever comes back to the camera is
 * led on then: it would only begin anew. `leadOn` has to stay the same function.
 */
export const useEndOfSeries = (leadOn: () => unknown) => {
  const [isOver, setIsOver] = useState(false);
  useFocusEffect(
    useCallback(() => {
      if (isOver) leadOn();
    }, [isOver, leadOn]),
  );
  const end = useCallback(() => setIsOver(true), []);
  return { isOver, end };
};
