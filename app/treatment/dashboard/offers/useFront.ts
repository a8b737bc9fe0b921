import { useMemo, useReducer, useState } from 'react';

import type { TMBottomSheetType } from '@/core/treatment/dashboardConstants';
import type { PopUpType } from '@/core/treatment/offers';

import { emptyFront, frontReducer } from './front';
import type { Surface } from './front';

/** What lies in front of the dashboard, and the ways to ask for a place there. `useOffers` tells it what is to be seen. */
export const useFront = () => {
  const [state, dispatch] = useReducer(frontReducer, emptyFront);
  const [answers, setAnswers] = useState(0);
  const actions = useMemo(
    () => ({
      dispatch,
      openPopUp: (popUp: PopUpType) => dispatch({ type: 'ask', for: { popUp } }),
      openSheet: (sheet: TMBottomSheetType) => dispatch({ type: 'ask', for: { sheet } }),
      close: (...surfaces: Surface[]) => dispatch({ type: 'close', surfaces }),
      /** What a pop-up's button does: it stores flags, and may open a screen, the chat or a web page. */
      followAnswer: async (steps: () => unknown) => {
        setAnswers((count) => count + 1);
        try {
          await steps();
        } finally {
          setAnswers((count) => count - 1);
        }
      },
    }),
    [],
  );
  const isOpen = (...surfaces: Surface[]) => surfaces.some((surface) => surface === state.showing);
  return { state, isOpen, isAnswering: answers > 0, ...actions };
};

export type DashboardFront = ReturnType<typeof useFront>;
