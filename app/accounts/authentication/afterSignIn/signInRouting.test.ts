import type { Appointment } from '@/core/records/Appointment';
import type { Treatment } from '@/core/records/Treatment';

import { landingAfterSignIn } from './landingAfterSignIn';
import type { SignInFacts, SignInTarget } from './landingAfterSignIn';
import { treatmentTarget } from './treatmentTarget';

jest.mock('@/core/logging/developerConsole');

const now = new Date('2026-03-10T10:00:00Z');
const minutesAgo = (minutes: number) => new Date(now.getTime() - minutes * 60_000).toISOString();

const fitting = (
  appointment_status: Appointment['appointment_status'],
  began = 0,
): Appointment => ({
  appointment_id: 1,
  appointment_type: 'FITTING',
  appointment_status,
  actual_appointment_date: minutesAgo(began),
});

const pending: Treatment = { treatment_status: 'PENDING' };
const finished: Treatment = { treatment_status: 'COMPLETED' };
const underWay: Treatment = { treatment_status: 'INPROGRESS', start_date: minutesAgo(9000) };
const revamp = { isRevampOn: true };

test.each<[string, Treatment | undefined, Partial<Parameters<typeof treatmentTarget>[0]>, string]>([
  ['none', undefined, { isWhitelisted: true }, 'NoTreatment'],
  ['just begun', { treatment_status: 'INITIATED' }, {}, 'TreatmentStatusScreen'],
  ['ordered', { treatment_status: 'ALIGNERS_ORDERED' }, {}, 'TreatmentStatusScreen'],
  ['starts later', { ...underWay, start_date: minutesAgo(-1) }, {}, 'TreatmentStatusScreen'],
  ['finished', finished, {}, 'TMMyProgress'],
  ['finished, on the website', finished, { isWhitelisted: true }, 'whitelistedHome'],
  ['more to come', { ...finished, upcoming_treatment: { id: 2 } }, {}, 'TMHome'],
  ['off-boarding open', { ...finished, is_app_off_boarding_pending: true }, {}, 'TMHome'],
  ['arrived, no visits in the app', pending, { isWhitelisted: true }, 'TMWelcome'],
  ['arrived, no visit', pending, revamp, 'TreatmentStatusScreen'],
  ['fitted', pending, { ...revamp, appointments: [fitting('COMPLETED')] }, 'TMWelcome'],
  [
    'fitting for 29 minutes',
    pending,
    { ...revamp, appointments: [fitting('CONFIRMED_BY_CLINIC', 29)] },
    'TreatmentStatusScreen',
  ],
  [
    'fitting over',
    pending,
    { ...revamp, appointments: [fitting('NO_SHOW'), fitting('CONFIRMED_BY_CLINIC', 31)] },
    'Appointments',
  ],
  ['under way', underWay, {}, 'TMHome'],
  ['under way, on the website', underWay, { isWhitelisted: true }, 'whitelistedHome'],
])('a treatment that is %s', (_, treatment, facts, target) => {
  const others = { appointments: [], isRevampOn: false, isWhitelisted: false, now };
  expect(treatmentTarget({ treatment, ...others, ...facts })).toBe(target);
});

const patient = { roles: ['PATIENT'] };

/** The tab, and the screens that lie on it or over it. */
const pathOf = (target: SignInTarget, facts: Partial<SignInFacts>) => {
  const [home, ...above] = landingAfterSignIn(target, { user: patient, ...facts });
  const tab = home?.state?.routes[0];
  return [
    tab?.name,
    ...(tab?.state?.routes ?? []).map(({ name }) => name),
    ...above.map(({ name }) => name),
  ]
    .filter(Boolean)
    .join(' > ');
};

test.each<[Partial<SignInFacts>, string]>([
  // The target is heard only where the source says nothing.
  [{ source: 'AuthenticationScreen', treatment: underWay }, ''],
  [{ source: 'Treatment Monitoring', treatment: underWay }, 'Profile > MyProfile > TMHome'],
  [{ treatment: underWay }, 'Profile > MyProfile > TMHome'],
  [{ source: 'ReferAFriend' }, 'Profile > MyProfile > ReferAFriend'],
  [{ source: 'employee-rating', treatment: underWay }, 'TMRating'],
  [{ source: 'employee-rating' }, ''],
  [{ source: 'employee-rating', treatment: underWay, user: { roles: ['DOCTOR'] } }, ''],
  [{ source: 'My Progress', treatment: finished }, 'Profile > MyProfile > TMMyProgress'],
  [{ source: 'My Progress', treatment: pending }, ''],
  [{ source: 'My Progress', user: { roles: ['CUSTOMER'] } }, ''],
  [{ source: 'Activate Warranty' }, 'WarrantyRedirection'],
  [{ source: 'RefillPurchase' }, ''],
  [{ source: 'RefillPurchase', pageParams: { categoryId: '7' } }, 'ProductListing'],
  [{ source: 'intercom', treatment: underWay }, 'Profile > MyProfile'],
])('after a sign-in with %j', (facts, path) => {
  expect(pathOf('TMHome', facts)).toBe(path);
});

test('the status screen and the lists of staff get what they need', () => {
  // One that is under way may start on a later day: it has no page of its own.
  for (const treatment of [pending, underWay]) {
    const facts = {
      user: patient,
      treatment: { ...treatment, aligner_ordered_date: '2026-03-01' },
    };
    expect(landingAfterSignIn('TreatmentStatusScreen', facts).at(-1)?.params).toEqual({
      type: 'ALIGNERS_ORDERED',
      isEstimationAvailable: false,
      deliveryDate: '2026-03-01',
    });
  }
  expect(pathOf('Patients', { user: { roles: ['DOCTOR'] } })).toBe('Patients');
});
