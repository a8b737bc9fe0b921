import { applyMiddleware, legacy_createStore } from 'redux';
import type { Store } from 'redux';
import { thunk } from 'redux-thunk';
import type { ThunkDispatch } from 'redux-thunk';

import type { StoreAction } from './actions';
import { persisted } from './persistence';
import { rootReducer } from './rootReducer';
import type { RootState } from './rootReducer';

export type AppDispatch = ThunkDispatch<RootState, undefined, StoreAction>;

type AppStore = Store<RootState, StoreAction> & { readonly dispatch: AppDispatch };

// Redux alone: the reducers are plain functions, and its toolkit would add 27 kB to every start.
export const createStore = (): AppStore =>
  legacy_createStore(persisted(rootReducer), applyMiddleware(thunk));

export const store = createStore();
