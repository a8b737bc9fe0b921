import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';
import { translations } from '@/localization/translations';

import type {
  AssessmentPhoto,
  LeadAppointment,
  LeadClinic,
  LeadOpportunity,
  LeadOwner,
  LeadRecord,
  Pose,
} from './Lead';

// The leads service leaves fields out, sends null or sends them empty: all three mean the same.

export const getPhotoRejectionReason = (text?: string | null): readonly string[] =>
  text ? text.split(';') : [];

export const getCSOwnerData = (csowner?: LeadOwner | null) => ({
  customerServiceName: csowner?.name,
  customerServicePhoneNumber: csowner?.phone_number,
});

export const getClinicData = (clinic?: LeadClinic | null) => ({
  clinicShippingAddress: clinic?.address || '',
  clinicBillingAddress: clinic?.billing_address || '',
  clinicLocationLink: clinic?.location_link || null,
  clinicName: clinic?.name || '',
  clinicPhoneNumber: clinic?.phone_number || '',
  clinicPlaceID: clinic?.place_id || null,
  clinicStreet: clinic?.street || null,
});

const dateOf = (text?: string | null): Dayjs | null => {
  const date = text ? dayjs(text) : null;
  return date?.isValid() ? date : null;
};

export const getAppointmentData = (appointment?: LeadAppointment | null) => ({
  appointmentStatus: appointment?.status || '',
  appointmentSlots: appointment?.appt_slots || null,
  checkedIn: appointment?.clinic_checkin || false,
  appointmentDate: dateOf(appointment?.appt_date),
  isRescheduled: Boolean(appointment?.reschedule_appt_slots),
});

export const getOpportunityData = (opportunity?: LeadOpportunity | null) => ({
  caseAcceptance: opportunity?.case_acceptance || '',
  consentFormURL: opportunity?.consent_form_url || '',
  isExperimentalUser: opportunity?.experiment_flag || false,
  oppCrmId: opportunity?.opp_id || '',
  photoRejectionReason: getPhotoRejectionReason(opportunity?.opp_photo_rejection_reason),
  rejectionReason: opportunity?.opp_rejection_reason || '',
  consentFormData: opportunity?.consent_form_data || null,
  clinicFeedbackSubmitted: opportunity?.feedback_submitted || false,
  csAppointmentDate: opportunity?.lumcal_appt_date?.trim() ? opportunity.lumcal_appt_date : null,
  wowIdentifier: opportunity?.wow_identifier || null,
});

type KeyField = `picture_upload_${1 | 2 | 3 | 4}`;

/** A lead that leaves the key out says nothing of the one that is held. */
const imageKeyIn = (lead: LeadRecord | null | undefined, field: KeyField) =>
  lead && field in lead ? { imageKey: lead[field] } : {};

export const getImages = (lead?: LeadRecord | null): Readonly<Record<Pose, AssessmentPhoto>> => {
  const opportunity = lead?.opportunity;
  return {
    front_view: {
      id: 1,
      pose: 'front_view',
      src: lead?.front_view || '',
      imageView: translations.front_view,
      ...imageKeyIn(lead, 'picture_upload_1'),
      rejected: opportunity?.photo1_rejected || false,
    },
    lower_view: {
      id: 2,
      pose: 'lower_view',
      src: lead?.lower_view || '',
      imageView: translations.bottom_view,
      ...imageKeyIn(lead, 'picture_upload_2'),
      rejected: opportunity?.photo2_rejected || false,
    },
    upper_view: {
      id: 3,
      pose: 'upper_view',
      src: lead?.upper_view || '',
      imageView: translations.top_view,
      ...imageKeyIn(lead, 'picture_upload_3'),
      rejected: opportunity?.photo3_rejected || false,
    },
    side_view: {
      id: 4,
      pose: 'side_view',
      src: lead?.side_view || '',
      imageView: translations.side_view,
      ...imageKeyIn(lead, 'picture_upload_4'),
      rejected: opportunity?.photo4_rejected || false,
    },
  };
};

/** A lead as the app shows it, with a default for whatever the service left out. */
export const getAlignerDetails = (lead?: LeadRecord | null) => ({
  ageCategory: lead?.age_category || '',
  bracesConcern: lead?.invisible_braces_concern?.split(',') ?? [],
  countryCode: lead?.country_code || 'sg',
  customerConcern: lead?.treatment_goals || '',
  email: lead?.email || '',
  name: lead?.name || '',
  images: getImages(lead),
  lastUpdated: lead?.updated_at || dayjs().toISOString(),
  OBTDropOff: lead?.obt_drop_off || '',
  phone: lead?.phone || '',
  phoneISDCode: lead?.phone_isd_code || '',
  phoneNumber: lead?.phone_number || '',
  status: lead?.status || '',
  teethType: lead?.describe_your_teeth?.split(';') ?? [],
  occupation: lead?.occupation || '',
  prefecture: lead?.city_of_residence || '',
  preferredCallTimings: lead?.preferred_call_timings || '',
  ...getOpportunityData(lead?.opportunity),
  ...getAppointmentData(lead?.opportunity?.appointment),
  ...getClinicData(lead?.opportunity?.clinic),
  ...getCSOwnerData(lead?.opportunity?.csowner),
});

export type AlignerDetails = Readonly<ReturnType<typeof getAlignerDetails>>;
