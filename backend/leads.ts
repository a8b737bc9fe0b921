import { dateOnly, noon } from './clock';
import type { Person } from './people';
import { perPerson } from './service';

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

const photoViews = ['front_view', 'lower_view', 'upper_view', 'side_view'];

const assessed = ({ id, profile }: Person, more: Partial<Lead>): Lead => ({
  name: profile.fullName,
  email: profile.email,
  phone: profile.isdCode + profile.phoneNumber.replace(/^0/, ''),
  phone_isd_code: profile.isdCode,
  phone_number: profile.phoneNumber,
  country_code: profile.countryId.toLowerCase(),
  age_category: '25-34',
  describe_your_teeth: 'Crowded teeth;Overbite',
  invisible_braces_concern: 'Price,Treatment time',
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
      [view, `{backend}/pictures/smile-${index + 1}.png`],
      [`picture_upload_${index + 1}`, `images/leads/${id}/${view}.jpeg`],
    ]),
  ),
  ...more,
});

const firstLeads: Record<string, (person: Person) => Lead> = {
  jiahao: (person) => assessed(person, {}),
  linh: (person) =>
    assessed(person, {
      status: 'OPPORTUNITY',
      opportunity: {
        opp_id: 'opportunity-linh',
        case_acceptance: 'Council Accepted',
        consent_form_url: '',
        consent_form_data: null,
        experiment_flag: false,
        feedback_submitted: false,
        opp_photo_rejection_reason: '',
        opp_rejection_reason: '',
        wow_identifier: null,
        lumcal_appt_date: '',
        appointment: {
          status: 'Booked',
          appt_date: noon(3),
          appt_slots: [
            {
              startTime: `${dateOnly(3)}T02:00:00Z`,
              endTime: `${dateOnly(3)}T04:00:00Z`,
              isAvailableAllDay: false,
            },
          ],
          clinic_checkin: false,
          reschedule_appt_slots: null,
        },
        clinic: {
          name: 'Nha Khoa Sài Gòn',
          street: '45 Lê Duẩn',
          address: '45 Lê Duẩn, Bến Nghé, Quận 1, Hồ Chí Minh',
          billing_address: '45 Lê Duẩn, Bến Nghé, Quận 1, Hồ Chí Minh',
          phone_number: '+842838123456',
          location_link: '{backend}/website/clinics/saigon',
          place_id: null,
        },
        csowner: { name: 'Farah Aziz', phone_number: '+60139876543' },
      },
    }),
};

const leads = perPerson((person) => firstLeads[person.id]?.(person));

export const leadOf = leads.of;
export const setLead = leads.set;
