import { dateOnly, dayOf, daysAfter } from './clock';
import { course } from './course';
import type { Course, Treatment } from './course';
import { firstCourses } from './firstCourses';
import { people } from './people';
import type { Person } from './people';
import { rosterPatients, rosterPlansOf } from './roster';
import { perPerson, refuse } from './service';

const courses = perPerson(
  (person) => firstCourses[person.id]?.() ?? rosterPlansOf(person).map(course),
);

/** The main treatment first, its refinements after. */
export const coursesOf = (person: Person) => courses.of(person);

export const currentCourse = (person: Person): Course =>
  coursesOf(person).at(-1) ?? refuse(404, 'Treatment not found');

export const courseOf = (person: Person, treatmentId: unknown): Course =>
  coursesOf(person).find(({ treatment }) => treatment.id === treatmentId) ??
  refuse(404, 'Treatment not found');

export const isStaff = ({ profile }: Person) =>
  profile.roles.some((role) => role === 'DOCTOR' || role === 'EMPLOYEE');

export const allPatients = () =>
  [...people(), ...rosterPatients()].filter((person) => coursesOf(person).length > 0);

/** Whose treatment this is: staff may ask for anybody's, patients for their own. */
export const patientOf = (reader: Person, treatmentId: string): Person => {
  const patient = (isStaff(reader) ? allPatients() : [reader]).find((person) =>
    coursesOf(person).some(
      ({ treatment }) =>
        treatment.id === treatmentId || treatment.upcoming_treatment?.id === treatmentId,
    ),
  );
  return patient ?? refuse(404, 'Treatment not found');
};

/** Additional aligners that have arrived are worn as further LumStages, without a start of their own. */
export const joinAdditionalAligners = (person: Person) => {
  const { treatment, daysAnAligner } = currentCourse(person);
  const added = treatment.upcoming_treatment;
  if (added?.refinement_type !== 'ADDITIONAL_OC' || added.treatment_status !== 'PENDING') return;
  if (!added.start_date || dayOf(added.start_date) > dateOnly(0)) return;
  const set = treatment.clubbed_set_aligner_count;
  const clubbed_ids = [...treatment.clubbed_ids, added.id];
  Object.assign(added, {
    treatment_status: 'INPROGRESS',
    app_on_boarding_status: 'PHOTO_UPLOADED',
    current_aligner: 0,
    aligner_in_effect: treatment.aligner_in_effect,
    clubbed_set_aligner_count: set,
    clubbed_lum_aligner_count: Math.max(treatment.aligner_in_effect - set, 0) + added.no_of_aligner,
    clubbed_ids,
    is_enable_lumstages: true,
  });
  Object.assign(treatment, {
    treatment_status: 'COMPLETED',
    upcoming_treatment: null,
    clubbed_ids,
  });
  coursesOf(person).push({ treatment: added, daysAnAligner, switches: [] });
};

/** Puts in the next aligner on that day, from which the following switch is counted. */
export const switchAligner = (course: Course, date: string) => {
  const { treatment, daysAnAligner } = course;
  const last = treatment.clubbed_set_aligner_count + treatment.clubbed_lum_aligner_count;
  if (treatment.treatment_status !== 'INPROGRESS') refuse(400, 'The treatment is not in progress');
  if (treatment.aligner_in_effect >= last) refuse(400, 'There is no further aligner');
  const isLumstage = treatment.aligner_in_effect >= treatment.clubbed_set_aligner_count;
  if (isLumstage && !treatment.is_enable_lumstages) refuse(400, 'The LumStages are not released');
  const next = daysAfter(date, daysAnAligner);
  Object.assign(treatment, {
    aligner_in_effect: treatment.aligner_in_effect + 1,
    current_aligner: treatment.current_aligner + 1,
    last_aligner_date: date,
    next_aligner_date: next,
    end_date: daysAfter(date, daysAnAligner * (last - treatment.aligner_in_effect)),
    is_skip_aligner: false,
    skipped_to_date: null,
    switch_photo_upload_skipped: false,
  });
  course.switches.push({
    date: dayOf(date),
    aligner: treatment.aligner_in_effect,
  });
  for (const photos of treatment.photo_upload_specifications)
    Object.assign(photos, {
      last_submission_status: null,
      last_instruction: null,
      last_instruction_args: null,
      details: null,
      // Each LumStage switch waits for the care team's word on the floss test.
      lum_stage_aligner_switch_allowed: !isLumstage,
      next_upload_date: photos.next_upload_date && dayOf(daysAfter(next, -2)),
    });
};

/** The day that the patient chose becomes the first day of the first aligner. */
export const chooseStart = (treatment: Treatment, date: string, daysAnAligner: number) =>
  Object.assign(treatment, {
    start_date: date,
    onboarding_date: date,
    last_aligner_date: date,
    next_aligner_date: daysAfter(date, daysAnAligner),
    end_date: daysAfter(date, daysAnAligner * treatment.no_of_aligner),
  });

/** Starts the treatment, or the refinement that follows it. */
export const beginTreatment = (person: Person) => {
  const current = currentCourse(person);
  const { treatment, daysAnAligner } = current;
  const upcoming = treatment.upcoming_treatment;
  const started = upcoming ? { treatment: upcoming, daysAnAligner, switches: [] } : current;
  if (started.treatment.treatment_status !== 'PENDING' || !started.treatment.start_date)
    return refuse(400, 'No treatment is ready to start');
  if (upcoming) {
    Object.assign(treatment, { treatment_status: 'COMPLETED', upcoming_treatment: null });
    coursesOf(person).push(started);
  }
  started.treatment.treatment_status = 'INPROGRESS';
  started.treatment.app_on_boarding_status = 'PHOTO_UPLOADED';
  started.switches = [{ date: dayOf(started.treatment.start_date), aligner: 1 }];
  return started.treatment;
};
