import { addFitting } from './appointments';
import { dateOnly, noon } from './clock';
import { course, plainPhotos } from './course';
import type { PhotoSpecification, Plan, Treatment } from './course';
import type { Person } from './people';
import { refuse } from './service';
import { coursesOf } from './treatments';

const ALIGNERS = 12;
const DAYS = 10;

const threePhotos = { number_of_photos_required: 3, photo_view_list: ['FRONT', 'LEFT', 'RIGHT'] };

const streams: Record<string, (daysLeft: number) => Partial<PhotoSpecification>> = {
  plain: () => ({}),
  'LumSmart 1': () => threePhotos,
  'LumSmart 2': (daysLeft) => ({
    ...threePhotos,
    instruction_type: 'LUM_SMART_FLOW',
    next_upload_date: dateOnly(daysLeft - 2),
  }),
};

type Scene = Partial<Pick<Plan, 'status' | 'aligners' | 'wearing' | 'more'>> & {
  /** Until the next switch; negative when it is overdue. */
  daysLeft: number;
  photos?: Partial<PhotoSpecification>;
};

const reviewed = (status: string) => ({
  off_boarding_info: { status, is_photo_submitted_offline: false },
});

const atEnd = (daysLeft: number, more?: Partial<Treatment>): Scene => ({
  wearing: ALIGNERS,
  daysLeft,
  more,
});

const lumstages = (review = 'LUMSTAGE_REQUIRED') => ({
  ...reviewed(review),
  is_enable_lumstages: true,
  clubbed_lum_aligner_count: 3,
  no_of_aligner_lumstage: 3,
});

const inLumstage = (number: number, isAllowed: boolean, review?: string): Scene => ({
  wearing: ALIGNERS + number,
  daysLeft: 0,
  more: lumstages(review),
  photos: { lum_stage_aligner_switch_allowed: isAllowed },
});

const kinds = {
  refinement: { review: 'CONTINUED_AS_REFINEMENT', type: 'REFINEMENT' },
  additional: { review: 'CONTINUED_AS_REFINEMENT_AOC', type: 'ADDITIONAL_OC' },
  'after-sales': { review: 'COMPLETED', type: null },
};

const followedBy = (kind: keyof typeof kinds, status: string) => (person: Person) => {
  const { review, type } = kinds[kind];
  const { treatment } = course({
    id: `${kind}-${person.id}`,
    status,
    aligners: 4,
    wearing: 0,
    daysAnAligner: DAYS,
    lastSwitch: 0,
    more: {
      opportunity_type: type ? 'REFINEMENT' : 'AFTER_SALES',
      refinement_type: type,
      start_date: status === 'PENDING' ? noon(-1) : null,
      aligner_ordered_date: noon(-6),
    },
  });
  return atEnd(-2, { ...reviewed(review), upcoming_treatment: treatment });
};

const scenes: Record<string, (person: Person) => Scene> = {
  'short treatment ordered': () => ({
    status: 'ALIGNERS_ORDERED',
    aligners: 3,
    wearing: 0,
    daysLeft: DAYS,
    more: {
      aligner_ordered_date: noon(0),
      estimated_delivery_date: { from: noon(5), to: noon(7) },
    },
  }),
  'short treatment to start': () => ({
    status: 'PENDING',
    aligners: 3,
    wearing: 0,
    daysLeft: DAYS,
    more: { start_date: noon(-3) },
  }),
  'four days to the switch': () => ({ daysLeft: 4 }),
  'switch tomorrow': () => ({ daysLeft: 1 }),
  'switch due': () => ({ daysLeft: 0 }),
  'switch overdue': () => ({ daysLeft: -3 }),
  'switch to the last aligner due': () => ({ wearing: ALIGNERS - 1, daysLeft: 0 }),
  'last aligner': () => atEnd(6),
  'last aligner ends tomorrow': () => atEnd(1),
  'review photos due': () => atEnd(0),
  'review under way': () => atEnd(0, reviewed('REVIEW_SUBMITTED')),
  'LumStages to start': () => atEnd(0, lumstages()),
  'LumStage floss test due': () => inLumstage(1, false),
  'LumStage switch allowed': () => inLumstage(1, true),
  'LumStage review due': () => inLumstage(3, false, 'APPROVED_FOR_RETAINERS'),
  'refinement needed': followedBy('refinement', 'INITIATED'),
  'refinement ordered': followedBy('refinement', 'ALIGNERS_ORDERED'),
  'refinement arrived': followedBy('refinement', 'PENDING'),
  'additional aligners needed': followedBy('additional', 'INITIATED'),
  'additional aligners arrived': followedBy('additional', 'PENDING'),
  'after-sales treatment ordered': followedBy('after-sales', 'ALIGNERS_ORDERED'),
  'ready to wrap up': () =>
    atEnd(0, { ...reviewed('COMPLETED'), is_app_off_boarding_pending: true }),
};

export const sceneNames = Object.keys(scenes);
export const streamNames = Object.keys(streams);

/** Makes the person a patient with one treatment, at a point that would take weeks to reach. */
export const setScene = (person: Person, name: string, stream = 'plain') => {
  const scene = scenes[name] ?? refuse(404, `There is no scene "${name}"`);
  const photosOf = streams[stream] ?? refuse(404, `There is no stream "${stream}"`);
  const { daysLeft, photos, more, ...plan } = scene(person);
  const id = `treatment-${person.id}`;
  const photo_upload_specifications = [{ ...plainPhotos, ...photosOf(daysLeft), ...photos }];
  coursesOf(person).splice(
    0,
    Infinity,
    course({
      id,
      status: 'INPROGRESS',
      aligners: ALIGNERS,
      wearing: 5,
      daysAnAligner: DAYS,
      lastSwitch: daysLeft - DAYS,
      ...plan,
      more: { ...more, photo_upload_specifications },
    }),
  );
  person.profile.roles = ['PATIENT'];
  const next = more?.upcoming_treatment;
  if (plan.wearing === 0)
    addFitting(person, id, 'CONFIRMED_BY_CLINIC', plan.status === 'PENDING' ? -1 : 7);
  else if (next?.treatment_status === 'PENDING') addFitting(person, next.id, 'COMPLETED', -1);
};
