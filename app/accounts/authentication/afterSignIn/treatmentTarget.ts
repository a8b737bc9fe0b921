import type { Treatment } from '@/core/records/Treatment';
import { isStillAhead, stageOf } from '@/core/treatment/stage';
import type { Fittings, Stage } from '@/core/treatment/stage';

type Facts = Fittings & {
  /** Absent where there is none, or none could be loaded. */
  treatment?: Treatment;
  /** Whether the website's treatment pages take the place of the app's. */
  isWhitelisted: boolean;
};

/** The screens of `treatmentRoute`, as the targets of a sign-in are named. */
const targets = {
  awaited: 'TreatmentStatusScreen',
  fittingAhead: 'TreatmentStatusScreen',
  fittingOver: 'Appointments',
  ready: 'TMWelcome',
  underWay: 'TMHome',
  finished: 'TMMyProgress',
  unknown: 'TMHome',
} as const satisfies Record<Stage, string>;

const startsLater = ({ start_date }: Treatment, now: Date) =>
  Boolean(start_date && Date.parse(start_date) > now.getTime());

/** Where a patient who has just signed in belongs. */
export const treatmentTarget = ({ treatment, isWhitelisted, ...fittings }: Facts) => {
  if (!treatment) return 'NoTreatment';
  if (startsLater(treatment, fittings.now)) return targets.awaited;
  /** The home tab, wherever the sign-in was started. */
  if (isWhitelisted && !isStillAhead(treatment)) return 'whitelistedHome';
  return targets[stageOf(treatment, fittings)];
};
