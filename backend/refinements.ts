import { noon } from './clock';
import type { Course, course } from './treatments';

/** What the orthodontist planned for a treatment: its video, its 3D viewer and its document. */
export const planOf = (treatmentId: string) => ({
  treatment_plan: `{backend}/videos/teeth-simulation.mp4?treatment=${treatmentId}`,
  d3_viewer: { url: `{backend}/plans/${treatmentId}/viewer` },
  smile_summary_url: `{backend}/website/files/Smile%20summary.pdf?treatment=${treatmentId}`,
});

const refinement = { opportunity_type: 'REFINEMENT', refinement_type: 'REFINEMENT' };

/** The patients whose teeth needed more than the first set. */
export const refinementCourses = (make: typeof course): Record<string, () => Course[]> => {
  const completed = (id: string, aligners: number, endedOn: number, more = {}) =>
    make({
      id,
      status: 'COMPLETED',
      aligners,
      wearing: aligners,
      daysAnAligner: 10,
      lastSwitch: endedOn - 10,
      more: { ...more, offboarding_date: noon(endedOn) },
    });

  return {
    meiling: () => [
      completed('treatment-meiling', 12, -150),
      completed('refinement-meiling-1', 5, -60, refinement),
      make({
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
      make({
        id: 'treatment-arjun',
        status: 'INPROGRESS',
        aligners: 14,
        wearing: 14,
        daysAnAligner: 10,
        lastSwitch: -22,
        more: {
          off_boarding_info: { status: 'REFINEMENT_REQUIRED', is_photo_submitted_offline: false },
          upcoming_treatment: make({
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
};
