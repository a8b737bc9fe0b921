import { dateOnly, noon } from './clock';
import { course, plainPhotos } from './course';
import type { Course, PhotoSpecification } from './course';

const threePhotos: PhotoSpecification = {
  ...plainPhotos,
  number_of_photos_required: 3,
  instruction_type: 'LUM_SMART_FLOW',
  photo_view_list: ['FRONT', 'LEFT', 'RIGHT'],
};

const refinement = { opportunity_type: 'REFINEMENT', refinement_type: 'REFINEMENT' };

const completed = (id: string, aligners: number, endedOn: number, more = {}) =>
  course({
    id,
    status: 'COMPLETED',
    aligners,
    wearing: aligners,
    daysAnAligner: 10,
    lastSwitch: endedOn - 10,
    more: { ...more, offboarding_date: noon(endedOn) },
  });

/** The treatments that people begin with, each time counted from today. */
export const firstCourses: Record<string, () => Course[]> = {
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
            ...threePhotos,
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
            ...threePhotos,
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
      completed('treatment-winnie', 16, -140, clubbed),
      completed('refinement-winnie', 8, -30, {
        ...clubbed,
        ...refinement,
        off_boarding_info: { status: 'COMPLETED', is_photo_submitted_offline: false },
      }),
    ];
  },
  // Their teeth needed more than the first set.
  meiling: () => [
    completed('treatment-meiling', 12, -150),
    completed('refinement-meiling-1', 5, -60, refinement),
    course({
      id: 'refinement-meiling-2',
      status: 'INPROGRESS',
      aligners: 6,
      wearing: 4,
      daysAnAligner: 10,
      lastSwitch: -3,
      more: refinement,
    }),
  ],
  arjun: () => [
    course({
      id: 'treatment-arjun',
      status: 'INPROGRESS',
      aligners: 14,
      wearing: 14,
      daysAnAligner: 10,
      lastSwitch: -22,
      more: {
        off_boarding_info: { status: 'REFINEMENT_REQUIRED', is_photo_submitted_offline: false },
        upcoming_treatment: course({
          id: 'refinement-arjun',
          status: 'WAITING_TPV_APPROVAL',
          aligners: 12,
          wearing: 0,
          daysAnAligner: 10,
          lastSwitch: 0,
          more: {
            ...refinement,
            aligner_ordered_date: null,
            cc_reviewed_case_limitation: 'the slight shift of your lower midline',
          },
        }).treatment,
      },
    }),
  ],
};
