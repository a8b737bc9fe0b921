import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';

import { getIsChatRemoved, leadsToReferral, mayAddPhoto, mayChat, mayRetake } from './rights';

test.each([
  ['ID', [{ start_date: '2022-11-01T00:00:00Z' }], true],
  ['ID', [{ start_date: '2022-10-31T00:00:00Z' }, { start_date: '2023-10-31' }], false],
  ['ID', [{ start_date: undefined }], true],
  ['ID', [], true],
  ['ID', null, true],
  ['SG', null, false],
])('in %s with the treatments %j the chat is removed: %s', (countryId, treatments, isRemoved) => {
  expect(getIsChatRemoved(treatments, { countryId })).toBe(isRemoved);
});

const patient: User = { roles: ['PATIENT'] };
const doctor = { employee: { id: 'e' } };

test.each<[name: string, User, Treatment | null, ways: string]>([
  [
    'a patient in treatment',
    patient,
    { id: 1, treatment_status: 'PENDING', ...doctor },
    'fromHome, fromContactPage, byLink, byPush',
  ],
  [
    'one without a care team yet',
    patient,
    { id: 1, treatment_status: 'PENDING' },
    'fromHome, fromContactPage',
  ],
  [
    'one whose treatment is only planned',
    patient,
    { id: 1, treatment_status: 'INITIATED', ...doctor },
    'fromHome',
  ],
  ['one without a treatment', patient, null, ''],
  ['a customer', { roles: ['CUSTOMER'] }, { treatment_status: 'PENDING' }, ''],
  [
    'an Indonesian who began early',
    { countryId: 'ID' },
    { start_date: '2022-10-01' },
    'fromContactPage',
  ],
  [
    'an Indonesian who began late',
    { countryId: 'ID' },
    { start_date: '2022-12-01', ...doctor },
    'byPush',
  ],
])('%s may chat by these ways', (_, user, treatment, ways) => {
  const isChatRemoved = getIsChatRemoved(treatment && [treatment], user);
  const open = Object.entries(mayChat).filter(([, may]) => may({ user, treatment, isChatRemoved }));
  expect(open.map(([way]) => way).join(', ')).toBe(ways);
});

test.each([
  ['INPROGRESS', 4, true],
  ['INPROGRESS', 3, false],
  ['COMPLETED', 4, false],
])(
  '%s at aligner 4, the photo of aligner %d may be retaken: %s',
  (treatment_status, aligner, may) =>
    expect(
      mayRetake({ id: 1, aligner_in_effect: aligner }, { treatment_status, aligner_in_effect: 4 }),
    ).toBe(may),
);

test.each([
  [{ id: 'B', treatment_status: 'INPROGRESS' }, ['A', 'B'], true],
  [{ id: 7, treatment_status: 'INPROGRESS' }, ['7'], true],
  [{ id: 'B', treatment_status: 'INPROGRESS' }, ['A'], false],
  [{ id: 'B', treatment_status: 'COMPLETED' }, ['B'], false],
  [{ id: 'B', treatment_status: 'COMPLETED', is_app_off_boarding_pending: true }, ['B'], true],
])('in %j a photo may be added to the journal of %j: %s', (current, clubbed_ids, may) =>
  expect(mayAddPhoto(current, { clubbed_ids })).toBe(may),
);

test.each([
  ['NPS_SURVEY', true, 'SG', true],
  ['NPS_SURVEY', true, 'ID', false],
  ['NPS_SURVEY', false, 'SG', false],
  ['CC_CSAT_SURVEY', true, 'SG', false],
])('%s, good: %s, in %s leads to the referrals: %s', (type, isGood, countryId, leads) =>
  expect(leadsToReferral(type, isGood, { countryId })).toBe(leads),
);
