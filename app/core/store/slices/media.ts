import { readMediaItem } from '@/core/records/PhotoRecords';
import type { MediaItem } from '@/core/records/PhotoRecords';
import { readList } from '@/core/records/recordReader';

import { FETCH_MEDIA_SUCCESS, SIGN_OUT_SUCCESS, STORE_RESET } from '../ActionTypes';
import type { StoreAction } from '../actions';

interface MediaState {
  readonly byId: Readonly<Record<MediaItem['id'], MediaItem>>;
  /** In the order in which they first arrived. */
  readonly allIds: readonly MediaItem['id'][];
}

const initialState: MediaState = { byId: {}, allIds: [] };

export const mediaReducer = (state: MediaState = initialState, action: StoreAction): MediaState => {
  switch (action.type) {
    case FETCH_MEDIA_SUCCESS: {
      const fetched = readList(action.res, readMediaItem);
      if (fetched.length === 0) return state;
      const byId = { ...state.byId };
      fetched.forEach((item) => {
        byId[item.id] = { ...byId[item.id], ...item };
      });
      return { byId, allIds: [...new Set([...state.allIds, ...fetched.map(({ id }) => id)])] };
    }
    case STORE_RESET:
    case SIGN_OUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
};
