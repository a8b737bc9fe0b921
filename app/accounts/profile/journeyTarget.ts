import { ROLES } from '@/core/constants/kinds';
import { PENDING } from '@/core/constants/statuses';
import type { Route } from '@/core/navigation/routes';
import { treatmentRoute } from '@/core/navigation/treatmentRoute';
import type { Appointment } from '@/core/records/Appointment';
import type { Treatment } from '@/core/records/Treatment';
import { isPatient, isStaff } from '@/core/records/User';
import dayjs from '@/localization/dayjs';
import { isRefinement } from '@/core/treatment/rules/facts';
import { awaitsStart, fittingStage, isInTreatment, isOnWebsite } from '@/core/treatment/stage';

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

const hasPendingRefinement = (treatment: Treatment) => {
  const next = treatment.upcoming_treatment;
  return (
    isInTreatment(treatment) &&
    isRefinement(next) &&
    next?.treatment_status === PENDING &&
    Boolean(next.start_date)
  );
};

const refinementTarget = async (
  facts: JourneyFacts,
  treatment: Treatment,
  isRevamped: AskRevamp,
): Promise<JourneyTarget> => {
  if (facts.skyTrail && facts.hasSkyTrailOnboarding) return 'skyTrail';
  if (dayjs(treatment.upcoming_treatment?.start_date).isAfter(facts.now, 'day')) return undefined;
  const stage = fittingStage({ ...facts, isRevampOn: await isRevamped() });
  if (stage === 'ready')
    return { name: 'StatusScreen', params: { type: 'REFINEMENT_TREATMENT_ONBOARDING' } };
  return stage === 'fittingOver' ? { name: 'AppointmentAttendance' } : 'skyTrail';
};

const patientTarget = async (
  facts: JourneyFacts,
  treatment: Treatment,
  isRevamped: AskRevamp,
): Promise<JourneyTarget> => {
  if (hasPendingRefinement(treatment)) return refinementTarget(facts, treatment, isRevamped);
  if (facts.skyTrail && isOnWebsite(treatment, facts.hasSkyTrailOnboarding)) return 'skyTrail';
  const isRevampOn = awaitsStart(treatment) && (await isRevamped());
  return treatmentRoute(treatment, { ...facts, isRevampOn });
};

/** Where the menu's row of the treatment journey leads. */
export const journeyTarget = async (
  facts: JourneyFacts,
  isRevamped: AskRevamp,
): Promise<JourneyTarget> => {
  const { isSignedIn, roles, treatment } = facts;
  if (!isSignedIn) return { name: 'SignIn', params: { source: 'Treatment Monitoring' } };
  if (roles.includes(ROLES.CUSTOMER)) return { name: 'AlignerAcquisition' };
  if (isPatient(facts) && treatment) return patientTarget(facts, treatment, isRevamped);
  return { name: isStaff(facts) ? 'Patients' : 'NoTreatment' };
};
