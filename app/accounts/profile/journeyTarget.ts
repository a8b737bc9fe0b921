import { ROLES } from '@/core/constants/kinds';
import { PENDING } from '@/core/constants/statuses';
import { deliveryOf } from '@/core/navigation/landings';
import type { TreatmentPageName } from '@/core/navigation/params/progress';
import type { Route } from '@/core/navigation/routes';
import type { Appointment } from '@/core/records/Appointment';
import type { Treatment } from '@/core/records/Treatment';
import { isPatient, isStaff } from '@/core/records/User';
import dayjs from '@/localization/dayjs';
import { isRefinement } from '@/core/treatment/rules/facts';
import {
  awaitedPageOf,
  awaitsStart,
  fittingStage,
  isInTreatment,
  isOnWebsite,
  stageOf,
} from '@/core/treatment/stage';
import type { Stage } from '@/core/treatment/stage';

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

const onboarding = (type: TreatmentPageName): Route => ({ name: 'StatusScreen', params: { type } });

const delivery = (treatment: Treatment): Route => ({
  name: 'StatusScreen',
  params: { type: awaitedPageOf(treatment), ...deliveryOf(treatment) },
});

const dashboard = (): Route => ({ name: 'TMHome', params: { notificationType: null, goTo: null } });

const targets: Record<Stage, (treatment: Treatment) => JourneyTarget> = {
  awaited: delivery,
  fittingAhead: delivery,
  fittingOver: () => ({ name: 'AppointmentAttendance' }),
  ready: () => onboarding('TREATMENT_ONBOARDING'),
  underWay: dashboard,
  finished: () => ({ name: 'TMMyProgress', params: { notificationType: null } }),
  unknown: dashboard,
};

const refinementTarget = async (
  facts: JourneyFacts,
  treatment: Treatment,
  isRevamped: AskRevamp,
): Promise<JourneyTarget> => {
  if (facts.skyTrail && facts.hasSkyTrailOnboarding) return 'skyTrail';
  if (dayjs(treatment.upcoming_treatment?.start_date).isAfter(facts.now, 'day')) return undefined;
  const stage = fittingStage({ ...facts, isRevampOn: await isRevamped() });
  if (stage === 'ready') return onboarding('REFINEMENT_TREATMENT_ONBOARDING');
  return stage === 'fittingOver' ? targets.fittingOver(treatment) : 'skyTrail';
};

const treatmentTarget = async (
  facts: JourneyFacts,
  treatment: Treatment,
  isRevamped: AskRevamp,
): Promise<JourneyTarget> => {
  if (hasPendingRefinement(treatment)) return refinementTarget(facts, treatment, isRevamped);
  if (facts.skyTrail && isOnWebsite(treatment, facts.hasSkyTrailOnboarding)) return 'skyTrail';
  const isRevampOn = awaitsStart(treatment) && (await isRevamped());
  return targets[stageOf(treatment, { ...facts, isRevampOn })](treatment);
};

/** Where the menu's row of the treatment journey leads. */
export const journeyTarget = async (
  facts: JourneyFacts,
  isRevamped: AskRevamp,
): Promise<JourneyTarget> => {
  const { isSignedIn, roles, treatment } = facts;
  if (!isSignedIn) return { name: 'SignIn', params: { source: 'Treatment Monitoring' } };
  if (roles.includes(ROLES.CUSTOMER)) return { name: 'AlignerAcquisition' };
  if (isPatient(facts) && treatment) return treatmentTarget(facts, treatment, isRevamped);
  return { name: isStaff(facts) ? 'Patients' : 'NoTreatment' };
};
