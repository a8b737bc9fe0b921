import type { LocalPhoto, SwitchDay, UnsentPhoto } from '@/core/records/PhotoRecords';

import type { StoreAction } from '../actions';
import {
  BRING_BACK_PHOTOS,
  KEEP_SWITCH_DAY,
  KEEP_UNSENT_PHOTOS,
  REMOVE_PHOTOS_LOCAL,
  SAVE_PHOTOS_LOCAL,
  SIGN_OUT_SUCCESS,
  STORE_RESET,
} from '../ActionTypes';

export interface PhotosState {
  /** The full-size photos behind the small copies that were sent. Nothing sends them. */
  readonly photos?: readonly LocalPhoto[];
  readonly switchDay?: SwitchDay;
  readonly unsent?: readonly UnsentPhoto[];
}

const initialState: PhotosState = {};

export const photosReducer = (
  state: PhotosState = initialState,
  action: StoreAction,
): PhotosState => {
  switch (action.type) {
    case SAVE_PHOTOS_LOCAL:
      return { ...state, photos: action.payload };
    case REMOVE_PHOTOS_LOCAL:
      return { ...state, photos: [] };
    case KEEP_SWITCH_DAY:
      return { ...state, switchDay: action.payload };
    case KEEP_UNSENT_PHOTOS:
      return { ...state, unsent: action.payload };
    case BRING_BACK_PHOTOS: {
      if (!action.payload) return state;
      const { switchDay, unsent } = action.payload;
      const { unsent: here = [] } = state;
      const isHere = ({ photo }: UnsentPhoto) => here.some((each) => each.photo === photo);
      return {
        ...state,
        switchDay: state.switchDay ?? switchDay,
        unsent: [...unsent.filter((each) => !isHere(each)), ...here],
      };
    }
    case STORE_RESET:
    case SIGN_OUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
};
