import type { PatientFilter } from '@/core/records/Patient';

export const NO_FILTER: PatientFilter = {
  start_date_from: null,
  start_date_to: null,
  patient_visited_from: null,
  patient_visited_to: null,
  last_photo_from: null,
  last_photo_to: null,
  photo_uploaded: null,
  current_stage: null,
  day: null,
  unread_messages: false,
  flagged_patients: false,
  country: '',
  employee: '',
};

export const isFiltering = (filter: PatientFilter) =>
  Object.values(filter).some((value) => value && value !== 'ALL');

/** Days are kept as "2024-03-05", never as instants: no time zone can move them. */
export type DayRange = { isTicked: boolean; from: string; to: string };
type TickedNumber = { isTicked: boolean; value: number | null };

/** What the controls show. Unticked, they keep their values, which are not sent. */
export type FilterForm = Pick<
  PatientFilter,
  'photo_uploaded' | 'unread_messages' | 'flagged_patients' | 'country' | 'employee'
> &
  Record<'current_stage' | 'day', TickedNumber> &
  Record<'start_date' | 'patient_visited' | 'last_photo', DayRange>;

export const formOf = (filter: PatientFilter, today: string): FilterForm => {
  const { photo_uploaded, unread_messages, flagged_patients, country, employee } = filter;
  const number = (value: number | null = null) => ({ isTicked: value !== null, value });
  const range = (from?: string | null, to?: string | null) => ({
    isTicked: Boolean(from),
    from: from?.slice(0, 10) ?? today,
    to: to?.slice(0, 10) ?? today,
  });
  return {
    current_stage: number(filter.current_stage),
    day: number(filter.day),
    start_date: range(filter.start_date_from, filter.start_date_to),
    patient_visited: range(filter.patient_visited_from, filter.patient_visited_to),
    last_photo: range(filter.last_photo_from, filter.last_photo_to),
    photo_uploaded: photo_uploaded ?? null,
    unread_messages,
    flagged_patients,
    country,
    employee,
  };
};

const sentNumber = ({ isTicked, value }: TickedNumber) => (isTicked ? value : null);
const sentDay = (range: DayRange, end: 'from' | 'to') =>
  range.isTicked ? `${range[end]}T00:00:00Z` : null;

export const filterOf = ({
  current_stage,
  day,
  start_date,
  patient_visited,
  last_photo,
  ...asTheyStand
}: FilterForm): PatientFilter => ({
  ...asTheyStand,
  current_stage: sentNumber(current_stage),
  day: sentNumber(day),
  start_date_from: sentDay(start_date, 'from'),
  start_date_to: sentDay(start_date, 'to'),
  patient_visited_from: sentDay(patient_visited, 'from'),
  patient_visited_to: sentDay(patient_visited, 'to'),
  last_photo_from: sentDay(last_photo, 'from'),
  last_photo_to: sentDay(last_photo, 'to'),
});

export const searchFilterFunction = <Named extends { name: string }>(
  employees: readonly Named[],
  text: string,
) => {
  const wanted = text.trimEnd().toUpperCase();
  return employees.filter(({ name }) => ` ${name}`.toUpperCase().includes(wanted));
};
