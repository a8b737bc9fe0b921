import { readList } from '@/core/records/recordReader';
import type { Id } from '@/core/records/Id';
import { amountOr, fieldOf, isRecord, textOr } from '@/core/records/readRecord';
import { readAppointment } from '@/core/records/Appointment';
import { readTreatment, readWearTime } from '@/core/records/Treatment';
import type { Treatment, WearTime } from '@/core/records/Treatment';
import { apiCall } from '@/core/requests/apiCall';
import type { ExtraPayload } from '@/core/requests/apiCall';
import { silent, unheard, withAlert } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';
import * as types from '@/core/store/ActionTypes';

/** The reply of the requests that change the current treatment. */
export const readChangedTreatment = (body: unknown): { data?: Treatment } => ({
  data: readTreatment(fieldOf(body, 'data')),
});

export const setAppLastUsed = () =>
  apiCall({
    API_CALL: { method: 'PATCH' },
    TYPES: phasesOf('APP_LAST_USED'),
    url: '/users/app-last-use',
    service: 'UMS',
    extraPayload: silent,
  });

/** Times are written in UTC to the second, with a final "Z". */
type AlignerSwitch =
  /** `switch_date` where the switch was made on an earlier day. */
  { skip_switch: false; switch_date?: string } | { skip_switch: true; switch_skipped_to: string };

export const switchAligner = (data: AlignerSwitch, isShowNotification = true) =>
  apiCall(
    {
      API_CALL: { method: 'PUT', data },
      TYPES: {
        requestType: types.SWITCH_ALIGNER_INIT,
        successType: types.UPDATE_TREATMENT_DATA_SUCCESS,
        failureType: types.SWITCH_ALIGNER_FAIL,
      },
      url: '/treatment/v2/switch-aligner',
      extraPayload: { ...withAlert, isShowNotification },
    },
    readChangedTreatment,
  );

export const fetchAppointments = (treatmentId: Id) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('APPOINTMENTS_FETCH'),
      url: `/treatment/${encodeURIComponent(treatmentId)}/appointment/active`,
      extraPayload: withAlert,
    },
    (body) => readList(body, readAppointment),
  );

const wearTimeTypes = {
  requestType: types.FETCH_WEAR_TIME_INIT,
  successType: types.FETCH_WEAR_TIME_SUCCESS,
  failureType: types.FETCH_WEAR_TIME_FAIL,
};
const wearTimeLog = (treatmentId: Id) =>
  `/treatment/v3/${encodeURIComponent(treatmentId)}/wear-time-log`;

/** `zone`: the phone's offset from UTC, encoded for an address already. */
export const fetchTimerLog = (
  treatmentId: Id,
  zone: string,
  extraPayload: ExtraPayload = withAlert,
) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: wearTimeTypes,
      url: `${wearTimeLog(treatmentId)}?zone=${zone}`,
      extraPayload,
    },
    readWearTime,
  );

/** The time zone is written "UTC+05:30"; a pause below zero gives wear time back. */
export type WearTimeLogEntry = { user_time_zone: string } & (
  | { type: 'PLAY' | 'PAUSE'; user_time_in_utc: string }
  | { type: 'CUSTOM'; user_time_in_utc: string; custom_pause_duration_in_seconds: number }
  | {
      type: 'CUSTOM_PAST';
      custom_past_search_date: string;
      custom_pause_duration_in_seconds: number;
    }
);

/** The day's new state; empty where the entry was accepted without one. */
export const updateAlignerProgress = (
  treatmentId: Id,
  data: WearTimeLogEntry,
  extraPayload: ExtraPayload = withAlert,
) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data },
      TYPES: wearTimeTypes,
      url: wearTimeLog(treatmentId),
      extraPayload,
    },
    (body): WearTime => readWearTime(body) ?? {},
  );

/** Tells the care team that a photo did not get through; `query` is encoded already. */
export const imageUploadFailed = (query: string) =>
  apiCall({
    API_CALL: { method: 'PUT' },
    TYPES: phasesOf('UPLOAD_MEDIA_FAILED'),
    url: `/chat/failed-image?${query}`,
    extraPayload: withAlert,
  });

/** How many photos of this kind the aligner has. */
export const fetchPhotoUploadDetails = (treatmentId: Id, alignerNumber: number, kind: 'SWITCH') =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('GET_PHOTO_UPLOADED_COUNT'),
      url: `/chat/treatment/${encodeURIComponent(treatmentId)}/${alignerNumber}/${kind}`,
      extraPayload: silent,
    },
    (body) => amountOr(body, undefined),
  );

type ReminderType =
  'LUM_SMART_REQUEST_RESUBMISSION' | 'LUM_SMART_UPLOAD_PHOTO_TWO_DAYS_BEFORE_ALIGNER_SWITCH';

/** Has the server send a notification at that time, in UTC with a final "Z". */
export const setReminder = (type: ReminderType, treatment_id: Id, notify_on: string) =>
  apiCall({
    API_CALL: { method: 'POST', data: { type, treatment_id, notify_on } },
    TYPES: phasesOf('SET_REMINDER'),
    url: '/users/sch-notify',
    extraPayload: silent,
  });

/** "COMPLETED" as the status means that the retainer is paid. */
export const getLatestRetainerDetails = () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      url: '/treatment/retainer/active',
      extraPayload: unheard,
    },
    (body) =>
      isRecord(body) ? { payment_status: textOr(body.payment_status, undefined) } : undefined,
  );
