import type { Treatment } from '@/core/records/Treatment';
import { awaitedPageOf, stageOf } from '@/core/treatment/stage';
import type { Fittings, Stage } from '@/core/treatment/stage';

import { deliveryOf } from './landings';
import type { Route } from './routes';

type TreatmentRoute = Route<'StatusScreen' | 'AppointmentAttendance' | 'TMHome' | 'TMMyProgress'>;

const delivery = (treatment: Treatment): TreatmentRoute => ({
  name: 'StatusScreen',
  params: { type: awaitedPageOf(treatment), ...deliveryOf(treatment) },
});

const dashboard = (): TreatmentRoute => ({
  name: 'TMHome',
  params: { notificationType: null, goTo: null },
});

const routes: Record<Stage, (treatment: Treatment) => TreatmentRoute> = {
  awaited: delivery,
  fittingAhead: delivery,
  fittingOver: () => ({ name: 'AppointmentAttendance' }),
  ready: () => ({ name: 'StatusScreen', params: { type: 'TREATMENT_ONBOARDING' } }),
  underWay: dashboard,
  finished: () => ({ name: 'TMMyProgress', params: { notificationType: null } }),
  unknown: dashboard,
};

/** The screen on which a treatment is followed; `fittings` where their hand-over matters. */
export const treatmentRoute = (treatment: Treatment, fittings?: Fittings) =>
  routes[stageOf(treatment, fittings)](treatment);
