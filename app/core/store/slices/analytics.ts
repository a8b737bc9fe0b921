import type { DeepLinkAttributes } from '@/core/records/DeepLinkAttributes';

import type { StoreAction } from '../actions';
import { ANALYTICS_DL_PRESS } from '../ActionTypes';

interface AnalyticsState {
  /** Of the last deep link that was found. */
  readonly attributes: DeepLinkAttributes;
}

const initialState: AnalyticsState = { attributes: {} };

// No reset: a campaign counts for whoever signs in next on this phone.
export const analyticsReducer = (
  state: AnalyticsState = initialState,
  action: StoreAction,
): AnalyticsState =>
  action.type === ANALYTICS_DL_PRESS ? { attributes: action.attributes ?? {} } : state;
