import { dateOnly, dayOf, daysAfter, noon } from './clock';
import { people } from './people';
import type { Person } from './people';
import { planOf, refinementCourses } from './refinements';
import { rosterPatients, rosterPlansOf } from './roster';
import { perPerson, refuse } from './service';

export type PhotoSpecification = {
  number_of_photos_required: number;
  instruction_type: string;
  photo_view_list: string[];
  next_upload_date: string | null;
  last_submission_status: string | null;
  last_instruction: string | null;
  last_instruction_args: { days_to_wear: number } | null;
  lum_stage_aligner_switch_allowed: boolean;
  details: string[] | null;
};

export type Treatment = {
  id: string;
  treatment_status: string;
  opportunity_type: string;
  refinement_type: string | null;
  app_on_boarding_status: string;
  start_date: string | null;
  end_date: string | null;
  last_aligner_date: string | null;
  next_aligner_date: string | null;
  current_aligner: number;
  aligner_in_effect: number;
  no_of_aligner: number;
  clubbed_set_aligner_count: number;
  clubbed_lum_aligner_count: number;
  clubbed_ids: string[];
  photo_upload_specifications: PhotoSpecification[];
  upcoming_treatment: Treatment | null;
  off_boarding_info: { status: string; is_photo_submitted_offline: boolean } | null;
  [field: string]: unknown;
};

/** A treatment with what the app never sees whole: its rhythm and the days of its switches. */
export type Course = {
  treatment: Treatment;
  daysAnAligner: number;
  switches: { date: string; aligner: number }[];
};

export const plainPhotos: PhotoSpecification = {
  number_of_photos_required: 1,
  instruction_type: 'NORMAL',
  photo_view_list: ['FRONT'],
  next_upload_date: null,
  last_submission_status: null,
  last_instruction: null,
  last_instruction_args: null,
  lum_stage_aligner_switch_allowed: true,
  details: null,
};

export type Plan = {
  id: string;
  status: string;
  aligners: number;
  /** The aligner worn now; 0 before the start. */
  wearing: number;
  daysAnAligner: number;
  lastSwitch: number;
  more?: Partial<Treatment>;
};

/** A course whose dates follow from the aligner worn now and the day on which it was put in. */
export const course = ({
  id,
  status,
  aligners,
  wearing,
  daysAnAligner,
  lastSwitch,
  more,
}: Plan): Course => {
  const firstDay = lastSwitch - Math.max(wearing - 1, 0) * daysAnAligner;
  const begun = wearing > 0;
  return {
    daysAnAligner,
    switches: Array.from({ length: wearing }, (_, index) => ({
      date: dateOnly(firstDay + index * daysAnAligner),
      aligner: index + 1,
    })),
    treatment: {
      id,
      treatment_status: status,
      opportunity_type: 'AFTER_SALES',
      refinement_type: null,
      app_on_boarding_status: begun ? 'PHOTO_UPLOADED' : 'PENDING',
      start_date: begun ? noon(firstDay) : null,
      end_date: begun ? noon(firstDay + aligners * daysAnAligner) : null,
      onboarding_date: begun ? noon(firstDay) : null,
      offboarding_date: null,
      last_aligner_date: begun ? noon(lastSwitch) : null,
      next_aligner_date: begun ? noon(lastSwitch + daysAnAligner) : null,
      current_aligner: Math.max(wearing, 1),
      aligner_in_effect: Math.max(wearing, 1),
      no_of_aligner: aligners,
      no_of_aligner_lumstage: 0,
      clubbed_set_aligner_count: aligners,
      clubbed_lum_aligner_count: 0,
      clubbed_ids: [id],
      is_enable_lumstages: false,
      is_lum_plus: false,
      is_skip_aligner: false,
      skipped_to_date: null,
      switch_photo_upload_skipped: false,
      is_app_off_boarding_pending: false,
      aligner_ordered_date: noon(firstDay - 30),
      estimated_delivery_date: null,
      off_boarding_info: null,
      upcoming_treatment: null,
      photo_upload_specifications: [{ ...plainPhotos }],
      final_image: null,
      treatment_plan: planOf(id),
      treatment_plan_in_effect: planOf(id),
      cc_reviewed_case_limitation: null,
      doctor: {
        id: 'drlim',
        name: 'Dr. Grace Lim',
        first_name: 'Grace',
        last_name: 'Lim',
        clinic: 'Smile Studio',
      },
      doctor_name: 'Dr. Grace Lim',
      employee: {
        id: 'farah',
        name: 'Farah Aziz',
        first_name: 'Farah',
        last_name: 'Aziz',
        avtar: '{backend}/pictures/banners/portrait.png',
      },
      patient: { upload_on_wifi: false },
      ...more,
    },
  };
};

const firstCourses: Record<string, () => Course[]> = {
  ...refinementCourses(course),
  // The next aligner is due today.
  wira: () => [
    course({
      id: 'treatment-wira',
      status: 'INPROGRESS',
      aligners: 20,
      wearing: 8,
      daysAnAligner: 10,
      lastSwitch: -10,
    }),
  ],
  // Photos are due two days before the switch.
  hana: () => [
    course({
      id: 'treatment-hana',
      status: 'INPROGRESS',
      aligners: 24,
      wearing: 5,
      daysAnAligner: 14,
      lastSwitch: -12,
      more: {
        photo_upload_specifications: [
          {
            ...plainPhotos,
            number_of_photos_required: 3,
            instruction_type: 'LUM_SMART_FLOW',
            photo_view_list: ['FRONT', 'LEFT', 'RIGHT'],
            next_upload_date: dateOnly(0),
          },
        ],
      },
    }),
  ],
  // Yesterday's photos could not be assessed.
  mei: () => [
    course({
      id: 'treatment-mei',
      status: 'INPROGRESS',
      aligners: 18,
      wearing: 4,
      daysAnAligner: 14,
      lastSwitch: -13,
      more: {
        photo_upload_specifications: [
          {
            ...plainPhotos,
            number_of_photos_required: 3,
            instruction_type: 'LUM_SMART_FLOW',
            photo_view_list: ['FRONT', 'LEFT', 'RIGHT'],
            next_upload_date: dateOnly(-1),
            last_submission_status: 'COMPLETED',
            last_instruction: 'REQUEST_RESUBMISSION',
            details: ['Too dark', 'Taken without retractors'],
          },
        ],
      },
    }),
  ],
  yuting: () => [
    course({
      id: 'treatment-yuting',
      status: 'INPROGRESS',
      aligners: 20,
      wearing: 6,
      daysAnAligner: 10,
      lastSwitch: -4,
    }),
  ],
  ploy: () => [
    course({
      id: 'treatment-ploy',
      status: 'PENDING',
      aligners: 18,
      wearing: 0,
      daysAnAligner: 10,
      lastSwitch: 0,
      more: { start_date: noon(-3), end_date: noon(177) },
    }),
  ],
  dewi: () => [
    course({
      id: 'treatment-dewi',
      status: 'ALIGNERS_ORDERED',
      aligners: 22,
      wearing: 0,
      daysAnAligner: 10,
      lastSwitch: 0,
      more: {
        aligner_ordered_date: noon(-6),
        estimated_delivery_date: { from: noon(15), to: noon(22) },
      },
    }),
  ],
  winnie: () => {
    const clubbed = { clubbed_ids: ['treatment-winnie', 'refinement-winnie'] };
    return [
      course({
        id: 'treatment-winnie',
        status: 'COMPLETED',
        aligners: 16,
        wearing: 16,
        daysAnAligner: 10,
        lastSwitch: -150,
        more: { ...clubbed, offboarding_date: noon(-140) },
      }),
      course({
        id: 'refinement-winnie',
        status: 'COMPLETED',
        aligners: 8,
        wearing: 8,
        daysAnAligner: 10,
        lastSwitch: -40,
        more: {
          ...clubbed,
          opportunity_type: 'REFINEMENT',
          refinement_type: 'REFINEMENT',
          offboarding_date: noon(-30),
          off_boarding_info: { status: 'COMPLETED', is_photo_submitted_offline: false },
        },
      }),
    ];
  },
};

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
