import { apiCall } from '@/core/requests/apiCall';

import { filterOf, formOf, NO_FILTER, searchFilterFunction } from './filter/filterForm';
import { formatItem, patientQuery } from './list/patientRows';
import { getNumberOfVideos, isYetToStart, progressOf } from './plan/planRules';
import { getPatients } from './staffRequests';

jest.mock('@/core/requests/apiCall');

test.each([
  [{ current_aligner: 3, no_of_aligner: 20 }, 'DOCTOR', { aligner: 'Aligner 3/20' }],
  [
    { current_aligner: 3, no_of_aligner: 20, no_of_aligner_lumstage: 4 },
    'DOCTOR',
    { aligner: 'Aligner 3/24' },
  ],
  [{ message_count: 2, emp_message_count: 5 }, 'DOCTOR', { unreadCount: 2 }],
  [{ message_count: 2, emp_message_count: 5 }, 'EMPLOYEE', { unreadCount: 5 }],
  [{ message_count: 2 }, 'EMPLOYEE', { unreadCount: 0, starred: false }],
  [
    { start_date: '2024-03-05T12:00:00', end_date: undefined },
    'DOCTOR',
    { startDate: 'Mar 05, 2024', endDate: '', nextAlignerDate: '' },
  ],
])('the row of %j for a %s', (item, role, row) =>
  expect(formatItem({ id: 1, ...item }, [role])).toMatchObject(row),
);

test.each([{}, { list: [{}, { patient: {} }] }])(
  'the reply %j names no patient, and ends the list',
  async (reply) => {
    jest.mocked(apiCall).mockImplementation(async (_, read) => read(reply));
    const slice = await getPatients(patientQuery(null, '', NO_FILTER), 0);
    expect(slice).toEqual({ list: [], next_offset: 0 });
  },
);

test('patients and employees are found also by a name that ends with the keyboard’s blank', () => {
  expect(patientQuery(null, 'Tan ', NO_FILTER)).toMatchObject({ keyword: 'Tan' });
  const farah = { name: 'Farah Aziz' };
  expect(searchFilterFunction([farah, { name: 'Hana Sato' }], 'aziz ')).toEqual([farah]);
});

describe('the filter form', () => {
  const today = '2024-03-05';

  test.each([
    {},
    { photo_uploaded: 'ALL', current_stage: 14, day: 1, country: 'JP', employee: 7 },
    { start_date_from: '2024-03-01T00:00:00Z', start_date_to: '2023-12-31T00:00:00Z' },
    { last_photo_from: '2024-01-01T00:00:00Z', last_photo_to: '2024-01-01T00:00:00Z' },
    { patient_visited_from: '2024-01-01T00:00:00Z', patient_visited_to: '2024-02-29T00:00:00Z' },
  ] as const)('hands %j back as it came', (values) => {
    const filter = { ...NO_FILTER, ...values };
    expect(filterOf(formOf(filter, today))).toEqual(filter);
  });

  test('takes a field that is left out for one that is off', () => {
    const withoutNulls = Object.entries(NO_FILTER).filter(([, value]) => value !== null);
    const filter = Object.fromEntries(withoutNulls) as typeof NO_FILTER;
    expect(filterOf(formOf(filter, today))).toEqual(NO_FILTER);
  });

  test('sends neither what is unticked nor a slider that was not moved', () => {
    const form = {
      ...formOf(NO_FILTER, today),
      current_stage: { isTicked: true, value: null },
      day: { isTicked: false, value: 3 },
      start_date: { isTicked: false, from: '2020-01-01', to: today },
    };
    expect(filterOf(form)).toEqual(NO_FILTER);
  });
});

test.each([
  [5, 20, 0.25],
  [1, 0, 0],
  [24, 20, 1],
])('aligner %d of %d fills %d of the bar', (current, total, share) =>
  expect(progressOf(current, total)).toBe(share),
);

test.each([
  ['INITIATED', true],
  ['ALIGNERS_ORDERED', true],
  ['INPROGRESS', false],
])('a treatment that is %s is yet to start: %s', (status, isYet) =>
  expect(isYetToStart(status)).toBe(isYet),
);

test('the videos stand in a fixed order, also those without an address', () =>
  expect(getNumberOfVideos({ treatment_plan: 'plan.mp4', top_view: undefined })).toEqual([
    { title: 'Top View', link: '' },
    { title: 'Treatment Plan', link: 'plan.mp4' },
  ]));
