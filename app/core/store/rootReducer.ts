import { combineReducers } from 'redux';

import { keepingNewest } from './newestReply';
import { alignerAcquisitionReducer } from './slices/alignerAcquisition';
import { analyticsReducer } from './slices/analytics';
import { appReducer } from './slices/app';
import { AuthReducer } from './slices/auth';
import { chatReducer } from './slices/chat';
import { FeatureFlagReducer } from './slices/featureFlag';
import { habitReducer } from './slices/habit';
import { mediaReducer } from './slices/media';
import { photosReducer } from './slices/photos';
import { ShopReducer } from './slices/shop';
import { utilityReducer } from './slices/utility';
import { WarrantyReducer } from './slices/warranty';

export const rootReducer = keepingNewest(
  combineReducers({
    alignerAcquisition: alignerAcquisitionReducer,
    analytics: analyticsReducer,
    app: appReducer,
    auth: AuthReducer,
    chat: chatReducer,
    media: mediaReducer,
    habit: habitReducer,
    photos: photosReducer,
    shop: ShopReducer,
    utility: utilityReducer,
    warranty: WarrantyReducer,
    featureFlag: FeatureFlagReducer,
  }),
);

export type RootState = ReturnType<typeof rootReducer>;
