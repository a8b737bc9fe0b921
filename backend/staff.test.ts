/** @jest-environment node */
import { NO_FILTER } from '../app/staff/filter/filterForm';
import { patientQuery } from '../app/staff/list/patientRows';
import { dateOnly } from './clock';
import { backendForTests } from './testBackend';

const backend = backendForTests();
const { ask, signIn } = backend;
beforeEach(() => ask('POST', '/dev/reset'));

const LIST = '/control-panel/v1/users/list/filter-request/doctor/0';

test.each([
  ['POST', LIST, patientQuery(null, '', NO_FILTER)],
  ['POST', '/control-panel/v1/treatment/is-flag', { patient_id: 'wira' }],
  ['GET', '/control-panel/v1/users/all?role=EMPLOYEE', undefined],
])('%s %s is for staff alone', async (method, path, body) => {
  // Without a person no token is sent, which is the 401; the two patients are known but get 403,
  // and the two members of staff 200.
  const statusFor = async (person?: string) =>
    (await ask(method, path, body, person && (await signIn(person)))).status;
  expect(await Promise.all([undefined, 'wira', 'linh', 'drlim', 'farah'].map(statusFor))).toEqual([
    401, 403, 403, 200, 200,
  ]);
});

/**
 * Offsets in days from today, negative for the past. The last day counts as well: -54 to -54 still
 * finds somebody who began on that day.
 */
const days = (name: string, from: number, to: number) => ({
  [`${name}_from`]: `${dateOnly(from)}T00:00:00Z`,
  [`${name}_to`]: `${dateOnly(to)}T00:00:00Z`,
});

// Yu-Ting began 54 days ago, sent her last photo 14 days ago, and is on day 5 of aligner 6.
test.each<[string, () => [finds: object, misses: object]]>([
  ['aligner', () => [{ current_stage: 6 }, { current_stage: 5 }]],
  ['day', () => [{ day: 5 }, { day: 4 }]],
  ['country', () => [{ country: 'TW' }, { country: 'SG' }]],
  ['employee', () => [{ employee: 'farah' }, { employee: 'daniel' }]],
  ['photos', () => [{ photo_uploaded: 'YES' }, { photo_uploaded: 'NO' }]],
  ['unread messages', () => [{}, { unread_messages: true }]],
  ['start', () => [days('start_date', -54, -54), days('start_date', -53, 0)]],
  ['last photo', () => [days('last_photo', -14, -14), days('last_photo', -60, -15)]],
  ['last visit', () => [days('patient_visited', -1, 0), days('patient_visited', -9, -2)]],
])('the list is filtered by %s', async (_, filters) => {
  const token = await signIn('farah');
  // The search for her name leaves at most one row, so the length tells whether she passes the
  // filter. Each case starts from `NO_FILTER` and sets only its own fields.
  const found = async (filter: object) =>
    (await ask('POST', LIST, patientQuery(null, 'yu-ting', { ...NO_FILTER, ...filter }), token))
      .body.list.length;
  // The filters are built here and not with the table, so their dates are reckoned when the test
  // runs.
  expect(await Promise.all(filters().map(found))).toEqual([1, 0]);
});
