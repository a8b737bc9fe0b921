import { setInterfaceLanguage } from '@/core/language/interfaceLanguage';
import type { Treatment } from '@/core/records/Treatment';
import dayjs from '@/localization/dayjs';

import { getDate } from './getDate';
import {
  getReminderTime,
  hasSwitchReminder,
  opensSkyTrail,
  reminderTimeText,
  surveyHost,
} from './inboxRules';

afterEach(() => dayjs.locale('en'));

test.each([
  [-10, 'minute', '10m ago'],
  [2, 'hour', 'in 2h'],
  [-1, 'day', '1d ago'],
  [-3, 'month', '3mo ago'],
  [-2, 'year', '2y ago'],
] as const)('%i %ss from now read "%s"', (count, unit, expected) => {
  expect(getDate(dayjs().add(count, unit).toISOString())).toBe(expected);
});

test("rows and the reminder are written without the app's date locale, and leave it alone", async () => {
  await import('dayjs/locale/ja');
  dayjs.locale('ja');
  expect(getDate(dayjs().subtract(5, 'hour').toISOString())).toBe('5h ago');
  expect(getReminderTime('2026-03-10T20:30:00Z')).toBe('08:30 pm');
  expect(dayjs.locale()).toBe('ja');
  expect([getDate(''), getReminderTime(undefined)]).toEqual(['', '']);
});

test.each([
  ['id', '3 jam yang lalu', '08:30 malam'],
  ['ja', '3時間前', '午後8:30'],
])('in %s an age has no English unit, and the reminder no "pm"', async (language, age, time) => {
  await setInterfaceLanguage(language);
  expect(getDate(dayjs().subtract(3, 'hour').toISOString())).toBe(age);
  expect(reminderTimeText('2026-03-10T20:30:00Z')).toBe(time);
  await setInterfaceLanguage('en');
});

const inProgress = { treatment_status: 'INPROGRESS' };
const completed = { treatment_status: 'COMPLETED' };

test.each<[Treatment | null, string | undefined, string | undefined]>([
  [inProgress, 'TMHome', 'NewHome'],
  [{ ...completed, is_app_off_boarding_pending: true }, 'TMHome', 'NewHome'],
  [completed, 'TMMyProgress', 'website'],
  [{ treatment_status: 'PENDING' }, undefined, undefined],
  [null, undefined, undefined],
])('where a survey is answered with %j', (treatment, inApp, withSkyTrail) => {
  expect([surveyHost(treatment, false), surveyHost(treatment, true)]).toEqual([
    inApp,
    withSkyTrail,
  ]);
});

test.each<[string, Treatment, boolean, boolean]>([
  ['Appointment_Reminder', completed, true, true],
  ['APPOINTMENT_CONFIRMED', inProgress, false, false],
  ['APPOINTMENT_CONFIRMED', { treatment_status: 'PENDING' }, true, false],
  ['ALIGNER_SWITCH', inProgress, true, false],
])('whether a row of %s opens the website for %j (%s)', (type, treatment, skyTrail, expected) => {
  expect(opensSkyTrail({ type }, treatment, skyTrail)).toBe(expected);
});

test('there is no reminder where a dentist decides each switch', () => {
  const asking = (instruction_type: string) => ({
    ...inProgress,
    photo_upload_specifications: [{ number_of_photos_required: 3, instruction_type }],
  });
  expect([asking('LUM_SMART_FLOW'), asking('OTHER'), completed].map(hasSwitchReminder)).toEqual([
    false,
    true,
    false,
  ]);
});
