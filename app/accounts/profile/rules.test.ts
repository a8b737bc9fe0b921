import { serverCode } from '@/core/language/languageCode';
import type { Appointment } from '@/core/records/Appointment';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { loadNumberingPlans } from '@/core/validation/phoneNumber';

import { journeyTarget } from './journeyTarget';
import type { JourneyFacts } from './journeyTarget';
import { codeOf, isChosen, languagesFor } from './languageChoice';
import { menuSections } from './menu';
import { findProblem, formOf, profileBody } from './profileForm';

jest.mock('@/core/logging/developerConsole');

beforeAll(loadNumberingPlans);

test.each<[string, User, string, string]>([
  [
    'a patient in Singapore',
    { roles: ['PATIENT'], countryId: 'SG' },
    'SG',
    'EditProfile Treatment Monitoring ReferAFriend Notifications | PurchaseHistory WarrantyRedirection | ContactUs About SelectLanguage Sign out',
  ],
  [
    'a customer and patient in Indonesia',
    { roles: ['CUSTOMER', 'PATIENT'], countryId: 'ID' },
    'ID',
    'EditProfile Treatment Monitoring | PurchaseHistory WarrantyRedirection | ContactUs About SelectLanguage Sign out',
  ],
  [
    'a customer in Japan',
    { roles: ['CUSTOMER'], countryId: 'JP' },
    'SG',
    'EditProfile Treatment Monitoring ReferAFriend | LINE account About SelectLanguage Sign out',
  ],
  [
    'somebody without a country, connected from Japan',
    {},
    'JP',
    'EditProfile Treatment Monitoring ReferAFriend Notifications | ContactUs About SelectLanguage Sign out',
  ],
  [
    'a Singaporean in Taiwan without LINE',
    { roles: ['CUSTOMER'], countryId: 'SG' },
    'TW',
    'EditProfile Treatment Monitoring ReferAFriend | WarrantyRedirection | ContactUs About SelectLanguage LINE sign-in Sign out',
  ],
])('the menu of %s', (_who, user, countryCode, rows) => {
  const sections = menuSections({ user, countryCode, isLineLinked: false });
  expect(sections.map((section) => section.join(' ')).join(' | ')).toBe(rows);
});

const now = new Date(2026, 4, 10, 12);
const minutesAgo = (minutes: number) => new Date(now.getTime() - minutes * 60_000).toISOString();
const fitting = (appointment_status: string, minutes: number) =>
  ({
    appointment_id: 1,
    appointment_type: 'FITTING',
    appointment_status,
    actual_appointment_date: minutesAgo(minutes),
  }) as Appointment;
const refinement = (start: Date): Treatment => ({
  treatment_status: 'INPROGRESS',
  upcoming_treatment: {
    opportunity_type: 'REFINEMENT',
    refinement_type: 'REFINEMENT',
    treatment_status: 'PENDING',
    start_date: start.toISOString(),
  },
});
const laterToday = refinement(new Date(2026, 4, 10, 23));
const tomorrow = refinement(new Date(2026, 4, 11, 1));
const withSkyTrail = { skyTrail: true, hasSkyTrailOnboarding: true };

test.each<[string, Partial<JourneyFacts>, string | undefined]>([
  ['nobody signed in', { isSignedIn: false }, 'SignIn'],
  ['a customer who is a patient too', { roles: ['CUSTOMER', 'PATIENT'] }, 'AlignerAcquisition'],
  ['a patient without a treatment', { treatment: null }, 'NoTreatment'],
  ['somebody without a role', { roles: [] }, 'NoTreatment'],
  ['a doctor with a stored treatment', { roles: ['DOCTOR'] }, 'Patients'],
  [
    'ordered',
    { treatment: { treatment_status: 'ALIGNERS_ORDERED' } },
    'StatusScreen ALIGNERS_ORDERED',
  ],
  ['in progress', { treatment: { treatment_status: 'INPROGRESS' } }, 'TMHome'],
  ['finished', { treatment: { treatment_status: 'COMPLETED' } }, 'TMMyProgress'],
  [
    'in progress on the website',
    { treatment: { treatment_status: 'INPROGRESS' }, skyTrail: true },
    'skyTrail',
  ],
  [
    'arrived, the fitting 31 minutes ago',
    { appointments: [fitting('CONFIRMED_BY_CLINIC', 31)] },
    'AppointmentAttendance',
  ],
  [
    'arrived, the fitting 29 minutes ago',
    { appointments: [fitting('CONFIRMED_BY_CLINIC', 29)] },
    'StatusScreen ALIGNERS_ORDERED',
  ],
  [
    'arrived, the fitting missed',
    { appointments: [fitting('NO_SHOW', 99)] },
    'StatusScreen ALIGNERS_ORDERED',
  ],
  [
    'arrived and handed over',
    { appointments: [fitting('COMPLETED', 99)] },
    'StatusScreen TREATMENT_ONBOARDING',
  ],
  ['arrived, the website without onboarding', { skyTrail: true }, 'StatusScreen ALIGNERS_ORDERED'],
  ['arrived, the website with onboarding', withSkyTrail, 'skyTrail'],
  ['a refinement from tomorrow on', { treatment: tomorrow }, undefined],
  ['the same with onboarding on the website', { treatment: tomorrow, ...withSkyTrail }, 'skyTrail'],
  ['a refinement from today on', { treatment: laterToday }, 'skyTrail'],
  [
    'a refinement handed over',
    { treatment: laterToday, appointments: [fitting('COMPLETED', 99)] },
    'StatusScreen REFINEMENT_TREATMENT_ONBOARDING',
  ],
])('the journey of %s', async (_who, facts, expected) => {
  const target = await journeyTarget(
    {
      isSignedIn: true,
      roles: ['PATIENT'],
      treatment: { treatment_status: 'PENDING' },
      appointments: [],
      skyTrail: false,
      hasSkyTrailOnboarding: false,
      now,
      ...facts,
    },
    async () => true,
  );
  const shown =
    typeof target === 'object'
      ? [target.name, target.name === 'StatusScreen' && target.params.type]
          .filter(Boolean)
          .join(' ')
      : target;
  expect(shown).toBe(expected);
});

const connection = { countryCode: 'SG', ISDCode: '+65' };

test.each<[User, string, string]>([
  [{ isdCode: '+44', phoneNumber: '07400123456', countryId: 'SG' }, 'GB', '+44'],
  [{ isdCode: '+1', phoneNumber: '2125550123', countryId: 'SG' }, 'US', '+1'],
  [{ isdCode: '+1', phoneNumber: '', countryId: 'US' }, 'US', '+1'],
  [{ countryId: 'TH' }, 'TH', '+65'],
  [{}, 'SG', '+65'],
])('the number %j is of %s', (user, country, isdCode) => {
  expect(formOf(user, connection)).toMatchObject({ country, isdCode });
});

test('a profile is checked field by field', () => {
  const form = {
    ...formOf({}, connection),
    appFirstName: ' ',
    appLastName: '#',
    isdCode: '',
    phoneNumber: '1 2',
  };
  const found = [];
  const repairs = [
    { appFirstName: 'Ann ' },
    { appLastName: 'Tan' },
    { isdCode: '+65' },
    { phoneNumber: '81234567' },
  ];
  for (const repair of repairs) {
    found.push(Object.keys(findProblem(form) ?? {}));
    Object.assign(form, repair);
  }
  expect(found).toEqual([['appFirstName'], ['appLastName'], ['isdCode'], ['phoneNumber']]);
  expect(findProblem(form)).toBeUndefined();

  const body = { appFirstName: 'Ann', appLastName: 'Tan', phoneNumber: '81234567', isdCode: '+65' };
  expect(profileBody(form)).toEqual(body);
  expect(profileBody(form, '1 Orchard Road ')).toEqual({ ...body, address: '1 Orchard Road' });
  expect(profileBody(form, '')).toEqual({ ...body, address: '' });
});

test('every market has its own English, and the server one for all', () => {
  expect(languagesFor('JP').map(({ id }) => id)).toEqual(['en', 'ja']);
  expect(languagesFor('KR').map(({ id }) => id)).toEqual(['en']);
  expect([codeOf('en', 'JP'), codeOf('en'), codeOf('zh-TW', 'TW')]).toEqual([
    'en-JP',
    'en',
    'zh-TW',
  ]);
  expect(['en-JP', 'zh-TW', 'ja'].map(serverCode)).toEqual(['en', 'zh_TW', 'ja']);
  expect([null, 'en-MY', 'ja'].map((code) => isChosen('en', code))).toEqual([true, true, false]);
});
