/*
 * Gives a signed-in person their own lead and lets them act on its opportunity: check in, miss or
 * move the visit, report feedback and sign the consent form. The opportunity routes first match
 * the id in the path with the person's own lead, then change that object in place and send it back
 * whole. Two smaller routes answer for the retainer and for the calendar on which calls are
 * booked.
 */
import { nowIso } from '../clock';
import { followVisitWithSurvey, leadOf } from '../leads';
import type { Opportunity } from '../leads';
import { isMarket } from '../people';
import type { Person } from '../people';
import { signedAddress, storePhoto } from '../photoStorage';
import { textIn } from '../readers';
import { fieldsOf, refuse } from '../service';
import type { Service } from '../service';
import { signedIn } from '../sessions';
import { coursesOf } from '../treatments';

/**
 * An id that belongs to somebody else's lead gets the same 404 as one that does not exist.
 */
const opportunityOf = (person: Person, id: unknown): Opportunity => {
  const opportunity = leadOf(person)?.opportunity;
  return opportunity && opportunity.opp_id === id
    ? opportunity
    : refuse(404, 'Opportunity not found');
};

/**
 * Maps each action to the appointment fields it changes. They are functions so that the body is
 * read only for the action that was asked for.
 */
const visitUpdates: Record<string, (body: Record<string, unknown>) => Record<string, unknown>> = {
  CLINIC_CHECKED_IN: () => ({ status: 'Checked in', clinic_checkin: true }),
  // The reason may be left out and is then empty, but once the field is sent it has to pass
  // textIn.
  APPOINTMENT_NO_SHOW: (body) => ({
    status: 'No Show',
    appt_no_show_reason: 'appt_no_show_reason' in body ? textIn(body, 'appt_no_show_reason') : '',
    appt_no_show_other_reasons: body.appt_no_show_other_reasons ?? '',
  }),
  // Moving the visit also takes back an earlier check-in.
  RESCHEDULE_APPOINTMENT: (body) => ({
    status: 'Rescheduled',
    clinic_checkin: false,
    reschedule_appt_slots: textIn(body, 'reschedule_appt_slots'),
  }),
};

/**
 * Feedback is taken alone: when feedback_submitted is true, an action in the same body is ignored.
 * Otherwise a missing or unknown action is refused.
 */
const updateVisit = (opportunity: Opportunity, body: Record<string, unknown>) => {
  if (body.feedback_submitted === true) opportunity.feedback_submitted = true;
  else {
    const change = visitUpdates[String(body.action)] ?? refuse(400, 'action is not known');
    // change(body) runs before anything is assigned, so a refused field leaves the appointment as
    // it was.
    Object.assign(opportunity.appointment, change(body));
  }
  return { body: { data: opportunity } };
};

/**
 * The eight bytes with which every PNG file begins. A shorter or empty upload cannot equal them
 * and is refused too.
 */
const PNG_SIGNATURE = Buffer.from('89504e470d0a1a0a', 'hex');

/** The pictures come in the order of their signers. */
const signConsent = async (opportunity: Opportunity, form: unknown) => {
  if (!(form instanceof FormData)) return refuse(400, 'The consent form must be multipart');
  if (!isMarket(form.get('country_code'))) refuse(400, 'country_code is not known');
  const files = form.getAll('image').filter((part) => part instanceof File);
  const pictures = await Promise.all(
    files.map(async (file) => Buffer.from(await file.arrayBuffer())),
  );
  // The mere presence of parent_name calls for a second signer. The form then needs two pictures,
  // the patient's first, and a name and card number for both; an empty parent_name is refused
  // below.
  const roles = form.has('parent_name') ? ['patient', 'parent'] : ['patient'];
  if (
    pictures.length !== roles.length ||
    roles.some((role) => !form.get(`${role}_name`) || !form.get(`${role}_nric_no`))
  )
    refuse(400, 'Every signer needs a name, a card number and a signature');
  if (!pictures.every((bytes) => bytes.subarray(0, 8).equals(PNG_SIGNATURE)))
    refuse(400, 'A signature must be a PNG');

  // All checks come before this point, so a refused form stores no picture. When only the patient
  // signs there is no second entry, and parent becomes null, not undefined.
  const [patient, parent = null] = pictures.map((bytes, index) => {
    const role = roles[index];
    // The key depends only on the opportunity and the role, so signing again uses the same key.
    const key = `images/consent/${opportunity.opp_id}/${role}.png`;
    storePhoto(key, { bytes, type: 'image/png' });
    return {
      name: form.get(`${role}_name`),
      nric_number: form.get(`${role}_nric_no`),
      date: nowIso(),
      signature_url: signedAddress('GET', key),
    };
  });
  opportunity.consent_form_data = { patient, parent };
  return { status: 201, body: { data: opportunity } };
};

const opportunities = '/dleads/v1/integrations/salesforce/opportunities' as const;

export const service: Service = {
  routes: {
    'GET /dleads/v2/integrations/salesforce/userdetails/my': signedIn((person) => ({
      body: { data: leadOf(person) ?? refuse(404, 'Lead not found') },
    })),
    [`PUT ${opportunities}/:id/invisible-braces` as const]: signedIn((person, call) => {
      const reply = updateVisit(opportunityOf(person, call.params.id), fieldsOf(call.body));
      // Reached only when the visit was updated, as a refusal above ends the request.
      followVisitWithSurvey(person);
      return reply;
    }),
    [`POST ${opportunities}/:id/consent` as const]: signedIn((person, call) =>
      signConsent(opportunityOf(person, call.params.id), call.body),
    ),
    'GET /dleads/v1/integrations/salesforce/userdetails/my/retainer': signedIn((person) => {
      // Only the latest course counts: without one, or while it has no offboarding date, there is
      // no retainer.
      const ended = coursesOf(person).at(-1)?.treatment.offboarding_date;
      return ended
        ? { body: { data: { amount: 480, payment_status: 'PAID', date_of_purchase: ended } } }
        : refuse(404, 'No retainer');
    }),
    'POST /call-booking/api/availability/bookingCalendar': ({ body }) => {
      textIn(fieldsOf(body), 'email');
      return { body: { designee: { username: 'farah.aziz' } } };
    },
  },
};
