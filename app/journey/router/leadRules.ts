import { ONBOARDINGFLOW_APP, VEVOZUZUZA } from '@/core/constants/kinds';
import type { AlignerDetails } from '@/core/records/alignerDetails';
import type { Dayjs } from '@/localization/dayjs';

import { checkInOpens } from '../checkIn/visitDay';
import type { BookingKind } from './journeyNavigation';
import { CASE_STATUS, LEAD_STATUS } from './leadStatuses';

/** The `source` of somebody who is back from the page on which they choose their clinic. */
export const FROM_CLINIC_SELECTION = 'WOW';

export type LeadStep =
  | 'home'
  | 'assessment'
  | 'underReview'
  | 'retakePhotos'
  | 'callAboutPhotos'
  | 'callAboutCase'
  | 'rejected'
  | 'bookCall'
  | 'chooseClinic'
  | BookingKind
  | 'slotsRequested'
  | 'visitAhead'
  | 'checkIn'
  | 'confirmSlots'
  | 'rescheduled'
  | 'thanks';

export type Circumstances = { now: Dayjs; source?: string; hasStoredSlots: boolean };

const VISIT_DAY_HOUR = 9;

const visitStep = (
  lead: AlignerDetails,
  visit: Dayjs,
  { now, hasStoredSlots }: Circumstances,
): LeadStep => {
  // An early visit can be checked in to before the day has begun for the others.
  const dayBegins = visit.startOf('day').hour(VISIT_DAY_HOUR);
  if (now.isBefore(dayBegins) && now.isBefore(checkInOpens(visit))) return 'visitAhead';
  if (lead.clinicFeedbackSubmitted) return 'thanks';
  if (lead.isRescheduled) return 'rescheduled';
  return hasStoredSlots ? 'confirmSlots' : 'checkIn';
};

const acceptedStep = (lead: AlignerDetails, source?: string): LeadStep => {
  const { csAppointmentDate, appointmentSlots, isExperimentalUser } = lead;
  if (csAppointmentDate) {
    if (appointmentSlots) return 'wow_lumCal_with_slots';
    return isExperimentalUser ? 'wow_lumCal_without_slots' : 'lumCal';
  }
  if (!appointmentSlots) return isExperimentalUser ? 'chooseClinic' : 'bookCall';
  return source === FROM_CLINIC_SELECTION ? 'home' : 'slotsRequested';
};

const caseStep = (lead: AlignerDetails, source?: string): LeadStep => {
  switch (lead.caseAcceptance) {
    case CASE_STATUS.COUNCIL_ACCEPTED:
      return acceptedStep(lead, source);
    case CASE_STATUS.PENDING_SALES:
      return lead.photoRejectionReason.join(';') === 'Others' ? 'callAboutPhotos' : 'retakePhotos';
    case CASE_STATUS.COUNCIL_REJECTED:
      return 'rejected';
    case CASE_STATUS.OTHERS:
      return 'callAboutCase';
    default:
      return 'underReview';
  }
};

/** Where a prospect stands on the way to their treatment. */
export const stepOf = (lead: AlignerDetails, circumstances: Circumstances): LeadStep => {
  switch (lead.status) {
    case '':
      return 'home';
    case LEAD_STATUS.QUALIFIED:
      return 'underReview';
    case LEAD_STATUS.OPPORTUNITY:
      return lead.appointmentDate
        ? visitStep(lead, lead.appointmentDate, circumstances)
        : caseStep(lead, circumstances.source);
    case LEAD_STATUS.CLOSED_LOST:
      return lead.caseAcceptance === CASE_STATUS.COUNCIL_REJECTED ? 'rejected' : 'assessment';
    default:
      return 'assessment';
  }
};

/** A call is booked in the calendar of whoever looks after the lead. */
export const mayBookCall = ({ status, appointmentDate, caseAcceptance }: AlignerDetails) =>
  status === LEAD_STATUS.OPPORTUNITY &&
  !appointmentDate &&
  caseAcceptance !== CASE_STATUS.COUNCIL_REJECTED;

/** Once the person has said that they were there, or an hour after the visit began. */
export const isSurveyDue = (hasShownUp: boolean, visit: Dayjs | null | undefined, now: Dayjs) =>
  hasShownUp || Boolean(visit && now.isAfter(visit.add(1, 'hour')));

/** What a lead that is filed from here on counts as having come from. */
export const sourcesOf = (routeSource?: string, opportunitySource?: string | null) =>
  routeSource === VEVOZUZUZA
    ? { leadSource: VEVOZUZUZA, opportunitySource: VEVOZUZUZA }
    : {
        leadSource: ONBOARDINGFLOW_APP,
        opportunitySource: opportunitySource || ONBOARDINGFLOW_APP,
      };
