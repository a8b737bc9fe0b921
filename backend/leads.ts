import { activitiesOf, makeSurvey } from './activities';
import { at, noon } from './clock';
import { people } from './people';
import type { Person } from './people';
import { onReset, perPerson, refuse } from './service';

/** A prospect as the CRM knows them; the app reads its field names as they are. */
export type Lead = {
  opportunity?: Opportunity;
  [field: string]: unknown;
};

export type Opportunity = {
  opp_id: string;
  appointment: Record<string, unknown>;
  [field: string]: unknown;
};

export const photoViews = ['front_view', 'lower_view', 'upper_view', 'side_view'];

const assessed = ({ id, profile }: Person, more: Partial<Lead>): Lead => ({
  name: profile.fullName,
  email: profile.email,
  phone: profile.isdCode + profile.phoneNumber.replace(/^0/, ''),
  phone_isd_code: profile.isdCode,
  phone_number: profile.phoneNumber,
  country_code: profile.countryId.toLowerCase(),
  age_category: '25-34',
  describe_your_teeth: 'Crowding;Minor Crooked teeth',
  invisible_braces_concern: 'Price,Duration',
  treatment_goals: 'A straighter smile for my wedding',
  preferred_call_timings: 'Evening',
  occupation: '',
  city_of_residence: '',
  obt_drop_off: 'Completed',
  lead_source: 'Onboarding Flow - App',
  opportunity_source: 'Onboarding Flow - App',
  status: 'Qualified',
  updated_at: noon(-2),
  ...Object.fromEntries(
    photoViews.flatMap((view, index) => [
      [view, `{backend}/pictures/smiles/${10 - index}.png`],
      [`picture_upload_${index + 1}`, `images/leads/${id}/${view}.jpeg`],
    ]),
  ),
  ...more,
});

export const clinics = {
  saigon: {
    name: 'Nha Khoa Sài Gòn',
    street: '45 Lê Duẩn',
    address: '45 Le Duan, Ben Nghe, District 1, Ho Chi Minh City',
    billing_address: '45 Lê Duẩn, Bến Nghé, Quận 1, Hồ Chí Minh',
    phone_number: '+842838123456',
    location_link: '{backend}/website/clinics/saigon',
    place_id: null,
  },
  orchard: {
    name: 'Smile Studio Orchard',
    street: '290 Orchard Road',
    address: '290 Orchard Road #11-05, Singapore 238859',
    billing_address: '',
    phone_number: '+6562351234',
    location_link: '{backend}/website/clinics/orchard',
    place_id: 'place-orchard',
  },
};

/** Two hours of a morning, as a prospect asks for them. */
export const morningIn = (days: number) => ({
  startTime: at(days, '09:00'),
  endTime: at(days, '11:00'),
  isAvailableAllDay: false,
});

/** A lead whose photos the dentists have seen. */
const reviewed = (person: Person, case_acceptance: string, more: Partial<Opportunity> = {}) =>
  assessed(person, {
    status: 'OPPORTUNITY',
    opportunity: {
      opp_id: `opportunity-${person.id}`,
      case_acceptance,
      consent_form_url: '',
      consent_form_data: null,
      experiment_flag: false,
      feedback_submitted: false,
      opp_photo_rejection_reason: '',
      opp_rejection_reason: '',
      wow_identifier: null,
      lumcal_appt_date: '',
      appointment: {},
      csowner: { name: 'Farah Aziz', phone_number: '+60139876543' },
      ...more,
    },
  });

const withVisit = (person: Person, days: number, time: string, status = 'Booked') =>
  reviewed(person, 'Council Accepted', {
    appointment: {
      status,
      appt_date: at(days, time),
      appt_slots: [morningIn(days)],
      clinic_checkin: false,
      reschedule_appt_slots: null,
    },
    clinic: { ...(person.profile.countryId === 'VN' ? clinics.saigon : clinics.orchard) },
    consent_form_url: '{backend}/website/files/plan.pdf',
  });

/** The points of the way from the assessment to the first visit. */
export const leadStates = {
  underReview: (person) => assessed(person, {}),
  photosRejected: (person) =>
    reviewed(person, 'Pending_Sales', {
      opp_photo_rejection_reason: 'Photos Unclear',
      photo1_rejected: true,
      photo3_rejected: true,
    }),
  questionsOpen: (person) => reviewed(person, 'Others'),
  rejected: (person) =>
    reviewed(person, 'Council Rejected', { opp_rejection_reason: 'Gaps;Crowding' }),
  accepted: (person) => reviewed(person, 'Council Accepted'),
  choosesClinic: (person) =>
    reviewed(person, 'Council Accepted', {
      experiment_flag: true,
      wow_identifier: `${person.id}+clinic/1=`,
    }),
  slotsRequested: (person) =>
    reviewed(person, 'Council Accepted', {
      appointment: { appt_slots: [morningIn(4), { ...morningIn(6), isAvailableAllDay: true }] },
      clinic: { ...clinics.orchard },
    }),
  visitBooked: (person) => withVisit(person, 3, '12:00'),
  visitToday: (person) => withVisit(person, 0, '15:00'),
  visitMissed: (person) => withVisit(person, -1, '15:00', 'No Show'),
} satisfies Record<string, (person: Person) => Lead>;

const firstLeads: Record<string, (person: Person) => Lead> = {
  jiahao: leadStates.underReview,
  ethan: leadStates.photosRejected,
  linh: leadStates.visitBooked,
  nadia: leadStates.visitToday,
};

/** By e-mail address: a guest's lead becomes that of the account which is later made with it. */
const guestLeads = new Map<string, Lead>();
onReset(() => guestLeads.clear());

const leads = perPerson(
  (person) => firstLeads[person.id]?.(person) ?? guestLeads.get(person.profile.email),
);

export const leadOf = leads.of;
export const setLead = leads.set;

/** Whoever has checked in is asked about the visit; one that was missed has no survey. */
export const followVisitWithSurvey = (person: Person) => {
  const { status, clinic_checkin } = leadOf(person)?.opportunity?.appointment ?? {};
  const activities = activitiesOf(person);
  const asked = activities.findIndex(({ type }) => type === 'CLINIC_CSAT_SURVEY');
  if (clinic_checkin && asked === -1)
    activities.push(makeSurvey(`survey-${person.id}-clinic`, 'CLINIC_CSAT_SURVEY'));
  if (status === 'No Show' && asked !== -1) activities.splice(asked, 1);
};

export const setLeadState = (person: Person, state: string) => {
  const make = new Map(Object.entries(leadStates)).get(state);
  setLead(person, make ? make(person) : refuse(400, `No lead is ever "${state}"`));
  followVisitWithSurvey(person);
};

const ownerOf = (email: string) => people().find(({ profile }) => profile.email === email);

export const leadWithEmail = (email: string) => {
  const person = ownerOf(email);
  return person ? leadOf(person) : guestLeads.get(email);
};

export const setLeadWithEmail = (email: string, lead: Lead) => {
  const person = ownerOf(email);
  if (person) setLead(person, lead);
  else guestLeads.set(email, lead);
};
