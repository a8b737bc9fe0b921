import { ROLES } from '@/core/constants/kinds';
import {
  ALIGNERS_ORDERED,
  COMPLETED,
  INPROGRESS,
  PENDING,
  REFINEMENT,
  SKYTRAIL_ENABLED_STATUS,
  SKYTRAIL_ENABLED_STATUS_WITH_ONBOARDING,
} from '@/core/constants/statuses';
import type { Route } from '@/core/navigation/routes';
import type { Appointment } from '@/core/records/Appointment';
import type { Treatment } from '@/core/records/Treatment';
import dayjs from '@/localization/dayjs';
import { handOverStage } from '@/core/treatment/fittings';
import { deliveryOf } from '@/shell/shared/navigationFunctions';
import { isBeforeArrival, isFinished } from '@/core/treatment/treatmentState';

export type JourneyFacts = {
  isSignedIn: boolean;
  roles: readonly string[];
  treatment: Treatment | null;
  appointments: readonly Appointment[];
  /** Whether the website's treatment pages take the place of the app's, and from which state on. */
  skyTrail: boolean;
  hasSkyTrailOnboarding: boolean;
  now: Date;
};

/** A screen, the website's treatment pages, or nothing while there is nothing to see yet. */
type JourneyTarget = Route | 'skyTrail' | undefined;

/** Whether visits are booked in the app; only the server knows, and it takes a moment. */
type AskRevamp = () => Promise<boolean>;

const hasPendingRefinement = ({ treatment_status, upcoming_treatment: next }: Treatment) =>
  (treatment_status === COMPLETED || treatment_status === INPROGRESS) &&
  next?.opportunity_type === REFINEMENT &&
  next.refinement_type === REFINEMENT &&
  next.treatment_status === PENDING &&
  Boolean(next.start_date);

/** New aligners are handed over at a fitting: `otherwise` shows until it has taken place. */
const aroundFitting = async (
  { appointments, now }: JourneyFacts,
  isRevamped: AskRevamp,
  onboarding: string,
  otherwise: JourneyTarget,
): Promise<JourneyTarget> => {
  const stage = handOverStage(appointments, now);
  if (!(await isRevamped()) || stage === 'done')
    return { name: 'StatusScreen', params: { type: onboarding } };
  return stage === 'over' ? { name: 'AppointmentAttendance' } : otherwise;
};

const refinementTarget = async (
  facts: JourneyFacts,
  { upcoming_treatment }: Treatment,
  isRevamped: AskRevamp,
): Promise<JourneyTarget> => {
  if (facts.skyTrail && facts.hasSkyTrailOnboarding) return 'skyTrail';
  if (dayjs(upcoming_treatment?.start_date).isAfter(facts.now, 'day')) return undefined;
  return aroundFitting(facts, isRevamped, 'REFINEMENT_TREATMENT_ONBOARDING', 'skyTrail');
};

const statusScreen = (type: string | undefined, treatment: Treatment): Route => ({
  name: 'StatusScreen',
  params: { type, ...deliveryOf(treatment) },
});

const treatmentTarget = async (
  facts: JourneyFacts,
  treatment: Treatment,
  isRevamped: AskRevamp,
): Promise<JourneyTarget> => {
  const { treatment_status = '' } = treatment;
  const onWebsite = facts.hasSkyTrailOnboarding
    ? SKYTRAIL_ENABLED_STATUS_WITH_ONBOARDING
    : SKYTRAIL_ENABLED_STATUS;
  if (facts.skyTrail && onWebsite.includes(treatment_status))
    return hasPendingRefinement(treatment)
      ? refinementTarget(facts, treatment, isRevamped)
      : 'skyTrail';
  if (isFinished(treatment)) return { name: 'TMMyProgress', params: { notificationType: null } };
  if (isBeforeArrival(treatment)) return statusScreen(treatment_status, treatment);
  if (treatment_status === PENDING)
    return aroundFitting(
      facts,
      isRevamped,
      'TREATMENT_ONBOARDING',
      statusScreen(ALIGNERS_ORDERED, treatment),
    );
  if (hasPendingRefinement(treatment)) return refinementTarget(facts, treatment, isRevamped);
  return {
    name: 'TMHome',
    params: { comingFrom: 'MyProfile', notificationType: null, goTo: null },
  };
};

/** Where the menu's row of the treatment journey leads. */
export const journeyTarget = async (
  facts: JourneyFacts,
  isRevamped: AskRevamp,
): Promise<JourneyTarget> => {
  const { isSignedIn, roles, treatment } = facts;
  if (!isSignedIn) return { name: 'SignIn', params: { source: 'Treatment Monitoring' } };
  if (roles.includes(ROLES.CUSTOMER)) return { name: 'AlignerAcquisition' };
  if (roles.includes(ROLES.PATIENT) && treatment)
    return treatmentTarget(facts, treatment, isRevamped);
  const isStaff = roles.includes(ROLES.DOCTOR) || roles.includes(ROLES.EMPLOYEE);
  return { name: isStaff ? 'Patients' : 'NoTreatment' };
};
