import { configureStore } from '@reduxjs/toolkit';
import type { Store, ThunkDispatch } from '@reduxjs/toolkit';

import type { StoreAction } from './actions';
import { persisted } from './persistence';
import { rootReducer } from './rootReducer';
import type { RootState } from './rootReducer';

export type AppDispatch = ThunkDispatch<RootState, undefined, StoreAction>;

export type AppStore = Store<RootState, StoreAction> & { readonly dispatch: AppDispatch };

export const createStore = (): AppStore =>
  configureStore({
    reducer: persisted(rootReducer),
    // The checks walk the whole state at every action, and alerts carry functions by design.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({
        immutableCheck: false,
        serializableCheck: false,
        actionCreatorCheck: false,
      }),
  });

export const store = createStore();
