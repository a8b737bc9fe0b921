import { useMemo, useReducer } from 'react';

import type { TMBottomSheetType, TMModalType } from '@/core/treatment/dashboardConstants';

import { emptyStage, stageReducer } from './stage';
import type { Surface } from './stage';

/** The stage, and the ways to ask for a place on it. `useOffers` brings on what waits. */
export const useStage = () => {
  const [state, dispatch] = useReducer(stageReducer, emptyStage);
  const actions = useMemo(
    () => ({
      dispatch,
      openPopUp: (popUp: TMModalType) => dispatch({ type: 'ask', for: { popUp } }),
      openSheet: (sheet: TMBottomSheetType) => dispatch({ type: 'ask', for: { sheet } }),
      close: (...surfaces: Surface[]) => dispatch({ type: 'close', surfaces }),
      gone: (...surfaces: Surface[]) => dispatch({ type: 'gone', surfaces }),
    }),
    [],
  );
  const isOpen = (...surfaces: Surface[]) =>
    !state.isLeaving && surfaces.some((surface) => surface === state.showing);
  return { state, isOpen, ...actions };
};

export type DashboardStage = ReturnType<typeof useStage>;
