import { PENDING } from '@/core/constants/statuses';
import type { Appointment } from '@/core/records/Appointment';
import type { Treatment } from '@/core/records/Treatment';

import { handOverStage } from './fittings';
import { isBeforeArrival, isFinished } from './treatmentState';

/** How far a treatment is. Each road into the app has a table that says where each stage is followed. */
export type Stage =
  | 'awaited'
  /** The aligners are there, and the visit at which they are handed over lies ahead. */
  | 'fittingAhead'
  /** Nobody has said yet how that visit went. */
  | 'fittingOver'
  | 'ready'
  | 'underWay'
  | 'finished';

/** Only where visits are booked in the app does a treatment wait for its fitting. */
export type Fittings = { isRevampOn: boolean; appointments: readonly Appointment[]; now: Date };

export const fittingStage = ({ isRevampOn, appointments, now }: Fittings): Stage => {
  const handOver = isRevampOn ? handOverStage(appointments, now) : 'done';
  if (handOver === 'done') return 'ready';
  return handOver === 'over' ? 'fittingOver' : 'fittingAhead';
};

export const awaitsStart = ({ treatment_status }: Treatment) => treatment_status === PENDING;

export const stageOf = (treatment: Treatment, fittings?: Fittings): Stage => {
  if (isBeforeArrival(treatment)) return 'awaited';
  if (isFinished(treatment)) return 'finished';
  if (!awaitsStart(treatment)) return 'underWay';
  return fittings ? fittingStage(fittings) : 'ready';
};
