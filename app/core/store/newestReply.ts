import { fieldOf } from '@/core/records/readRecord';

import type { StoreAction } from './actions';
import * as types from './ActionTypes';

/**
 * What several requests write, or one writes again and again, by the action that brings it: a field as
 * "slice.field", or a whole slice. A change stands here too where its reply only confirms it: what was
 * asked for before it is out of date. The test sees only the fields that change with a reply of an id, a
 * colour and a count.
 */
const written: Readonly<Record<string, readonly string[]>> = {
  [types.GET_TREATMENT_SUCCESS]: ['auth.treatment'],
  [types.UPDATE_TREATMENT_DATA_SUCCESS]: ['auth.treatment'],
  [types.GET_ALL_TREATMENTS_SUCCESS]: ['auth.treatment', 'auth.allTreatment'],
  [types.GET_ALL_TREATMENTS_FAIL]: ['auth.allTreatment'],
  [types.SWITCH_ALIGNER_SUCCESS]: ['auth.treatment', 'auth.allTreatment'],
  [types.GET_USER_DETAILS_SUCCESS]: ['auth.user'],
  [types.EDIT_PROFILE_SUCCESS]: ['auth.user'],
  [types.UPDATE_LANGUAGE_SUCCESS]: ['auth.user'],
  [types.FETCH_WEAR_TIME_SUCCESS]: ['auth.wear_time'],
  [types.FETCH_APPOINTMENTS_SUCCESS]: ['auth.appointments'],
  [types.SET_APPOINTMENT_SUCCESS]: ['auth.appointments'],
  [types.SHOP_CART_FETCH_SUCCESS]: ['shop.cart'],
  [types.SHOP_CART_FETCH_FAIL]: ['shop.cart'],
  [types.SHOP_CART_UPDATE_SUCCESS]: ['shop.cart'],
  [types.SHOP_CART_CREATE_SUCCESS]: ['shop.cart'],
  [types.SHOP_ORDERS_FETCH_SUCCESS_FILTERED]: ['shop.filteredOrders'],
  [types.SHOP_PRODUCT_REVIEW_FETCH_SUCCESS]: ['shop.productReviews'],
  [types.SHOP_PRODUCT_RATINGS_COUNT_FETCH_SUCCESS]: ['shop.ratingCount'],
  [types.SHOP_PRODUCT_RATINGS_COUNT_FETCH_FAIL]: ['shop.ratingCount'],
  [types.WARRANTY_GET_USER_DEVICES_SUCCESS]: ['warranty.devices'],
  [types.WARRANTY_GET_USER_DEVICES_FAILURE]: ['warranty.devices'],
  [types.LEADS_FETCH_SUCCESS]: ['alignerAcquisition'],
  [types.LEADS_FETCH_FAIL]: ['alignerAcquisition'],
  [types.RESCHEDULE_APPOINTMENT_SUCCESS]: ['alignerAcquisition'],
  [types.CLINIC_VISIT_UPDATE_SUCCESS]: ['alignerAcquisition'],
  [types.CONSENT_FORM_SUBMISSION_SUCCESS]: ['alignerAcquisition'],
  [types.GET_USER_PENDING_ACTIVITIES_SUCCESS]: ['auth.user_activities'],
  [types.GET_USER_ACTIVITY_SUCCESS]: ['auth.current_survey'],
  [types.UPDATE_SURVEY_SUCCESS]: ['auth.user_activities', 'auth.current_survey'],
  [types.FETCH_NOTIFICATIONS_COUNT_SUCCESS]: [
    'utility.notificationCount',
    'utility.surveyUnreadCount',
  ],
};

let moment = 0;
const heldSince = new Map<string, number>();

export const nextMoment = () => ++moment;

/** Which of them a reply as of that moment comes too late for. A failure overtakes nothing itself. */
export const overtakenBy = (
  type: string | undefined,
  asOf: number,
  hasFailed = false,
): readonly string[] =>
  (written[type ?? ''] ?? []).filter((field) => {
    if ((heldSince.get(field) ?? 0) > asOf) return true;
    if (!hasFailed) heldSince.set(field, asOf);
    return false;
  });

/** Those keep what a newer reply has brought. */
export const keepingNewest =
  <State extends object>(reducer: (state: State | undefined, action: StoreAction) => State) =>
  (state: State | undefined, action: StoreAction): State => {
    const next = reducer(state, action);
    const late = 'overtaken' in action ? action.overtaken : undefined;
    if (!state || !Array.isArray(late) || late.length === 0) return next;
    const changed: Record<string, unknown> = {};
    for (const path of late) {
      const [slice = '', field] = String(path).split('.');
      const held = Reflect.get(state, slice);
      changed[slice] = field
        ? { ...Object(changed[slice] ?? Reflect.get(next, slice)), [field]: fieldOf(held, field) }
        : held;
    }
    return { ...next, ...changed };
  };
