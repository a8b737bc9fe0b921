import { fieldOf } from '@/core/records/readRecord';
import { flag } from '@/core/records/recordReader';

import type { StoreAction } from '../actions';
import { FETCH_SKYTRAIL_FLAG_FAIL, FETCH_SKYTRAIL_FLAG_SUCCESS, STORE_RESET } from '../ActionTypes';

interface FeatureFlagState {
  /** The SkyTrail web application takes the place of the treatment screens. */
  readonly skyTrail: boolean;
  /** It takes the place of the wear-time log too. */
  readonly isSkyTrailWearTimeEnabled: boolean;
}

const initialState: FeatureFlagState = { skyTrail: false, isSkyTrailWearTimeEnabled: false };

export const FeatureFlagReducer = (
  state: FeatureFlagState = initialState,
  action: StoreAction,
): FeatureFlagState => {
  switch (action.type) {
    case FETCH_SKYTRAIL_FLAG_SUCCESS: {
      const plugins = fieldOf(action.res, 'plugins');
      return {
        skyTrail: flag(fieldOf(action.res, 'is_feature_enabled')) === true,
        isSkyTrailWearTimeEnabled: Array.isArray(plugins) && plugins.includes('ST_WEAR_TIME_LOG'),
      };
    }
    case FETCH_SKYTRAIL_FLAG_FAIL:
    case STORE_RESET:
      return initialState;
    default:
      return state;
  }
};
