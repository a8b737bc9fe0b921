import { readLeadRecord } from '@/core/records/Lead';
import { fieldOf } from '@/core/records/readRecord';
import * as types from '@/core/store/ActionTypes';

import { apiCall } from './apiCall';
import type { FormField } from './createForm';
import { silent, withAlert } from './onFailure';

/** The person as a prospect. The status 404 in the error means that they are none. */
export const fetchLeadDetails = () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: {
        requestType: types.LEADS_FETCH_INIT,
        successType: types.LEADS_FETCH_SUCCESS,
        failureType: types.LEADS_FETCH_FAIL,
      },
      url: '/integrations/salesforce/userdetails/my',
      service: 'LEADS_V2',
      extraPayload: silent,
    },
    (body) => ({ data: readLeadRecord(fieldOf(body, 'data')) }),
  );

/** A change moves the lead on, and a failed one empties it in the store: either way it is fetched anew. */
const thenFetchLead = async (change: Promise<unknown>) => {
  const answer = await change;
  await fetchLeadDetails();
  return answer;
};

const opportunity = (oppCrmId: string) =>
  `/integrations/salesforce/opportunities/${encodeURIComponent(oppCrmId)}`;

type ClinicVisitUpdate =
  | { feedback_submitted: true }
  | { clinic_checkin: true; action: 'CLINIC_CHECKED_IN' }
  | {
      action: 'APPOINTMENT_NO_SHOW';
      appt_no_show_reason?: string;
      appt_no_show_other_reasons?: string;
    };

export const updateClinicVisit = (oppCrmId: string, data: ClinicVisitUpdate) =>
  thenFetchLead(
    apiCall({
      API_CALL: { method: 'PUT', data },
      TYPES: {
        requestType: types.CLINIC_VISIT_UPDATE_INIT,
        successType: types.CLINIC_VISIT_UPDATE_SUCCESS,
        failureType: types.CLINIC_VISIT_UPDATE_FAIL,
      },
      url: `${opportunity(oppCrmId)}/invisible-braces`,
      service: 'LEADS_V1',
      extraPayload: withAlert,
    }),
  );

/** The form names each signer after the picture of their signature, in the field "image". */
export const submitConsentFormDetails = (formData: readonly FormField[], oppCrmId: string) =>
  thenFetchLead(
    apiCall({
      API_CALL: { method: 'POST', data: formData },
      isMultipart: true,
      TYPES: {
        requestType: types.CONSENT_FORM_SUBMISSION_INIT,
        successType: types.CONSENT_FORM_SUBMISSION_SUCCESS,
        failureType: types.CONSENT_FORM_SUBMISSION_FAIL,
      },
      url: `${opportunity(oppCrmId)}/consent`,
      service: 'LEADS_V1',
      extraPayload: withAlert,
    }),
  );

export type VisitReschedule = {
  action: 'RESCHEDULE_APPOINTMENT';
  clinic_checkin: false;
  /** The slots as people read them: "05/03/2025 - All time slot, 06/03/2025 - 08:00 AM to 10:00 AM". */
  reschedule_appt_slots: string;
};

export const rescheduleAppointment = (data: VisitReschedule, oppCrmId: string) =>
  thenFetchLead(
    apiCall({
      API_CALL: { method: 'PUT', data },
      TYPES: {
        requestType: types.RESCHEDULE_APPOINTMENT_INIT,
        successType: types.RESCHEDULE_APPOINTMENT_SUCCESS,
        failureType: types.RESCHEDULE_APPOINTMENT_FAIL,
      },
      url: `${opportunity(oppCrmId)}/invisible-braces`,
      service: 'LEADS_V1',
      extraPayload: withAlert,
    }),
  );

type BookingContact = {
  countryCode?: string;
  email?: string;
  languageCode?: string;
  name?: string;
};

/** Who at customer service looks after the person; the store keeps the name. */
export const fetchCSOwnerName = (data: BookingContact) =>
  apiCall({
    API_CALL: { method: 'POST', data },
    TYPES: {
      requestType: types.CS_OWNER_FETCH_INIT,
      successType: types.CS_OWNER_FETCH_SUCCESS,
      failureType: types.CS_OWNER_FETCH_FAIL,
    },
    url: '/api/availability/bookingCalendar',
    urlType: 'LUM_CAL',
    needExtention: false,
    extraPayload: silent,
  });
