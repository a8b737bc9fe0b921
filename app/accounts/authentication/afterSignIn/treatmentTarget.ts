import { PENDING } from '@/core/constants/statuses';
import type { Appointment } from '@/core/records/Appointment';
import type { Treatment } from '@/core/records/Treatment';
import { handOverStage } from '@/core/treatment/fittings';
import { isBeforeArrival, isFinished } from '@/core/treatment/treatmentState';

type Facts = {
  /** Absent where there is none, or none could be loaded. */
  treatment?: Treatment;
  appointments: readonly Appointment[];
  /** Whether appointments are booked in the app. */
  isRevampOn: boolean;
  /** Whether the website's treatment pages take the place of the app's. */
  isWhitelisted: boolean;
  now: Date;
};

type TreatmentTarget =
  | 'NoTreatment'
  | 'TreatmentStatusScreen'
  | 'TMMyProgress'
  | 'TMWelcome'
  | 'Appointments'
  | 'TMHome'
  /** The home tab, wherever the sign-in was started. */
  | 'whitelistedHome';

const startsLater = ({ start_date }: Treatment, now: Date) =>
  Boolean(start_date && Date.parse(start_date) > now.getTime());

/** The aligners are there: they are handed over at a visit, and then the treatment begins. */
const pendingTarget = ({ appointments, isRevampOn, now }: Facts): TreatmentTarget => {
  const stage = handOverStage(appointments, now);
  if (!isRevampOn || stage === 'done') return 'TMWelcome';
  return stage === 'over' ? 'Appointments' : 'TreatmentStatusScreen';
};

/** Where a patient who has just signed in belongs. The first rule that holds decides. */
export const treatmentTarget = (facts: Facts): TreatmentTarget => {
  const { treatment, isWhitelisted, now } = facts;
  if (!treatment) return 'NoTreatment';
  if (isBeforeArrival(treatment) || startsLater(treatment, now)) return 'TreatmentStatusScreen';
  if (isFinished(treatment)) return isWhitelisted ? 'whitelistedHome' : 'TMMyProgress';
  if (treatment.treatment_status === PENDING) return pendingTarget(facts);
  return isWhitelisted ? 'whitelistedHome' : 'TMHome';
};
