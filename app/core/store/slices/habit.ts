import type { StoreAction } from '../actions';
import { HABITS_FETCH_SUCCESS, SIGN_OUT_SUCCESS, STORE_RESET } from '../ActionTypes';
import { isUserHabit } from '@/core/records/Habit';
import type { UserHabit } from '@/core/records/Habit';
import { fieldOf, listOf } from '@/core/records/readRecord';

interface HabitState {
  readonly habits: readonly UserHabit[];
}

const initialState: HabitState = { habits: [] };

export const habitReducer = (state: HabitState = initialState, action: StoreAction): HabitState => {
  switch (action.type) {
    case HABITS_FETCH_SUCCESS:
      return { habits: listOf(fieldOf(action.res, 'data'), isUserHabit) };
    case STORE_RESET:
    case SIGN_OUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
};
