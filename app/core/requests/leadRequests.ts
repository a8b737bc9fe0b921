import { readLeadRecord } from '@/core/records/Lead';
import type { LeadOpportunity } from '@/core/records/Lead';
import { fieldOf } from '@/core/records/readRecord';
import * as types from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { isBody, toldBy } from './answers';
import { apiCall } from './apiCall';
import type { ApiRequest } from './apiCall';
import type { FormField } from './createForm';
import { silent, withAlert } from './onFailure';
import { phasesOf } from './phasesOf';
import { sendingInOrder } from './sendingInOrder';
import { checkStillFor } from './visitAsSeen';

const loadLead = (TYPES: ApiRequest['TYPES']) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES,
      url: '/integrations/salesforce/userdetails/my',
      service: 'LEADS_V2',
      isLaidOver: true,
      extraPayload: silent,
    },
    (body) => ({ data: readLeadRecord(fieldOf(body, 'data')) }),
  );

/** The person as a prospect. The status 404 in the error means that they are none. */
export const fetchLeadDetails = () =>
  loadLead({
    requestType: types.LEADS_FETCH_INIT,
    successType: types.LEADS_FETCH_SUCCESS,
    failureType: types.LEADS_FETCH_FAIL,
  });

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

export type VisitReschedule = {
  action: 'RESCHEDULE_APPOINTMENT';
  clinic_checkin: false;
  /** The slots as people read them: "05/03/2025 - All time slot, 06/03/2025 - 08:00 AM to 10:00 AM". */
  reschedule_appt_slots: string;
};

/**
 * The visit before the treatment, as the store has it: no id tells it from the next one, or from none. Nothing
 * while there is no lead.
 */
export const heldVisit = ({ alignerAcquisition: lead } = store.getState()) =>
  lead.oppCrmId ? `${lead.oppCrmId} ${lead.appointmentDate?.toISOString() ?? ''}` : undefined;

const FEEDBACK = 'feedback';

/** To know a change by in the lead. */
const nameOf = (data: ClinicVisitUpdate | VisitReschedule) => {
  if ('feedback_submitted' in data) return FEEDBACK;
  return data.action === 'RESCHEDULE_APPOINTMENT' ? data.reschedule_appt_slots : data.action;
};

const shows = ({ feedback_submitted, appointment }: LeadOpportunity, change: string) => {
  const slots = appointment?.reschedule_appt_slots;
  switch (change) {
    case FEEDBACK:
      return feedback_submitted === true;
    case 'CLINIC_CHECKED_IN':
      return appointment?.clinic_checkin === true;
    case 'APPOINTMENT_NO_SHOW':
      return appointment?.status === 'No Show';
    default:
      return typeof slots === 'string' ? slots === change : Boolean(slots);
  }
};

/** It may be asked for again and again, of which no screen should show more than a new lead. */
export const loadLeadQuietly = () => loadLead({ successType: types.LEADS_FETCH_SUCCESS });

const isMade = async (change: string) =>
  toldBy(
    await loadLeadQuietly(),
    ({ data }) => data && (data.opportunity ? shows(data.opportunity, change) : 'gone'),
  );

const sendInOrder = sendingInOrder('first visit');

type Change = {
  oppCrmId: string;
  data: ClinicVisitUpdate | VisitReschedule;
  TYPES: ApiRequest['TYPES'];
  onFoundMade?: (body: object) => unknown;
  /** The one that it is meant for. */
  visit?: string;
};

/** A change moves the lead on, and a failed one empties it in the store: either way it is fetched anew. */
const changeVisit = ({ oppCrmId, data, TYPES, onFoundMade, visit = heldVisit() }: Change) => {
  const what = nameOf(data);
  const send = async () => {
    const answer = await apiCall({
      API_CALL: { method: 'PUT', data },
      TYPES,
      url: `${opportunity(oppCrmId)}/invisible-braces`,
      service: 'LEADS_V1',
      extraPayload: silent,
    });
    if (isBody(answer)) await fetchLeadDetails();
    return answer;
  };
  const change = { what, isMade, send, isHarmlessTwice: true };
  // What people say of a visit holds whatever becomes of the next.
  if (what === FEEDBACK)
    return sendInOrder({ ...change, name: `feedback ${oppCrmId}` }, onFoundMade);
  const mayGo = () => checkStillFor(loadLeadQuietly, () => !visit || heldVisit() === visit);
  return sendInOrder({ ...change, name: `first visit ${oppCrmId}`, mayGo }, onFoundMade);
};

export const updateClinicVisit = (
  oppCrmId: string,
  data: ClinicVisitUpdate,
  onFoundMade?: (body: object) => unknown,
) => {
  const TYPES = {
    requestType: types.CLINIC_VISIT_UPDATE_INIT,
    successType: types.CLINIC_VISIT_UPDATE_SUCCESS,
    failureType: types.CLINIC_VISIT_UPDATE_FAIL,
  };
  return changeVisit({ oppCrmId, data, TYPES, onFoundMade });
};

/** `visit` is the one that the slots were picked for: the store may have lost it, and hold another since. */
export const rescheduleAppointment = (
  data: VisitReschedule,
  oppCrmId: string,
  visit?: string,
  onFoundMade?: (body: object) => unknown,
) => {
  const TYPES = {
    requestType: types.RESCHEDULE_APPOINTMENT_INIT,
    successType: types.RESCHEDULE_APPOINTMENT_SUCCESS,
    failureType: types.RESCHEDULE_APPOINTMENT_FAIL,
  };
  return changeVisit({ oppCrmId, data, TYPES, onFoundMade, visit });
};

/** The form names each signer after the picture of their signature, in the field "image". */
export const submitConsentFormDetails = async (
  formData: readonly FormField[],
  oppCrmId: string,
) => {
  const answer = await apiCall({
    API_CALL: { method: 'POST', data: formData },
    isMultipart: true,
    TYPES: phasesOf('CONSENT_FORM_SUBMISSION'),
    url: `${opportunity(oppCrmId)}/consent`,
    service: 'LEADS_V1',
    extraPayload: withAlert,
  });
  await fetchLeadDetails();
  return answer;
};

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
    TYPES: phasesOf('CS_OWNER_FETCH'),
    url: '/api/availability/bookingCalendar',
    urlType: 'LUM_CAL',
    needExtention: false,
    extraPayload: silent,
  });
