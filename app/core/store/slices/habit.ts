import { readList } from '@/core/records/recordReader';
import { readUserHabit } from '@/core/records/Habit';
import type { UserHabit } from '@/core/records/Habit';
import { fieldOf } from '@/core/records/readRecord';

import { HABITS_FETCH_SUCCESS, SIGN_OUT_SUCCESS, STORE_RESET } from '../ActionTypes';
import type { StoreAction } from '../actions';

interface HabitState {
  readonly habits: readonly UserHabit[];
}

const initialState: HabitState = { habits: [] };

export const habitReducer = (state: HabitState = initialState, action: StoreAction): HabitState => {
  switch (action.type) {
    case HABITS_FETCH_SUCCESS:
      return { habits: readList(fieldOf(action.res, 'data'), readUserHabit) };
    case STORE_RESET:
    case SIGN_OUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
};
