import type { reminderDaysOptions } from '@/core/constants/kinds';
import type { Id } from '@/core/records/Id';
import { apiCall } from '@/core/requests/apiCall';
import type { FormField } from '@/core/requests/createForm';
import { silent, withAlert } from '@/core/requests/onFailure';
import { phasesIn, phasesOf } from '@/core/requests/phasesOf';

import * as types from './startActionTypes';

const startPhasesOf = phasesIn(types);

// Those that are silent may have been made although they seem to have failed: who sends them tells.

export type ReminderDay = (typeof reminderDaysOptions)[keyof typeof reminderDaysOptions];

/** The start is in UTC with a final "Z"; `query` names the treatment and is encoded already. */
export const setTreatmentStartDate = (selectedStartDate: string, query: string) =>
  apiCall({
    API_CALL: { method: 'PUT', data: { accept: true, selectedStartDate } },
    TYPES: startPhasesOf('TREATMENT_MONITORING_START_DATE_SET'),
    url: `/users/accept-condition?${query}`,
    service: 'UMS',
    extraPayload: silent,
  });

export const setOnboardingStatus = (treatment_id: Id, user_selected_date: string) =>
  apiCall({
    API_CALL: {
      method: 'PUT',
      data: { treatment_id, user_selected_date, app_on_boarding_status: 'START_DATE_SELECTED' },
    },
    TYPES: startPhasesOf('SET_ONBOARDING_STATUS'),
    url: '/users/app-onboarding-status',
    extraPayload: silent,
  });

type SwitchReminder = { days: readonly ReminderDay[]; time: string; treatmentId: Id };

export const setSwitchReminder = ({ days, time, treatmentId }: SwitchReminder) =>
  apiCall({
    API_CALL: {
      method: 'PUT',
      data: { is_set_remainder: true, remind_on: days.length === 2 ? 'BOTH' : days[0], time },
    },
    TYPES: startPhasesOf('TREATMENT_MONITORING_REMINDER_TIME_SET'),
    url: `/notification-setting?treatment_id=${encodeURIComponent(treatmentId)}`,
  });

/** Makes the photo the patient's profile image. */
export const uploadFirstPhoto = (userId: Id = '', form: readonly FormField[]) =>
  apiCall({
    API_CALL: { method: 'POST', data: form },
    isMultipart: true,
    TYPES: startPhasesOf('UPLOAD_FIRST_PHOTO'),
    url: `/users/${encodeURIComponent(userId)}/image`,
    service: 'UMS',
    extraPayload: withAlert,
  });

/** The server knows which treatment is about to start, and spells its path so. */
export const changeTreatmentStatusToInProgress = () =>
  apiCall({
    API_CALL: { method: 'PUT' },
    TYPES: startPhasesOf('TREATMENT_MONITORING_STATUS_UPDATE'),
    url: '/treatment/v2/inprogess',
    extraPayload: silent,
  });

/** Ends a pause of the wear timer that was never resumed. `zone` is encoded already. */
export const endDanglingPause = (zone: string, treatmentId: Id, pauseEnd: string) =>
  apiCall({
    API_CALL: { method: 'PUT' },
    TYPES: startPhasesOf('TREATMENT_MONITORING_END_DANGLING_PAUSE'),
    url:
      `/treatment/v3/wear-time-log/end-dangling-pause?zone=${zone}` +
      `&treatmentId=${encodeURIComponent(treatmentId)}&pause_end_date=${pauseEnd}`,
  });

export const completeTreatment = () =>
  apiCall({
    API_CALL: { method: 'PUT' },
    TYPES: phasesOf('SET_TREATMENT_COMPLETE'),
    url: '/treatment/v2/complete',
    extraPayload: silent,
  });
