import type { Inside } from '@/core/navigation/routes';

import type { Decision, Facts, Questions } from './decisions';

export const now = new Date('2024-05-20T10:00:00Z');

export const days = (count: number) => new Date(now.getTime() + count * 86_400_000).toISOString();

export const facts: Facts = {
  isSignedIn: true,
  user: { id: 'u_42', email: 'a@example.com', roles: ['PATIENT'] },
  treatment: { treatment_status: 'INPROGRESS', start_date: days(-50) },
  appointments: [],
  skyTrailEnabled: false,
  isChatRemoved: false,
  now,
};

export const noAnswers: Questions = {
  pendingActivities: async () => [],
  activity: async () => undefined,
  appointment: async () => undefined,
  handleAppointments: async () => false,
};

/** "NewHome > Profile > MyProfile, TMHome": the routes from the root inward. */
const pathOf = (landing: Readonly<Inside['routes']>): string => {
  const inner = landing.at(-1)?.state;
  const names = landing.map(({ name }) => name).join(', ');
  return inner ? `${names} > ${pathOf(inner.routes)}` : names;
};

const paramsOf = (landing: Readonly<Inside['routes']>): unknown => {
  const last = landing.at(-1);
  return last?.state ? paramsOf(last.state.routes) : last?.params;
};

/** Where a decision leads, in short; with `params`, and with what the screen is given. */
export const outcomeOf = (decision: Decision) =>
  decision.kind === 'open' ? pathOf(decision.landing) : decision.kind;
export const paramsIn = (decision: Decision) =>
  decision.kind === 'open' ? paramsOf(decision.landing) : undefined;
