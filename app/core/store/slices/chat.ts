import type { MediaItem } from '@/core/records/PhotoRecords';

import type { StoreAction } from '../actions';
import { SIGN_OUT_SUCCESS, STORE_RESET } from '../ActionTypes';

interface ChatState {
  /** What the staff's photo screen shows. */
  readonly media?: readonly MediaItem[];
}

const initialState: ChatState = {};

export const chatReducer = (state: ChatState = initialState, action: StoreAction): ChatState =>
  action.type === STORE_RESET || action.type === SIGN_OUT_SUCCESS ? initialState : state;
