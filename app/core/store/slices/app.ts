import type { TabBarTheme } from '@/core/records/TabBarTheme';

import type { StoreAction } from '../actions';
import { BOTTOM_TAB_VISIBILITY_TOGGLE, SET_BOTTOM_TAB_THEME, STORE_RESET } from '../ActionTypes';

interface AppState {
  readonly bottomTab: { readonly visible: boolean; readonly theme: TabBarTheme };
}

const initialState: AppState = { bottomTab: { visible: true, theme: 'light' } };

export const appReducer = (state: AppState = initialState, action: StoreAction): AppState => {
  switch (action.type) {
    case BOTTOM_TAB_VISIBILITY_TOGGLE:
      return { bottomTab: { ...state.bottomTab, visible: action.visibility === true } };
    case SET_BOTTOM_TAB_THEME:
      return { bottomTab: { ...state.bottomTab, theme: action.theme ?? 'light' } };
    case STORE_RESET:
      return initialState;
    default:
      return state;
  }
};
