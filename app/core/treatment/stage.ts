import { INITIATED } from '@/core/constants/statuses';
import type { Appointment } from '@/core/records/Appointment';
import type { Treatment } from '@/core/records/Treatment';

import { handOverStage } from './fittings';

/** How far a treatment is. `treatmentRoute` says on which screen each stage is followed. */
export type Stage =
  | 'awaited'
  /** The aligners are there, and the visit at which they are handed over lies ahead. */
  | 'fittingAhead'
  /** Nobody has said yet how that visit went. */
  | 'fittingOver'
  | 'ready'
  /** In progress, or completed with more to come. */
  | 'underWay'
  /** Over, with nothing to follow. */
  | 'finished'
  /** The server names no status, or one that came after this version of the app. */
  | 'unknown';

/** Only where visits are booked in the app does a treatment wait for its fitting. */
export type Fittings = { isRevampOn: boolean; appointments: readonly Appointment[]; now: Date };

type FittingStage = Extract<Stage, 'fittingAhead' | 'fittingOver' | 'ready'>;

export const fittingStage = ({ isRevampOn, appointments, now }: Fittings): FittingStage => {
  const handOver = isRevampOn ? handOverStage(appointments, now) : 'done';
  if (handOver === 'done') return 'ready';
  return handOver === 'over' ? 'fittingOver' : 'fittingAhead';
};

/** The server's statuses. */
const stages = {
  INITIATED: () => 'awaited',
  ALIGNERS_ORDERED: () => 'awaited',
  PENDING: (_, fittings) => (fittings ? fittingStage(fittings) : 'ready'),
  INPROGRESS: () => 'underWay',
  COMPLETED: ({ upcoming_treatment, is_app_off_boarding_pending }) =>
    upcoming_treatment || is_app_off_boarding_pending ? 'underWay' : 'finished',
} satisfies Record<string, (treatment: Treatment, fittings?: Fittings) => Stage>;

type Status = keyof typeof stages;

const isStatus = (status: string): status is Status => Object.hasOwn(stages, status);

export const stageOf = (treatment: Treatment, fittings?: Fittings): Stage => {
  const { treatment_status: status = '' } = treatment;
  return isStatus(status) ? stages[status](treatment, fittings) : 'unknown';
};

/** While aligners are awaited, each status has a page of its own. */
export type AwaitedStatus = {
  [Name in Status]: 'awaited' extends ReturnType<(typeof stages)[Name]> ? Name : never;
}[Status];

const isAwaited = (status: string): status is AwaitedStatus =>
  stageOf({ treatment_status: status }) === 'awaited';

/** The page that tells when the aligners come, also where they have come and the start lies ahead. */
export const awaitedPageOf = ({ treatment_status: status = '' }: Treatment): AwaitedStatus =>
  isAwaited(status) ? status : 'ALIGNERS_ORDERED';

export const awaitsStart = (treatment: Treatment) => stageOf(treatment) === 'ready';

export const isFinished = (treatment: Treatment) => stageOf(treatment) === 'finished';

const isAheadIn: Record<Stage, boolean> = {
  awaited: true,
  fittingAhead: true,
  fittingOver: true,
  ready: true,
  underWay: false,
  finished: false,
  unknown: false,
};

/** No aligner has been worn yet. */
export const isStillAhead = (treatment: Treatment) => isAheadIn[stageOf(treatment)];

/** Aligners are worn, or have been. */
export const isInTreatment = (treatment: Treatment) =>
  !isStillAhead(treatment) && stageOf(treatment) !== 'unknown';

/** The statuses in which a feature is open, whatever else is known of the treatment. */
export const statusesWhere = (isOpen: (treatment: Treatment) => boolean): readonly string[] =>
  Object.keys(stages).filter((status) => isOpen({ treatment_status: status }));

const SKYTRAIL_ENABLED_STATUS = statusesWhere(isInTreatment);
const SKYTRAIL_ENABLED_STATUS_WITH_ONBOARDING = statusesWhere(
  ({ treatment_status }) => treatment_status !== INITIATED,
);

/** Whether the website's treatment pages, where they are on, show it. Some begin with the ordered aligners. */
export const isOnWebsite = ({ treatment_status = '' }: Treatment, hasOnboarding: boolean) =>
  (hasOnboarding ? SKYTRAIL_ENABLED_STATUS_WITH_ONBOARDING : SKYTRAIL_ENABLED_STATUS).includes(
    treatment_status,
  );
