import { MINUTE, dateOnly, dayOf, now, nowIso, timeOn } from '../clock';
import type { Treatment } from '../course';
import { isStored } from '../photoStorage';
import { dateIn, instantIn, oneOfIn, textIn, textsIn } from '../readers';
import { fieldsOf, refuse } from '../service';
import type { Service } from '../service';
import { signedIn } from '../sessions';
import {
  beginTreatment,
  chooseStart,
  courseOf,
  coursesOf,
  currentCourse,
  joinAdditionalAligners,
  switchAligner,
} from '../treatments';
import type { Person } from '../people';

/** The day on which the switch was really made: now, or an earlier day of this aligner. */
const switchDay = ({ last_aligner_date: last }: Treatment, body: Record<string, unknown>) => {
  if (body.switch_date === undefined) return nowIso();
  const day = dateIn(body, 'switch_date');
  if (day > dateOnly(0) || (last && day < dayOf(last)))
    refuse(400, 'switch_date lies outside the days of this aligner');
  return timeOn(day, '12:00');
};

const treatmentToStart = (person: Person, id: unknown) => {
  const { treatment, daysAnAligner } = currentCourse(person);
  const found = [treatment, treatment.upcoming_treatment].find((each) => each?.id === id);
  return { treatment: found ?? refuse(404, 'Treatment not found'), daysAnAligner };
};

export const service: Service = {
  routes: {
    'GET /control-panel/v1/treatment/v2/my': signedIn((person) => ({
      body: currentCourse(person).treatment,
    })),
    'GET /control-panel/v1/treatment/v2/my/all': signedIn((person) => ({
      body: coursesOf(person).map(({ treatment }) => treatment),
    })),

    'PUT /control-panel/v1/treatment/v2/switch-aligner': signedIn((person, call) => {
      const body = fieldsOf(call.body);
      const { treatment } = currentCourse(person);
      if (body.skip_switch === true) {
        const later = instantIn(body, 'switch_skipped_to');
        if (Date.parse(later) < now()) refuse(400, 'switch_skipped_to has passed');
        Object.assign(treatment, { is_skip_aligner: true, skipped_to_date: later });
      } else if (body.skip_switch === false) {
        if (dayOf(treatment.next_aligner_date ?? now()) > dateOnly(0))
          refuse(400, 'The switch is not due yet');
        const day = switchDay(treatment, body);
        joinAdditionalAligners(person);
        switchAligner(currentCourse(person), day);
      } else refuse(400, 'skip_switch must be true or false');
      return { body: { data: currentCourse(person).treatment } };
    }),

    'PUT /ums/v1/users/accept-condition': signedIn((person, { query, body }) => {
      const fields = fieldsOf(body);
      if (fields.accept !== true) refuse(400, 'accept must be true');
      const { treatment, daysAnAligner } = treatmentToStart(person, query.get('treatment_id'));
      if (treatment.treatment_status !== 'PENDING') refuse(400, 'The treatment cannot start yet');
      const start = instantIn(fields, 'selectedStartDate');
      // A phone's clock may be a little ahead.
      if (Date.parse(start) > now() + MINUTE) refuse(400, 'selectedStartDate is still to come');
      chooseStart(treatment, start, daysAnAligner);
      return { body: { data: treatment } };
    }),
    'PUT /control-panel/v1/users/app-onboarding-status': signedIn((person, { body }) => {
      const fields = fieldsOf(body);
      const { treatment } = treatmentToStart(person, fields.treatment_id);
      instantIn(fields, 'user_selected_date');
      treatment.app_on_boarding_status = oneOfIn(fields, 'app_on_boarding_status', [
        'START_DATE_SELECTED',
        'REMINDER_SET',
        'PHOTO_UPLOADED',
      ]);
      return { body: { data: treatment } };
    }),
    'PUT /control-panel/v1/treatment/v2/inprogess': signedIn((person) => ({
      body: { data: beginTreatment(person) },
    })),
    'PUT /control-panel/v1/treatment/v2/complete': signedIn((person) => {
      const { treatment } = currentCourse(person);
      if (treatment.treatment_status !== 'INPROGRESS' && treatment.treatment_status !== 'COMPLETED')
        refuse(400, 'No treatment is in progress');
      if (!treatment.final_image) refuse(400, 'The final photo is missing');
      Object.assign(treatment, {
        treatment_status: 'COMPLETED',
        offboarding_date: nowIso(),
        is_app_off_boarding_pending: false,
      });
      return { body: { data: treatment } };
    }),

    'POST /control-panel/v1/treatment/:id/v2/review': signedIn((person, { params, body }) => {
      const { treatment } = courseOf(person, params.id);
      const fields = fieldsOf(body);
      const images = fields.images;
      if (!Array.isArray(images) || images.length === 0) refuse(400, 'images must hold photos');
      const missing = textsIn(fields, 'images').find((key) => !isStored(key));
      if (missing) refuse(400, `No photo was uploaded as ${missing}`);
      oneOfIn(fields, 'review_type', ['POST-SET', 'POST-LUM']);
      treatment.off_boarding_info = {
        status: 'REVIEW_SUBMITTED',
        is_photo_submitted_offline: false,
      };
      return { status: 201, body: { data: treatment } };
    }),
    'POST /control-panel/v1/treatment/:id/review': signedIn((person, { params, query }) => {
      const { treatment } = courseOf(person, params.id);
      if (query.get('skip') !== 'true') refuse(400, 'skip must be true');
      treatment.off_boarding_info = { status: 'REVIEW_SKIPPED', is_photo_submitted_offline: false };
      return { body: { data: treatment } };
    }),

    'GET /control-panel/v1/treatment/retainer/active': signedIn((person) =>
      coursesOf(person).some(({ treatment }) => treatment.treatment_status === 'COMPLETED')
        ? { body: { id: `retainer-${person.id}`, payment_status: 'COMPLETED', pair_count: 2 } }
        : refuse(404, 'No retainer'),
    ),
    'PUT /control-panel/v1/treatment/ratings': signedIn((person, { query }) => {
      const { treatment } = courseOf(person, query.get('treatment_id'));
      const rating = {
        customer_rating: Number(query.get('customer_rating')),
        dorvik_rating: Number(query.get('dorvik_rating')),
        rating_date: textIn(Object.fromEntries(query), 'rating_date'),
      };
      if (
        ![rating.customer_rating, rating.dorvik_rating].every((stars) => stars >= 1 && stars <= 5)
      )
        refuse(400, 'Ratings go from 1 to 5');
      treatment.rating = rating;
      return { body: { data: rating } };
    }),
  },
};
